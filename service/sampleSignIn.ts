/** Printed at the start, so that nobody has to look for a way in. */
export const sampleSignIn = { email: 'sam@example.com', password: 'household' };
