/** Short vibrations. A call never fails, even if the device can't vibrate. */
export interface Haptics {
  selection: () => void;
  impact: (strength?: 'light' | 'medium' | 'heavy') => void;
  notification: (kind: 'success' | 'warning' | 'error') => void;
}
