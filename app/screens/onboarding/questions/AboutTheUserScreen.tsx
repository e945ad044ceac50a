/*
 * Asks the user to tick the statements that fit them and stores the answers once they continue.
 * The screen component holds the ticks and passes them, with the toggle, to a stateless layout
 * component. Ticking sends nothing by itself: each Continue tap hands the save step to the parent,
 * which decides whether it runs. Continuing with nothing ticked is possible, since the button has
 * no disabled state here.
 */
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
  useMediaQueries,
} from '~/component-library';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import {
  OnboardingMultiOptionSelector,
  type SelectorOption,
} from '~/components/onboarding/OnboardingMultiOptionSelector';
import { updateUserAttributes } from '~/mutations/user/updateUserAttributes';
import { useUserSegmentStore } from '~/state/stores/userSegment/useUserSegmentStore';
import { useOnboardingData } from '../attributionData';
import { useTicks } from './useTicks';

/**
 * `as const` keeps each id and icon as a literal type, where a plain array would widen them to
 * string. The map adds the same hint to each card, and its spread preserves those literals. The
 * `\n` in a label fixes where the text breaks.
 */
const AboutTheUserOptions = (
  [
    { id: 'isRenter', label: 'I currently\nrent', icon: 'apartment' },
    { id: 'isHomeOwner', label: 'I own\na home', icon: 'house' },
    { id: 'isMarried', label: 'I am\nmarried', icon: 'favorite' },
    { id: 'hasKids', label: 'I have\nkids', icon: 'pacifier' },
    { id: 'isCarOwner', label: 'I have\na car', icon: 'car' },
    { id: 'hasStudentLoans', label: 'I pay\nstudent loans', icon: 'studentLoan' },
    { id: 'hasDebt', label: 'I have\ncredit card debt', icon: 'creditCardLoan' },
  ] as const
).map((option) => ({
  ...option,
  accessibilityHint: 'Multiple Selections allowed. Tap to select or unselect',
}));

interface UIProps {
  options: readonly SelectorOption[];
  selectedOptions: ReadonlySet<string>;
  handleOptionSelection: (attribute: string) => void;
  handleComplete: () => void;
  headingAndSubtitle: { heading: string; subtitle: string };
}

const AboutTheUserUI = ({ headingAndSubtitle: { heading, subtitle }, ...props }: UIProps) => (
  <ScrollBoxWithFooter_Deprecated
    footer={<OnboardingFooterButton label="Continue" onPress={props.handleComplete} />}
  >
    <Box ph={3}>
      <ScreenTitle align="left" title={heading} description={subtitle} />
      <OnboardingMultiOptionSelector
        options={props.options}
        selectedOptions={props.selectedOptions}
        onSelect={props.handleOptionSelection}
      />
    </Box>
  </ScrollBoxWithFooter_Deprecated>
);

interface Props {
  /**
   * Called for each tap on the button. Must run `save` and open the next step only for the first
   * tap.
   */
  onContinue: (save: () => void) => void;
}

export function AboutTheUserScreen({ onContinue }: Props) {
  const { isSmallScreen } = useMediaQueries();
  const { ticked, answers, toggle } = useTicks(AboutTheUserOptions);
  useOnboardingData();

  function save() {
    // Reads the store at the moment of saving instead of subscribing to it, so this read causes no
    // re-render. The ticks are spread last below, so they would win if a key ever appeared in
    // both.
    const { satisfiedWithSavings, savingsObstacle } = useUserSegmentStore.getState();
    const attributes = { satisfiedWithSavings, savingsObstacle, ...answers };
    // Ignores a failure, because the answers only customize later screens.
    updateUserAttributes({ ...attributes, source: 'onboarding' }).catch(() => undefined);
    // Goes out without waiting for the update above, so a failed request doesn't hold it back.
    // With two ticks `hasPropertiesSelected` is true, with none it is false.
    trackEvent('About The User Opt-In', { ...attributes, hasPropertiesSelected: ticked.size > 0 });
  }

  return (
    <AboutTheUserUI
      options={AboutTheUserOptions}
      selectedOptions={ticked}
      handleOptionSelection={toggle}
      handleComplete={() => onContinue(save)}
      headingAndSubtitle={{
        heading: 'Tell us about yourself',
        subtitle: isSmallScreen
          ? 'Select all options that apply.'
          : 'Select all of the options that apply to you from the cards below.',
      }}
    />
  );
}
