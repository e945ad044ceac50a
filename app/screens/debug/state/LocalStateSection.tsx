/*
 * Lists every registered Zustand store with its state as text, and lets a debug user reset each
 * one. An entry subscribes to its own store, so the text, the ● mark and the reset button follow
 * changes while the section is open.
 */
import { useMemo } from 'react';
import { useStore } from 'zustand';
import { Box, ContentRowExpandable, Text, Toast } from '~/component-library';
import { getRegisteredStores } from '~/state/stores/getRegisteredStores';
import { redactedFields, type RegisteredStore } from '~/state/stores/registry';
import { equalByValue } from '~/utilities/values/equalByValue';
import { DebugActionButton, DebugActions } from '../blocks/DebugActionButton';
import { formatState } from './formatState';

function StoreEntry({ id, store }: { id: string; store: RegisteredStore }) {
  const state = useStore(store);
  // Compares by value, because a store can return to its initial content with new objects, which
  // would differ by reference.
  const isInitial = useMemo(() => equalByValue(state, store.getInitialState()), [state, store]);
  // Passes the redacted fields registered for this store to the formatter, so a store with secrets
  // has to be registered with them.
  const text = useMemo(() => formatState(state, redactedFields.get(id)), [state, id]);
  const reset = () => {
    // `true` replaces the state instead of merging, so keys that were added later disappear as
    // well. Actions kept in the state survive, as they are part of the initial state.
    store.setState(store.getInitialState(), true);
    Toast.show({ description: `Reset "${id}" store` });
  };

  return (
    <Box bb={1} borderColor="qz-color-border-default">
      <ContentRowExpandable label={{ text: isInitial ? id : `${id} ●`, numberOfLines: 2 }}>
        <DebugActions>
          <Text.Monospace>{text}</Text.Monospace>
          <DebugActionButton
            label="Reset to initial state"
            isDisabled={isInitial}
            onPress={reset}
          />
        </DebugActions>
      </ContentRowExpandable>
    </Box>
  );
}

/**
 * Spreads the stores into a new array first, because `sort` works in place and must not reorder
 * the registry.
 */
export const LocalStateSection = () => (
  <>
    {[...getRegisteredStores()]
      .sort(([a], [b]) => (a < b ? -1 : 1))
      .map(([id, store]) => (
        <StoreEntry key={id} id={id} store={store} />
      ))}
    <Text.CaptionRegular m={2} align="center" color="qz-color-text-subtle">
      ● = state differs from initial value
    </Text.CaptionRegular>
  </>
);
