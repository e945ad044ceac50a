let close = (): void => undefined;

/**
 * Registers the function that closes the “More” menu. This file can't import the menu, because the
 * menu already imports this file.
 */
export function setCloseMoreMenu(closeMenu: () => void): void {
  close = closeMenu;
}

export const closeMoreMenu = (): void => close();
