/*
 * Combines a scrolling form with a Save button that `useSaveHeaderButton` sets up through the
 * screen's navigation options, so the button is not part of the markup here. Taps on controls in
 * the form work while the keyboard is open, instead of just closing it.
 */
import type { ReactNode } from 'react';
import { KeyboardScrollBox } from '~/component-library';
import { useSaveHeaderButton } from '~/components/header/useSaveHeaderButton';

interface Props {
  setNavigationOptions: Parameters<typeof useSaveHeaderButton>[0]['setNavigationOptions'];
  isSubmitting: boolean;
  onSave: () => void;
  children: ReactNode;
}

/** A scrolling form with a Save button in the header. */
export function EditPage({ setNavigationOptions, isSubmitting, onSave, children }: Props) {
  useSaveHeaderButton({ setNavigationOptions, inProgress: isSubmitting, onSave });
  return (
    <KeyboardScrollBox
      safeBottom
      flex={1}
      p={2}
      pb={4}
      gap={3}
      backgroundColor="qz-color-surface-subtle"
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </KeyboardScrollBox>
  );
}
