import { type ReactNode, useEffectEvent, useLayoutEffect } from 'react';
import { Box, type ColorName, HeaderButton_Deprecated, Spinner } from '~/component-library';

type Slot = 'headerLeft' | 'headerRight';

interface Options {
  setNavigationOptions: (options: Partial<Record<Slot, () => ReactNode>>) => void;
  onSave: () => void;
  /** Shows a spinner in place of the button. */
  inProgress?: boolean;
  headerButton?: Slot;
  label?: string;
  color?: ColorName;
}

/** Puts the screen's action into its header. */
export function useSaveHeaderButton({
  setNavigationOptions,
  onSave,
  inProgress = false,
  headerButton = 'headerRight',
  label = 'Save',
  color = 'qz-color-text-default',
}: Options): void {
  const press = useEffectEvent(onSave);
  const setOptions = useEffectEvent(setNavigationOptions);

  useLayoutEffect(() => {
    const button = () =>
      inProgress ? (
        <Box ph={2}>
          <Spinner size="small" />
        </Box>
      ) : (
        <HeaderButton_Deprecated
          label={label}
          color={color}
          accessibilityLabel={label}
          accessibilityHint="Press to save any updates on the screen"
          onPress={() => press()}
        />
      );
    setOptions({ [headerButton]: button });
  }, [inProgress, headerButton, label, color]);
}
