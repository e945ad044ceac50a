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
  /** Not needed beside a `saveButton`. */
  onSave?: () => void;
  /** Shows a spinner in place of the button. */
  inProgress?: boolean;
  /** Shows the close icon in place of the label. */
  showClose?: boolean;
  /** A button of the screen's own. Keep it stable: each new one is put into the header. */
  saveButton?: ReactNode;
  headerButton?: Slot;
  label?: string;
  color?: ColorName;
}

/** Puts the screen's action into its header. */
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
