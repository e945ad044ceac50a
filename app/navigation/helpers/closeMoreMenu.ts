let close = (): void => undefined;

/**
 * Registers the function that closes the menu. These helpers can't import the menu, because the
 * menu imports them.
 */
export function setCloseMoreMenu(closeMenu: () => void): void {
  close = closeMenu;
}

export const closeMoreMenu = (): void => close();
