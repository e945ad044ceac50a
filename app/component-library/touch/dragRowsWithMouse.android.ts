/** Fingers drag them without help. */
export const dragRowsWithMouse = (): void => undefined;
