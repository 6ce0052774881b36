/** By which means a charging point can be started. */
export const getCapabilitiesAvailabilities = (capabilities: readonly string[] = []) => ({
  app: capabilities.includes('REMOTE_START_STOP_CAPABLE'),
  card: capabilities.includes('RFID_READER'),
});
