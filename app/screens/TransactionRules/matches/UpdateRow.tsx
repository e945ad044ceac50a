/*
 * Previews one matching transaction with a rule's updates applied. New values are read from the
 * rule's updates and old ones from the transaction, and nothing is written. The row hands both to
 * Picture, which settles on one image for the left side, while the row itself shows the name,
 * date, tags and amount.
 */
import {
  Box,
  type BoxProps,
  type ColorName,
  CVColor,
  Icon,
  Row,
  ServiceLogoUI,
  Text,
  useTheme,
} from '~/component-library';
import { toTransactionTag } from '~/components/transactions/tags/toTransactionTag';
import { TransactionTagSet } from '~/components/transactions/tags/TransactionTagSet';
import type { RuleState } from '~/models/transactionRules/RuleState';
import { formatTransactionDate } from '~/utilities/dates/formatTransactionDate';
import { formatTransactionAmount } from '~/utilities/money/formatTransactionAmount';
import type { MatchingTransaction } from './useTransactionsMatchingRule';

interface Props {
  transaction: MatchingTransaction;
  rule: RuleState;
}

/**
 * React Native does not shrink flex items by default. With this, a long old name is cut off and
 * the arrow icon beside it keeps its place.
 */
const SHRINK = { flexShrink: 1 };

function CategoryGlyph({
  category,
  size,
}: {
  /**
   * May be null or lack either field: the glyph then falls back to the 'other' icon, or is passed
   * no colour.
   */
  category: { iconKey?: string | undefined; colors?: { base: string } | undefined } | null;
  size: number;
}) {
  const theme = useTheme();
  return (
    <Icon
      name={category?.iconKey ?? 'other'}
      size={size}
      color={category?.colors && CVColor.render(category.colors.base, theme)}
    />
  );
}

/**
 * Positions against the 40 by 48 box that UpdateRow puts around the picture, so it has to be
 * rendered inside that box.
 */
const Corner = (props: BoxProps) => <Box position="absolute" {...props} />;

function Picture({ transaction, rule: { updates } }: Props) {
  const arrows = <Icon name="ruleChange" size={20} color="qz-color-icon-subtle" />;
  // The order of these checks decides what is seen. An assigned bill comes first and wins over the
  // transaction's present logo and over a category change in the same rule.
  if (updates.subscription) {
    const { service, name } = updates.subscription;
    return (
      <>
        <Corner top={0} left={0}>
          {arrows}
        </Corner>
        <Corner bottom={0} right={0}>
          <ServiceLogoUI logoURL={service?.square_logo} name={name} size={24} />
        </Corner>
      </>
    );
  }
  // A transaction that already has a logo keeps it, even when the rule changes the category; the
  // picture then does not show that change.
  const logo = transaction.subscription?.service?.square_logo;
  if (logo) return <ServiceLogoUI logoURL={logo} size={24} hideFallback />;
  if (!updates.category) return <CategoryGlyph category={transaction.category} size={26.5} />;
  // Old category at the top left, new one at the bottom right. Two glyphs of 22 take 44 of the 48
  // in height, so they do not overlap.
  return (
    <>
      <Corner top={0} left={0}>
        <CategoryGlyph category={transaction.category} size={22} />
      </Corner>
      <Corner top={0} right={-2}>
        {arrows}
      </Corner>
      <Corner bottom={0} right={0}>
        <CategoryGlyph category={updates.category} size={22} />
      </Corner>
    </>
  );
}

/**
 * Being ignored outranks the sign. Otherwise an amount of -2500 gets the success colour, while 0
 * and 2500 get the default one.
 */
function getAmountColor({ ignoredFrom, amount }: MatchingTransaction): ColorName {
  if (ignoredFrom) return 'qz-color-text-subtle';
  return amount < 0 ? 'qz-color-text-semantic-success' : 'qz-color-text-default';
}

/** A transaction as the rule would leave it. */
export function UpdateRow({ transaction, rule }: Props) {
  // An empty name counts as no rename, and the transaction's own name is shown. Boolean() is
  // needed in the markup below, because React Native fails on a bare empty string outside a Text.
  const { name, tags } = rule.updates;
  // These are the rule's tags alone; without a tags update the value stays undefined. The two
  // fixed fields are set alike for each tag.
  const shownTags = tags?.map((tag) =>
    toTransactionTag({ ...tag, ignoreFrom: null, canEdit: true }),
  );
  return (
    <Row
      testID="update_row"
      alignItems="center"
      gap={2}
      ph={2.5}
      pv={1.5}
      bb={1}
      borderColor="qz-color-border-default"
    >
      <Box width={40} height={48} alignItems="center" justifyContent="center">
        <Picture transaction={transaction} rule={rule} />
      </Box>
      <Box flex={1} gap={0.25}>
        {Boolean(name) && (
          <Row alignItems="center" gap={0.5}>
            <Text.ParagraphRegular
              numberOfLines={1}
              decoration="line-through"
              color="qz-color-text-subtle"
              style={SHRINK}
            >
              {transaction.shortName}
            </Text.ParagraphRegular>
            <Icon name="ruleChange" size={16} color="qz-color-icon-subtle" />
          </Row>
        )}
        <Text.LabelRegular weight="regular" numberOfLines={1}>
          {name || transaction.shortName}
        </Text.LabelRegular>
        <Row alignItems="center" gap={1}>
          <Text.ParagraphRegular color="qz-color-text-subtle">
            {formatTransactionDate(transaction.date)}
          </Text.ParagraphRegular>
          <TransactionTagSet tags={shownTags} flex={1} />
        </Row>
      </Box>
      <Text.LabelRegular color={getAmountColor(transaction)}>
        {formatTransactionAmount({ amount: transaction.amount })}
      </Text.LabelRegular>
    </Row>
  );
}
