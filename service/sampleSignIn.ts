/**
 * The sign-in that the service prints when it starts. All other sample users have the same
 * password.
 */
export const sampleSignIn = { email: 'sam@example.com', password: 'household' };
