/** The sign-up page rejects names with apostrophes. */
export const escapeName = (name: string | undefined): string | undefined =>
  name?.replace(/['’]/g, '');
