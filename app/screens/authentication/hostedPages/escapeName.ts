/** The sign-up page doesn't take apostrophes in a name. */
export const escapeName = (name: string | undefined): string | undefined =>
  name?.replace(/['’]/g, '');
