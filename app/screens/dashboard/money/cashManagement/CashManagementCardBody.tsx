/*
 * Draws the pressable upper part of the cash management card: the amount that is safe to spend,
 * the logos and number of the accounts, and two smaller figures. The amounts and the state arrive
 * as props, while the accounts come from a query that this component starts through its hook.
 */
import { Box, InstitutionLogo, Pressable, Row, Text } from '~/component-library';
import {
  CARD_CONTENT_HEIGHT,
  CARD_HEADER_HEIGHT,
} from '~/components/dashboard/chartCard/chartCardSizes';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { CashManagementState } from './cashManagementData';
import { useCashManagementAccounts } from './useCashManagementAccounts';

interface Props {
  cashManagementState: CashManagementState;
  /**
   * Can be negative: in OVERDRAFT_CARD_DATA a balance of 10,000 minus bills of 30,000 leaves
   * -20,000.
   */
  lowBalanceCents: number;
  currentBalanceCents: number;
  neededForBillsCents: number;
  onPress: () => void;
}

const Figure = ({ label, amount }: { label: string; amount: number }) => (
  <Box flex={1} height={63} p={1.5} color="qz-color-fill-subtle" style={{ borderRadius: 12 }}>
    <Text.CaptionRegular color="qz-color-text-subtle">{label}</Text.CaptionRegular>
    <Text.LabelSmall weight="regular">{formatWholeAmount(amount)}</Text.LabelSmall>
  </Box>
);

/**
 * The rest object `cents` collects the three amounts. A prop added later ends up in it too, unless
 * it is named here.
 */
export function CashManagementCardBody({ cashManagementState, onPress, ...cents }: Props) {
  // The logos show an institution once, but the text counts accounts: three accounts at two
  // institutions give two logos and “3 accounts”. A single account gets no text.
  const { cashManagementAccounts: accounts, uniqueInstitutions } = useCashManagementAccounts();
  // Both risk states share the warning color. Which of the two applies can be read only in the
  // footer.
  const isSafe = cashManagementState === 'safe';
  // The logos overlap. row-reverse puts the first institution at the right edge, the negative
  // right margin pulls each later one under its neighbor, and the falling zIndex keeps the earlier
  // ones on top: 3, 2, 1 for three institutions.
  return (
    <Pressable
      height={CARD_CONTENT_HEIGHT}
      accessibilityRole="button"
      accessibilityLabel="Cash Management Card"
      onPress={onPress}
    >
      <Row height={CARD_HEADER_HEIGHT} pt={3} ph={3} justifyContent="space-between">
        <Box>
          <Text.CaptionRegular color="qz-color-text-subtle">Safe to spend</Text.CaptionRegular>
          <Text.HeadingLarge
            color={isSafe ? 'qz-color-text-default' : 'qz-color-text-semantic-metricWarning'}
          >
            {`~${formatWholeAmount(cents.lowBalanceCents)}`}
          </Text.HeadingLarge>
        </Box>
        <Box alignItems="flex-end" gap={0.5}>
          <Box flexDirection="row-reverse">
            {uniqueInstitutions.map((institution, index) => (
              <Box
                key={institution.id}
                mr={index > 0 ? -1 : 0}
                zIndex={uniqueInstitutions.length - index}
              >
                <InstitutionLogo institution={institution} />
              </Box>
            ))}
          </Box>
          {accounts.length > 1 && (
            <Text.CaptionRegular color="qz-color-text-subtle">
              {`${accounts.length} accounts`}
            </Text.CaptionRegular>
          )}
        </Box>
      </Row>
      <Row pv={1.5} ph={3} gap={1}>
        <Figure label="Current cash" amount={cents.currentBalanceCents} />
        <Figure label="Needed for bills" amount={cents.neededForBillsCents} />
      </Row>
    </Pressable>
  );
}
