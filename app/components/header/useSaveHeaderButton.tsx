import { type ReactNode, useEffectEvent, useLayoutEffect } from 'react';
import {
  Box,
  CloseButton_Deprecated,
  type ColorName,
  HeaderButton_Deprecated,
  Spinner,
} from '~/component-library';

type Slot = 'headerLeft' | 'headerRight';

interface Options {
  setNavigationOptions: (options: Partial<Record<Slot, () => ReactNode>>) => void;
  /** Not needed with a `saveButton`. */
  onSave?: () => void;
  /** Shows a spinner instead of the button. */
  inProgress?: boolean;
  /** Shows the close icon instead of the label. */
  showClose?: boolean;
  /**
   * Replaces the default button. Memoize the element, because each new element renders the header
   * again.
   */
  saveButton?: ReactNode;
  headerButton?: Slot;
  label?: string;
  color?: ColorName;
}

/** Adds a button to the screen's header, by default "Save". */
export function useSaveHeaderButton({
  setNavigationOptions,
  onSave,
  inProgress = false,
  showClose = false,
  saveButton,
  headerButton = 'headerRight',
  label = 'Save',
  color = 'qz-color-text-default',
}: Options): void {
  const press = useEffectEvent(() => onSave?.());
  const setOptions = useEffectEvent(setNavigationOptions);

  useLayoutEffect(() => {
    const button = () => {
      if (inProgress) {
        return (
          <Box ph={2}>
            <Spinner size="small" />
          </Box>
        );
      }
      if (showClose) return <CloseButton_Deprecated color={color} onPress={() => press()} />;
      return (
        saveButton ?? (
          <HeaderButton_Deprecated
            label={label}
            color={color}
            accessibilityLabel={label}
            accessibilityHint="Press to save any updates on the screen"
            onPress={() => press()}
          />
        )
      );
    };
    setOptions({ [headerButton]: button });
  }, [inProgress, showClose, saveButton, headerButton, label, color]);
}
