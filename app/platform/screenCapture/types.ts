export interface ScreenCapture {
  /** While forbidden, the task switcher shows an empty page for the app, and screenshots fail. */
  setForbidden: (isForbidden: boolean) => Promise<void>;
}
