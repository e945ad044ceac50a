/*
 * Builds the panel of quick edit buttons for one transaction. The transaction's current data
 * decides the wording and the tracked event of a button, while the handlers come from
 * `useSwipeEditActions`. A press goes through the same three steps for every button: tracking,
 * closing the row, then running the edit. The panel also serves as the anchor of the tooltip that
 * teaches swiping.
 */
import { type RefObject, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { type IconName, Row } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { TransactionQuickEdits_TransactionFragmentDoc } from '../edits/TransactionQuickEdits.generated';
import { SwipeEducationTooltip } from '../row/SwipeEducationTooltip';
import type { TooltipExpProps } from '../row/TooltipExpProps';
import { useVisibleTransactionTags } from '../tags/useVisibleTransactionTags';
import { SwipeActionButton } from './SwipeActionButton';
import type { SwipeRowHandle } from './SwipeRowHandle';
import { ACTIONS_WIDTH } from './swipeSettings';
import {
  TRANSACTION_QUICK_EDIT_ACTIONS as ACTIONS,
  type TransactionQuickEditAction,
} from './TRANSACTION_QUICK_EDIT_ACTIONS';
import { trackTransactionQuickEdit } from './trackTransactionQuickEdit';
import { useSwipeEditActions } from './useSwipeEditActions';
import { useTransactionSwipeQuickEditTags } from './useTransactionSwipeQuickEditTags';

interface Props {
  transaction: FragmentType<typeof TransactionQuickEdits_TransactionFragmentDoc>;
  swipeRowRef: RefObject<SwipeRowHandle | null>;
  tooltipExpProps?: TooltipExpProps | undefined;
}

interface Action {
  label: string;
  accessibilityLabel: string;
  iconName: IconName;
  event: TransactionQuickEditAction;
  /**
   * The result is ignored, so a returned promise is not awaited.
   */
  run: () => unknown;
}

/** The buttons for editing a transaction, which appear when the user swipes its row. */
export function SwipeActions({ transaction, swipeRowRef, tooltipExpProps }: Props) {
  // `tagged` keeps the remaining fields for the tags hook. The edit hook below gets the original
  // `transaction`, still as a fragment reference.
  const { note, ignoredFrom, ...tagged } = getFragment(
    TransactionQuickEdits_TransactionFragmentDoc,
    transaction,
  );
  const { tags } = useVisibleTransactionTags(tagged);
  const edits = useSwipeEditActions(transaction);
  const areTagsOffered = useTransactionSwipeQuickEditTags();
  const panel = useRef<HostInstance>(null);

  // The buttons appear from left to right in this order. `iconName` is also the React key, so two
  // actions must not share an icon.
  const actions: Action[] = [
    {
      label: 'Rename',
      accessibilityLabel: 'Rename transaction',
      iconName: 'pencil',
      event: ACTIONS.RENAME,
      run: edits.handleRename,
    },
    {
      label: 'Note',
      accessibilityLabel: note ? 'Edit note' : 'Add note',
      iconName: 'note',
      event: note ? ACTIONS.EDIT_NOTE : ACTIONS.ADD_NOTE,
      run: edits.handleNote,
    },
    {
      label: 'Ignore',
      accessibilityLabel: 'Ignore transaction',
      iconName: 'ignoreAction',
      event: ignoredFrom ? ACTIONS.UNIGNORE : ACTIONS.IGNORE,
      run: edits.handleIgnore,
    },
  ];
  // Added before rendering because the buttons divide `ACTIONS_WIDTH` by their number: each takes
  // a third without tags and a quarter with them.
  if (areTagsOffered) {
    actions.push({
      label: 'Tags',
      accessibilityLabel: tags ? 'Edit tags' : 'Add tags',
      iconName: 'tag',
      event: tags ? ACTIONS.EDIT_TAG : ACTIONS.APPLY_TAG,
      run: edits.handleApplyTagPress,
    });
  }

  return (
    <Row ref={panel} flex={1} justifyContent="flex-end" backgroundColor="qz-color-fill-accent">
      {actions.map(({ event, run, ...button }) => (
        <SwipeActionButton
          key={button.iconName}
          {...button}
          width={ACTIONS_WIDTH / actions.length}
          backgroundColor="qz-color-fill-accent"
          iconColor="qz-color-icon-default"
          textColor="qz-color-text-default"
          onPress={() => {
            // `event` was chosen during rendering, so it describes the state before the edit: a
            // transaction without a note reports `ADD_NOTE`.
            trackTransactionQuickEdit(event);
            // Comes before `run`, so that the row already counts as closed when the edit starts.
            // The closing animation may still be playing then.
            swipeRowRef.current?.closeRow();
            run();
          }}
        />
      ))}
      {tooltipExpProps?.showTooltip && (
        <SwipeEducationTooltip
          text={tooltipExpProps.tooltipText}
          dismissableText={tooltipExpProps.dismissableText}
          onDismiss={tooltipExpProps.onDismissTooltip}
          anchorRef={panel}
          step={tooltipExpProps.tooltipStep}
        />
      )}
    </Row>
  );
}
