/** A browser may run the app in several tabs at once. They share what the device keeps. */
export interface OtherTabs {
  /** Calls back when another tab has written an entry of device storage; null is one that is gone. */
  watch: (key: string, takeIn: (text: string | null, before: string | null) => void) => void;
  /** Somebody has signed in or out here, and the secure storage knows it: the others start anew. */
  follow: () => void;
  /** Settles once no other tab has its turn, or has it for longer than its work can take. */
  takeTurn: () => Promise<void>;
  endTurn: () => void;
}
