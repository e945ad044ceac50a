/**
 * Unlike `sleep`, keeps waiting if the user logs out. Use it for work that does not belong to a
 * user.
 */
export const sleepAcrossSessions = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));
