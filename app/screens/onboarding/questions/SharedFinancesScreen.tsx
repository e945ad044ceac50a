/*
 * Asks with whom the user shares their finances and reports the choice as an analytics event. The
 * screen component holds the ticks and the layout component draws one checkbox card per option.
 * Here the answers go to tracking alone, with no mutation, and the parent decides on each Continue
 * tap whether the report runs.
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

const SharedFinancesOptions = [
  { id: 'sharesWithNoOne', label: "I don't share my finances" },
  { id: 'sharesWithPartner', label: 'My partner' },
  { id: 'sharesWithFamily', label: 'Family members' },
  { id: 'sharesWithRoommates', label: 'Roommates' },
  { id: 'sharesWithFinancialAdvisor', label: 'Financial advisor' },
  { id: 'sharesWithFriends', label: 'Friends' },
  { id: 'sharesWithOther', label: 'Other' },
];

interface UIProps {
  /**
   * Derived from the array itself, so a field added to the options reaches the layout without a
   * second type to update.
   */
  options: typeof SharedFinancesOptions;
  selectedOptions: ReadonlySet<string>;
  handleOptionsSelect: (id: string) => void;
  handleComplete: () => void;
}

function SharedFinancesOptionsUI({
  options,
  selectedOptions,
  handleOptionsSelect,
  handleComplete,
}: UIProps) {
  // Continue stays disabled until at least one card is ticked. Sharing with nobody is therefore an
  // explicit answer with its own card, and an empty selection can't be submitted.
  return (
    <ScrollBoxWithFooter_Deprecated
      footer={
        <OnboardingFooterButton
          label="Continue"
          isDisabled={selectedOptions.size === 0}
          onPress={handleComplete}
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
        {options.map(({ id, label }) => (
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
              selected: selectedOptions.has(id),
              // Ignores whatever the card passes and sends the id instead. The card's state comes
              // back through `selected`, so the set of ticks remains the single source of truth.
              onChange: () => handleOptionsSelect(id),
              accessibilityLabel: label,
            }}
          />
        ))}
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}

interface Props {
  /**
   * Called for each tap on the button. Must run `report` and open the next step only for the first
   * tap.
   */
  onContinue: (report: () => void) => void;
}

export function SharedFinancesScreen({ onContinue }: Props) {
  const { ticked, answers, toggle } = useTicks(SharedFinancesOptions);
  // Rebuilt on each render, so it closes over the answers that belong to the ticks currently on
  // screen.
  const report = () => trackEvent('Onboarding Account Sharing Vapor Test - Selected', answers);
  return (
    <SharedFinancesOptionsUI
      options={SharedFinancesOptions}
      selectedOptions={ticked}
      handleOptionsSelect={toggle}
      handleComplete={() => onContinue(report)}
    />
  );
}
