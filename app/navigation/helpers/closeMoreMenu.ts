let close = (): void => undefined;

/** The menu lies above these helpers, so it hands its way out down to them. */
export function setCloseMoreMenu(closeMenu: () => void): void {
  close = closeMenu;
}

export const closeMoreMenu = (): void => close();
