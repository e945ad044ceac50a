let settle: () => void;

/** Settles once the dashboard has drawn all that is in sight when the app opens. */
export const firstScreenDrawn = new Promise<void>((resolve) => {
  settle = resolve;
});

export const announceFirstScreen = (): void => settle();
