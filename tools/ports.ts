import { createServer } from 'node:net';

const canListen = (port: number, host?: string) =>
  new Promise<boolean>((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false)).listen(port, host, () => probe.close(() => resolve(true)));
  });

/** A Mac and Windows let a program listen on all addresses, although another does on that of localhost. */
export const isFree = async (port: number) => (await canListen(port)) && (await canListen(port, 'localhost'));

/** A free port for the app whose next one is free for the demo back end. Chosen by chance: other checkouts look too. */
export async function findPorts(): Promise<number> {
  // Four digits: five in a row would pass for an EVSE id in a scanned link.
  const port = 7000 + 2 * Math.floor(Math.random() * 1500);
  return (await isFree(port)) && (await isFree(port + 1)) ? port : findPorts();
}
