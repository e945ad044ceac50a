export interface DrawerSwipeProps {
  /** The drawer's width, in px. */
  width: number;
  isOpen: boolean;
  onOpen: () => void;
  onClose: () => void;
}

/** Does nothing on Android, where the drawer already follows the finger. */
export const DrawerSwipe = (_props: DrawerSwipeProps) => null;
