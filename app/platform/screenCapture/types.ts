export interface ScreenCapture {
  /**
   * Forbids or allows screenshots. While they are forbidden, the task switcher shows an empty page
   * for the app.
   */
  setForbidden: (isForbidden: boolean) => Promise<void>;
}
