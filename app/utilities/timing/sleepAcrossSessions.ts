/** Waits even if the user logs out. For work that belongs to the device, not to the user. */
export const sleepAcrossSessions = (milliseconds: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, milliseconds));
