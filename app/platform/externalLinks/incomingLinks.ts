const listeners = new Set<(url: string) => void>();

/**
 * Delivers links to the running app. Browsers never do this, so the code that simulates the system
 * calls it.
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
