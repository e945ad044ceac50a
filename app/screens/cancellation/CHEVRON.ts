export const CHEVRON = {
  name: 'chevronRight',
  accessibilityLabel: 'chevronRight',
  accessibilityHint: 'Navigate to next screen',
} as const;
