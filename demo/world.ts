/** How one operation misbehaves on request. */
export interface Switch {
  /** Milliseconds before the response. */
  readonly delay?: number;
  /** Responds with this status instead of doing anything. */
  readonly status?: number;
  /** Sends this text instead of the response. */
  readonly body?: string;
  /** Breaks the connection off. */
  readonly offline?: boolean;
  /** How many calls it holds for; without it, until it is taken back. */
  readonly times?: number;
}

/**
 * Everything that the back end remembers. The first part of a URL can name a world of its own, so that tests
 * run beside each other against one server.
 */
export class World {
  readonly switches = new Map<string, Switch>();
  /** Names of the operations that were called, in their order. */
  readonly calls: string[] = [];
  private ahead = 0; // ms
  private readonly states = new Map<unknown, unknown>();
  private readonly clock: () => number;

  /** Time stands still in the world of a test, which alone says what happens before what. */
  constructor({ isTest = false } = {}) {
    const start = Date.now();
    this.clock = isTest ? () => start : Date.now;
  }

  /** The server's clock. */
  now(): number {
    return this.clock() + this.ahead;
  }

  /** Lets time pass that nobody wants to wait for. */
  pass(minutes: number): void {
    this.ahead += minutes * 60_000;
  }

  /** An area's part of the memory, made at its first use. */
  use<T>(create: (world: World) => T): T {
    if (!this.states.has(create)) this.states.set(create, create(this));
    return this.states.get(create) as T;
  }

  /** The switch for a call of the operation, counted. */
  takeSwitch(operation: string): Switch | undefined {
    const found = this.switches.get(operation);
    if (found?.times === 1) this.switches.delete(operation);
    else if (found?.times) this.switches.set(operation, { ...found, times: found.times - 1 });
    return found;
  }
}
