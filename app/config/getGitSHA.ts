/** The revision that this build was made from, where the build was told. */
export const getGitSHA = (): string => process.env.EXPO_PUBLIC_GIT_SHA ?? 'unknown';
