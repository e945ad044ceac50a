/** Short vibrations. A device that can't do them stays still: no call ever fails. */
export interface Haptics {
  selection: () => void;
  impact: (strength?: 'light' | 'medium' | 'heavy') => void;
  notification: (kind: 'success' | 'warning' | 'error') => void;
}
