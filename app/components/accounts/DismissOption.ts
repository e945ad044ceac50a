/** A choice in the sheet with which the user dismisses the warning about a bank connection. */
export interface DismissOption {
  key: string;
  label: string;
  onPress: (sheet: { onRequestClose: () => void }) => void;
}
