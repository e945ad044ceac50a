let settle: () => void;
let drawn: Promise<void>;

/** A home that appears anew, as after signing in again, has a dashboard that is yet to be drawn. */
export function expectFirstScreen(): void {
  drawn = new Promise<void>((resolve) => {
    settle = resolve;
  });
}
expectFirstScreen();

/** Settles once the dashboard has drawn all that is in sight when the app opens. */
export const firstScreenDrawn = (): Promise<void> => drawn;

export const announceFirstScreen = (): void => settle();
