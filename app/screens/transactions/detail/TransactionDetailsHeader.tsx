/*
 * Shows the top of the transaction details: a status chip, the name, the amount, the bank's
 * description and a button for the category. It holds no state: the values arrive formatted or as
 * colour names, and presses go to the two callbacks. At most one chip is rendered, because an
 * availability date takes the place of the pending notice.
 */
import { Box, Button, Chip, type ColorName, Icon, Pressable, Row, Text } from '~/component-library';
import { getOriginalDescription } from '~/models/transactions/getOriginalDescription';
import { PostTransactionEstimatedAvailabilityChip } from './PostTransactionEstimatedAvailabilityChip';

interface Props {
  backgroundColor: ColorName;
  /**
   * Colours only the icon of the category button. `textColor` applies to the name, the amount and
   * the statement description.
   */
  categoryColor: ColorName;
  textColor: ColorName;
  shortName: string;
  /** Whether to show the bank's original description and a button to report wrong data. */
  showReport: boolean;
  /**
   * If this is null or empty, the statement description is left out even when `showReport` is set.
   */
  longName: string | null;
  /** For example, "$12.50", or "+$12.50" for income. */
  amount: string;
  iconKey: string;
  label: string;
  handleChangeCategory: () => void;
  pending: boolean;
  /**
   * Null if there is no date to announce. A pending transaction then gets the general “Pending
   * Transaction” chip.
   */
  financialGoalsPendingAvailabilityDate: string | null;
  onReport: () => void;
}

const ICON_SIZE = 24;
/**
 * Extends the touch area on each side of the report icon: 24 + 2 × 10 makes it 44 wide and high,
 * while the icon keeps its size.
 */
const HIT_SLOP = 10;

export function TransactionDetailsHeader({
  backgroundColor,
  categoryColor,
  textColor,
  shortName,
  showReport,
  longName,
  amount,
  iconKey,
  label,
  handleChangeCategory,
  pending,
  financialGoalsPendingAvailabilityDate: availabilityDate,
  onReport,
}: Props) {
  return (
    <Box alignItems="center" gap={1.5} ph={3} pt={2} pb={4} backgroundColor={backgroundColor}>
      {availabilityDate && (
        <PostTransactionEstimatedAvailabilityChip pendingAvailabilityDate={availabilityDate} />
      )}
      {pending && !availabilityDate && <Chip variant="primaryOnDark" label="Pending Transaction" />}
      <Row alignItems="center" justifyContent="center" gap={1}>
        <Text.LabelRegular
          align="center"
          numberOfLines={2}
          color={textColor}
          accessibilityRole="header"
          style={{ flexShrink: 1 }}
        >
          {shortName}
        </Text.LabelRegular>
        {showReport && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Report data issue"
            hitSlop={HIT_SLOP}
            onPress={onReport}
          >
            <Icon name="reportOutline" color="qz-color-icon-subtle" size={ICON_SIZE} />
          </Pressable>
        )}
      </Row>
      <Text.HeadingLarge color={textColor}>{amount}</Text.HeadingLarge>
      {showReport && longName && (
        <Box alignItems="center" maxWidth="100%">
          <Text.CaptionRegular weight="demibold" align="center" color={textColor}>
            Statement Description
          </Text.CaptionRegular>
          <Text.Monospace color={textColor} numberOfLines={1}>
            {getOriginalDescription(longName)}
          </Text.Monospace>
        </Box>
      )}
      <Button
        variant="secondary"
        size="medium"
        label={label}
        iconLeft={{ name: iconKey, color: categoryColor }}
        iconRight="chevronDown"
        accessibilityHint="Updates the category"
        onPress={handleChangeCategory}
      />
    </Box>
  );
}
