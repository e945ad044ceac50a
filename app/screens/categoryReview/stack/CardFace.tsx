/*
 * Draws what is printed on a card: date, name, amount, category button and account footer, plus
 * the long name and a correction link if `v2UI` is set. The containers use 'box-none' or 'none'
 * for pointer events, so touches outside the category button and the link fall through to whatever
 * lies below the face. The category button and the link report through callbacks, and the one
 * piece of state kept here is whether the name was corrected. In the long name, runs of spaces
 * shrink to one and line breaks are removed, so it fits on a single line.
 */
import { type ReactNode, useState } from 'react';
import { Box, LinkInline, Pressable, Row, Text } from '~/component-library';
import { transactionFooterTopRowText } from '~/models/transactions/transactionFooterTopRowText';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatTransactionAmount } from '~/utilities/money/formatTransactionAmount';
import type { CategoryReviewTransaction } from '../CategoryReviewTransaction';
import type { SelectedButton } from './useTransactionCardGestures';

export interface FaceProps {
  /**
   * The position in the pile, where 0 is the top card.
   */
  index: number;
  transaction: CategoryReviewTransaction;
  /**
   * The pile passes null to the cards below the top one.
   */
  selectedButton: SelectedButton;
  onPressCardCategory: () => void;
  onCorrectName: () => void;
}

/** The differences between the cards of the current and the legacy review. */
interface Look {
  /**
   * Undefined if there is no transaction to name.
   */
  displayedShortName: string | undefined;
  /**
   * Adds the line with `longName` and the link below it.
   */
  v2UI: boolean;
  icon: ReactNode;
}

/**
 * Kept outside the component so that each render passes the same object.
 */
const MONOSPACE = { fontFamily: 'monospace' };

/**
 * `ignored` wins over the sign. Otherwise -20 gets the success color, while 0 and 20 get the
 * default color.
 */
function getAmountColor({ ignored, amount }: CategoryReviewTransaction) {
  if (ignored) return 'qz-color-text-ignored';
  return amount < 0 ? 'qz-color-text-semantic-success' : 'qz-color-text-default';
}

/**
 * The content of a card. Only its buttons react to touches, so that the user can drag the card
 * anywhere else.
 */
export function CardFace({
  index,
  transaction,
  selectedButton,
  onPressCardCategory,
  onCorrectName,
  displayedShortName,
  v2UI,
  icon,
}: FaceProps & Look) {
  // Gives the border the category color while the confirm button is highlighted, whether by a drag
  // or by a press.
  const isConfirming = index === 0 && selectedButton === 'confirmButton';
  // The pile keys its cards by transaction id, so this starts as false again for the next
  // transaction.
  const [isCorrected, setIsCorrected] = useState(false);
  const { category, date, pending, longName } = transaction;
  // Replaces the link with the thank-you text at once, without waiting for the callback to have
  // any result.
  const correctName = () => {
    setIsCorrected(true);
    onCorrectName();
  };

  return (
    <Box flex={1} p={1.5} gap={1} pointerEvents="box-none">
      <Box
        flex={1}
        ph={2}
        gap={1.5}
        alignItems="center"
        justifyContent="center"
        pointerEvents="box-none"
        borderWidth={1}
        borderRadius="qz-dimension-border-radius-medium"
        borderColor={isConfirming ? category.color : 'qz-color-border-default'}
      >
        <Box gap={1} alignItems="center" pointerEvents="none">
          <Text.Tracked color="qz-color-text-subtle">{`${formatDate(date, 'MMM d, yyyy')}${pending ? ' | PENDING' : ''}`}</Text.Tracked>
          <Text.HeadingSmall align="center" numberOfLines={2}>
            {displayedShortName}
          </Text.HeadingSmall>
          <Text.HeadingRegular color={getAmountColor(transaction)}>
            {formatTransactionAmount(transaction)}
          </Text.HeadingRegular>
        </Box>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Category: ${category.label}`}
          onPress={onPressCardCategory}
        >
          <Row
            p={0.5}
            pr={2}
            gap={1}
            alignItems="center"
            borderWidth={1}
            borderStyle="dashed"
            borderColor={category.color}
            borderRadius="qz-dimension-border-radius-round"
          >
            <Box width={32} height={32} alignItems="center" justifyContent="center">
              {icon}
            </Box>
            <Text.LabelRegular>{category.label}</Text.LabelRegular>
          </Row>
        </Pressable>
        {v2UI && (
          <Box maxWidth="100%" gap={0.5} alignItems="center" pointerEvents="box-none">
            <Box maxWidth="100%" pointerEvents="none">
              <Text.CaptionRegular numberOfLines={1} color="qz-color-text-subtle" style={MONOSPACE}>
                {longName.replace(/ +/g, ' ').replace(/[\r\n]/g, '')}
              </Text.CaptionRegular>
            </Box>
            {isCorrected ? (
              <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
                Thanks for the feedback!
              </Text.ParagraphRegular>
            ) : (
              <LinkInline
                textType="ParagraphRegular"
                align="center"
                onPress={correctName}
              >{`Not ${displayedShortName}?`}</LinkInline>
            )}
          </Box>
        )}
      </Box>
      <Box pointerEvents="none">
        <Text.CaptionRegular align="center" color="qz-color-text-subtle">
          {transactionFooterTopRowText(transaction.account)}
        </Text.CaptionRegular>
      </Box>
    </Box>
  );
}
