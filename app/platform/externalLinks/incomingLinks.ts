const listeners = new Set<(url: string) => void>();

/**
 * Browsers can't deliver links to the running app. Instead, the sign-in pop-up and the tests pass
 * them to `deliver`.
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
