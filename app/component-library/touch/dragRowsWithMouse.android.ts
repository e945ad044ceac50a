/** Does nothing, because a finger can already drag rows that scroll horizontally. */
export const dragRowsWithMouse = (): void => undefined;
