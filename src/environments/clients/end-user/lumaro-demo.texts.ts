/**
 * Marks the stations label as demo under WebApp, leaving App unchanged.
 */
export default { App: {}, WebApp: { Ladestationen: 'Ladestationen (Demo)' } };
