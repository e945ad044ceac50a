/** Does nothing, because a web page has no process of its own. */
export const endProcess = (_error: Error): void => undefined;
