/** A fatal error is raised again in the native code, which takes the process down. */
export const endProcess = (error: Error): void => ErrorUtils.getGlobalHandler()(error, true);
