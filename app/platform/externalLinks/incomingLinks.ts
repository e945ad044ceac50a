const listeners = new Set<(url: string) => void>();

/**
 * Delivers links to the running app. Browsers themselves never do this, so the sign-in pop-up and
 * the tests call `deliver`.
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
