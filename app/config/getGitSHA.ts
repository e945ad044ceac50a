/** Returns the commit that this build was made from, or `unknown`. */
export const getGitSHA = (): string => process.env.EXPO_PUBLIC_GIT_SHA ?? 'unknown';
