/**
 * Holds the screen in portrait until `unlock` releases it; in a browser, neither call has an
 * effect.
 */
export interface Orientation {
  lockPortrait: () => Promise<void>;
  unlock: () => Promise<void>;
}
