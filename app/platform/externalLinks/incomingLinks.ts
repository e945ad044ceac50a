const listeners = new Set<(url: string) => void>();

/** A browser never delivers links to a running page: what plays the system's part does it here. */
export const incomingLinks = {
  deliver: (url: string): void => {
    for (const listener of listeners) listener(url);
  },
  subscribe: (listener: (url: string) => void): (() => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
