/*
 * Asks with whom the user shares their finances and lets them tick several answers. The ticks live
 * in useTicks, which is fed the option list and gives back the ticked ids, the answers for
 * analytics and a toggle. Pressing Continue sends nothing by itself: the screen hands a reporting
 * function to its parent, which decides when the event goes out.
 */
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  CardSelectable,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
  Text,
} from '~/component-library';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { useTicks } from './useTicks';

/**
 * The ids serve as React keys and as the values that are ticked, so they must be unique. The
 * labels are shown and also read out by screen readers.
 */
const SharedFinancesOptions = [
  { id: 'sharesWithNoOne', label: "I don't share my finances" },
  { id: 'sharesWithPartner', label: 'My partner' },
  { id: 'sharesWithFamily', label: 'Family members' },
  { id: 'sharesWithRoommates', label: 'Roommates' },
  { id: 'sharesWithFinancialAdvisor', label: 'Financial advisor' },
  { id: 'sharesWithFriends', label: 'Friends' },
  { id: 'sharesWithOther', label: 'Other' },
];

interface Props {
  /** Runs `report` for the press that ends the step. */
  onContinue: (report: () => void) => void;
}

export function SharedFinancesScreen({ onContinue }: Props) {
  const { ticked, answers, toggle } = useTicks(SharedFinancesOptions);
  // Rebuilt on each render, so it closes over the answers as they stood when Continue was pressed.
  const report = () => trackEvent('Onboarding Account Sharing Vapor Test - Selected', answers);
  return (
    <ScrollBoxWithFooter_Deprecated
      footer={
        <OnboardingFooterButton
          label="Continue"
          isDisabled={ticked.size === 0}
          onPress={() => onContinue(report)}
        />
      }
    >
      <Box ph={3} pb={2} gap={1.5}>
        <ScreenTitle
          mb={1.5}
          align="left"
          title="Do you share your finances with anyone?"
          description="Select all options that apply."
        />
        {SharedFinancesOptions.map(({ id, label }) => (
          <CardSelectable
            key={id}
            variant="secondary"
            control="checkbox"
            cardContent="textAndSlot"
            text={
              <Text.ParagraphLarge p={2} weight="medium">
                {label}
              </Text.ParagraphLarge>
            }
            formProps={{
              selected: ticked.has(id),
              onChange: () => toggle(id),
              accessibilityLabel: label,
            }}
          />
        ))}
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}
