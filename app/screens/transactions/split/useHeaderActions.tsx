/*
 * Puts the title, a close button and Save into the header of the split editor. The header is set
 * again only when the running state or the disabled state changes, while the buttons reach the
 * current callbacks through effect events.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { AppModalCloseButton_Deprecated, Box, Pressable, Spinner, Text } from '~/component-library';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { useTitledHeader } from '~/components/header/useTitledHeader';
import { Route } from '~/navigation/helpers/Route';

interface Options {
  handleSave: () => void;
  handleCancel: () => void;
  /**
   * While true, a spinner takes the place of Save, so the user cannot start a second save.
   */
  runningMutation: boolean;
  isDisabled: boolean;
  setNavigationOptions: SetNavigationOptions;
}

export function useHeaderActions({ runningMutation, isDisabled, ...calls }: Options): void {
  useTitledHeader(calls.setNavigationOptions, 'Split Transaction');
  const setOptions = useEffectEvent(calls.setNavigationOptions);
  // The save handler depends on the edited rows. Without the effect event, the button would keep
  // the handler from the render that last set the header.
  const save = useEffectEvent(calls.handleSave);
  const cancel = useEffectEvent(calls.handleCancel);
  useLayoutEffect(
    () =>
      setOptions({
        headerLeft: () => (
          <AppModalCloseButton_Deprecated
            routeName={Route.AppModal_SplitTransaction}
            onClose={() => cancel()}
          />
        ),
        headerRight: () =>
          runningMutation ? (
            <Box ph={1.5}>
              <Spinner size="small" />
            </Box>
          ) : (
            <Pressable
              p={1.25}
              isDisabled={isDisabled}
              opacity={isDisabled ? 'qz-utility-opacity-state-disabled' : 1}
              accessibilityLabel="Save"
              onPress={() => save()}
            >
              <Text.LabelRegular>Save</Text.LabelRegular>
            </Pressable>
          ),
      }),
    [runningMutation, isDisabled],
  );
}
