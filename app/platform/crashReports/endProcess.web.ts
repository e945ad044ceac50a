/** A page has no process of its own to end. */
export const endProcess = (_error: Error): void => undefined;
