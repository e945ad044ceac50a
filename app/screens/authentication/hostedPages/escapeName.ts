/** Removes apostrophes, because the sign-up page rejects names that contain any. */
export const escapeName = (name: string | undefined): string | undefined =>
  name?.replace(/['’]/g, '');
