/** One answer that the sheet for a dismissed warning offers. */
export interface DismissOption {
  key: string;
  label: string;
  onPress: (sheet: { onRequestClose: () => void }) => void;
}
