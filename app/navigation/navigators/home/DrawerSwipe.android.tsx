export interface DrawerSwipeProps {
  /** How wide the drawer is, in px. */
  width: number;
  isOpen: boolean;
  onOpen: () => void;
  onClose: () => void;
}

/** On Android the drawer follows the finger by itself. */
export const DrawerSwipe = (_props: DrawerSwipeProps) => null;
