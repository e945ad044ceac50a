/*
 * Draws the bottom strip of the cash management card, where the state alone decides the icon, its
 * colors and the sentence. What a press does is left to the parent.
 */
import { Icon, IconContained, Pressable, Text } from '~/component-library';
import { SwipeyCardsFooter } from '~/components/dashboard/chartCard/SwipeyCardsFooter';
import type { CashManagementState } from './cashManagementData';

/**
 * The Record type demands a sentence for each state, so a new member of CashManagementState does
 * not compile until it has one here.
 */
const SENTENCES: Record<CashManagementState, string> = {
  overdraft_risk: 'Your account may overdraft in 2 weeks.',
  low_balance_risk: 'Your cash buffer is low in the next 30 days.',
  safe: 'All bills are covered for the next 30 days.',
};

const SAFE = {
  name: 'checkCircle',
  color: 'qz-color-icon-semantic-success-bold',
  containerColor: 'qz-color-fill-semantic-success-subtle',
} as const;

/**
 * Used for both risk states, because the footer compares only with 'safe'. A newly added state
 * would get this look too.
 */
const AT_RISK = {
  name: 'warning',
  color: 'qz-color-icon-semantic-metricWarning-bold',
  containerColor: 'qz-color-fill-semantic-metricWarning-subtle',
} as const;

interface Props {
  cashManagementState: CashManagementState;
  onPress: () => void;
}

export const CashManagementCardFooter = ({ cashManagementState, onPress }: Props) => (
  <SwipeyCardsFooter>
    <Pressable
      flex={1}
      flexDirection="row"
      alignItems="center"
      ph={2}
      accessibilityRole="button"
      accessibilityLabel="Cash Management Card Footer"
      onPress={onPress}
    >
      <IconContained {...(cashManagementState === 'safe' ? SAFE : AT_RISK)} />
      <Text.LabelSmall weight="regular" numberOfLines={2} flex={1} ml={2} mr={1.5}>
        {SENTENCES[cashManagementState]}
      </Text.LabelSmall>
      <Icon name="chevronRight" />
    </Pressable>
  </SwipeyCardsFooter>
);
