const listeners = new Set<(url: string) => void>();

/**
 * Simulates the links that Android delivers to the running app. Browsers deliver none, so the
 * sign-in pop-up and the tests call `deliver` instead.
 */
export const incomingLinks = {
  deliver: (url: string): void => {
    for (const listener of listeners) listener(url);
  },
  subscribe: (listener: (url: string) => void): (() => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
