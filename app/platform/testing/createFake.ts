export interface FakeCall {
  method: string;
  args: unknown[];
}

export type Fake<Kit extends object> = Kit & {
  /** Every call since the last reset, oldest first. */
  readonly calls: FakeCall[];
  /** Replaces methods or values until the next reset. */
  script(part: Partial<Kit>): void;
  reset(): void;
};

/**
 * Creates a fake of an SDK. The fake records all calls, and tests can replace parts of it. `reset`
 * calls `makeDefaults` again, so that no state remains from earlier tests.
 */
export function createFake<Kit extends object>(makeDefaults: () => Kit): Fake<Kit> {
  const calls: FakeCall[] = [];
  let current = makeDefaults();
  const controls = {
    calls,
    script: (part: Partial<Kit>) => void Object.assign(current, part),
    reset: () => {
      current = makeDefaults();
      calls.length = 0;
    },
  };

  return new Proxy({} as Fake<Kit>, {
    get(_target, key) {
      if (key in controls) return controls[key as keyof typeof controls];
      const value = current[key as keyof Kit];
      if (typeof value !== 'function') return value;
      return (...args: unknown[]): unknown => {
        calls.push({ method: String(key), args });
        return value.apply(current, args);
      };
    },
    set(_target, key, value) {
      current[key as keyof Kit] = value as Kit[keyof Kit];
      return true;
    },
    has: (_target, key) => key in controls || key in current,
  });
}
