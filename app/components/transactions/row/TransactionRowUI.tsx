/*
 * Lays out a transaction's row: picture, name with description, amount and, while the user selects
 * rows, a checkbox. The date, the status and the wrapping are derived first, because both the
 * visible content and the spoken label or the layout depend on them. The picture and the content
 * are then placed in a pressable element or, without a handler, in a plain row. Selection mode
 * decides whether the picture is inside or beside that element.
 */
import type { ReactNode } from 'react';
import {
  Box,
  type ColorName,
  getTransactionAccessibilityLabel,
  Icon,
  Pressable,
  Row,
  Text,
  useValueWrapping,
} from '~/component-library';
import type { TransactionTag } from '../tags/TransactionTag';
import { getTransactionSelectableAccessibilityHint } from './getTransactionSelectableAccessibilityHint';
import type { TooltipExpProps } from './TooltipExpProps';
import type { TransactionRow_TransactionFragment } from './TransactionRow.generated';
import { TransactionRowDescription } from './TransactionRowDescription';
import { TransactionRowIconLogo } from './TransactionRowIconLogo';
import { TransactionRowSelectableExperiment } from './TransactionRowSelectableExperiment';
import { TransactionRowValue } from './TransactionRowValue';

export interface TransactionRowUIProps {
  view: 'default' | 'inline';
  /** Replaces the merchant's logo or the category's icon. */
  icon?: ReactNode;
  transaction: TransactionRow_TransactionFragment;
  showServiceLogo: boolean;
  backgroundColor?: ColorName | undefined;
  usePostedDate?: boolean | undefined;
  /**
   * If undefined, the row is rendered as a plain view and `handleLongPress` has no effect either.
   */
  handleOpenTransaction?: (() => void) | undefined;
  handleLongPress?: (() => void) | undefined;
  hasBorder?: boolean | undefined;
  showLongName: boolean;
  transactionTags: readonly TransactionTag[] | null;
  handleIconPress: (() => void) | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
  isInCard?: boolean | undefined;
  testID?: string | undefined;
  tooltipExpProps?: TooltipExpProps | undefined;
  isSelectable_experiment: boolean;
  isSelected_experiment: boolean;
}

// The minimum height of a row with its divider, in px. Must equal `ITEM_HEIGHT`, with which lists
// estimate their scroll position.
const HEIGHT = 73;
const GROWING = { flex: 1 } as const;
const WRAPPED = { flexWrap: 'wrap', justifyContent: 'flex-end', pv: 1 } as const;
const SHRINK = { flexShrink: 1 } as const;

/**
 * The keys are strings, because the boolean is turned into text for the lookup.
 */
const SelectableRole = { true: 'checkbox', false: 'button' } as const;

export function TransactionRowUI({
  view,
  icon,
  transaction,
  showServiceLogo,
  backgroundColor,
  usePostedDate,
  handleOpenTransaction,
  handleLongPress,
  hasBorder,
  showLongName,
  transactionTags,
  handleIconPress,
  accessibilityLabel,
  accessibilityHint,
  isInCard,
  testID = 'transaction_row',
  tooltipExpProps,
  isSelectable_experiment: isSelectable,
  isSelected_experiment: isSelected,
}: TransactionRowUIProps) {
  const { amount, longName, pending: isPending } = transaction;
  // Falls back to the transaction's date if `posted_date` is null or empty, even with
  // `usePostedDate`.
  const date = (usePostedDate && transaction.posted_date) || transaction.date;
  const isIgnored = transaction.ignoredFrom != null;
  // A transaction with both states yields `pending and ignored`, one with neither an empty string.
  const states = [isPending && 'pending', isIgnored && 'ignored'];
  const transactionStatus = states.filter(Boolean).join(' and ');
  const edge = isInCard ? 2 : 2.5;
  // If this is set, the name may take two lines, the line may wrap, and the value's own props
  // replace `flex: 1` on the text column.
  const wrapping = useValueWrapping(true, transaction.shortName);
  const line = { alignItems: 'center', ...(wrapping && WRAPPED) } as const;

  // A custom `icon` is used as it is: it gets neither `handleIconPress` nor the tutorial's
  // tooltip.
  const picture = icon ?? (
    <TransactionRowIconLogo
      showServiceLogo={showServiceLogo}
      subscription={transaction.subscription}
      category={transaction.category}
      // Makes the icon part of the pressable row while the user selects rows.
      handleIconPress={isSelectable ? undefined : handleIconPress}
      tooltipExpProps={tooltipExpProps}
    />
  );

  // Next to the note icon, the name must be able to shrink. Otherwise, a long name would push the
  // icon, which doesn't shrink, out of the column.
  const title = (
    <Text.LabelRegular
      weight="regular"
      numberOfLines={wrapping ? 2 : 1}
      style={transaction.note ? SHRINK : undefined}
    >
      {transaction.shortName}
    </Text.LabelRegular>
  );

  // Built once, so that pressable and plain rows can't drift apart.
  const content = (
    <>
      <Box {...(wrapping ?? GROWING)} ml={2} mr={1.5} pv={0.5}>
        {transaction.note ? (
          <Row alignItems="center" gap={0.75}>
            {title}
            <Icon name="note" size={16} color="qz-color-icon-subtle" flexShrink={0} />
          </Row>
        ) : (
          title
        )}
        <TransactionRowDescription
          view={view}
          date={date}
          isPending={isPending}
          longName={longName}
          showLongName={showLongName}
          transactionTags={transactionTags}
          availabilityDate={transaction.estimatedArrivalDate}
          mt={0.25}
        />
      </Box>
      <TransactionRowValue
        amount={amount}
        isIgnored={isIgnored}
        textBelowAmount={isIgnored ? 'Ignored' : undefined}
      />
      {isSelectable && (
        <TransactionRowSelectableExperiment
          isSelected_experiment={isSelected}
          onChange={() => handleOpenTransaction?.()}
        />
      )}
    </>
  );

  // Goes to the inner element, not to the outer row, so `testID` finds the element that handles
  // presses. Because of `??`, even an empty label from the caller replaces the generated one.
  const spoken = {
    testID,
    accessibilityLabel:
      accessibilityLabel ??
      getTransactionAccessibilityLabel({
        transaction,
        view,
        date,
        usePostedDate,
        transactionStatus,
        amount,
        longName,
        showLongName,
        transactionTags,
      }),
    accessibilityHint:
      accessibilityHint ??
      (isSelectable ? getTransactionSelectableAccessibilityHint(isSelected) : undefined),
  };

  // Outside selection mode, the picture is a sibling of the pressable element, so that it can have
  // its own press action and label. In selection mode it moves inside, and pressing it selects the
  // row. The right padding belongs to the inner element, which extends the pressable area to the
  // edge. Without a handler, `accessible` makes screen readers treat the plain row as a single
  // element.
  return (
    <Row
      alignItems="center"
      minHeight={HEIGHT}
      pl={edge}
      backgroundColor={backgroundColor}
      bb={hasBorder ? 1 : undefined}
      borderColor={hasBorder ? 'qz-color-border-default' : undefined}
    >
      {!isSelectable && picture}
      {handleOpenTransaction ? (
        <Pressable
          flex={1}
          flexDirection="row"
          {...line}
          alignSelf="stretch"
          pr={edge}
          accessibilityRole={SelectableRole[`${isSelectable}`]}
          accessibilityState={isSelectable ? { checked: isSelected } : undefined}
          onPress={handleOpenTransaction}
          onLongPress={handleLongPress}
          {...spoken}
        >
          {isSelectable && picture}
          {content}
        </Pressable>
      ) : (
        <Row flex={1} {...line} pr={edge} accessible {...spoken}>
          {isSelectable && picture}
          {content}
        </Row>
      )}
    </Row>
  );
}
