let settle: () => void;
let drawn: Promise<void>;

/**
 * Makes `firstScreenDrawn` wait again. Each new home screen, for example after another sign-in, has
 * to render its dashboard first.
 */
export function expectFirstScreen(): void {
  drawn = new Promise<void>((resolve) => {
    settle = resolve;
  });
}
expectFirstScreen();

/** Settles once the dashboard has rendered everything that is visible when the app opens. */
export const firstScreenDrawn = (): Promise<void> => drawn;

export const announceFirstScreen = (): void => settle();
