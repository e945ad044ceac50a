/** Does nothing, because fingers can drag such rows anyway. */
export const dragRowsWithMouse = (): void => undefined;
