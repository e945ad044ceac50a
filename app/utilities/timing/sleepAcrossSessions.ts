/** For what belongs to the device, not to whoever is signed in. */
export const sleepAcrossSessions = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));
