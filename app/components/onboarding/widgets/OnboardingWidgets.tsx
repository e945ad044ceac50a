/*
 * Presents the onboarding step that advertises the home screen widgets, with a carousel above two
 * choices. Small hooks prepare the texts, the carousel data and the footer's handlers, and the
 * component only connects them. Both choices can end in the same `onComplete`: the link calls it
 * directly, while the button opens the instruction sheet first.
 */
import {
  Link,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
  useMediaQueries,
} from '~/component-library';
import { openWidgetInstructionSheet } from '~/navigation/helpers/widgets/widgetInstructions';
import { OnboardingFooterButton } from '../OnboardingFooterButton';
import { useWidgetCarouselData, WidgetCarousel } from './WidgetCarousel';

const useWidgetScreenTitle = () => ({
  title: 'Stay on top of your finances with widgets',
  description: useMediaQueries().isSmallScreen
    ? ''
    : 'Add our widgets to your homescreen to stay informed while you’re on the go.',
});

/**
 * Opening the sheet does not complete the step. `onComplete` is handed over as the handler of the
 * sheet's primary button, so closing the sheet in another way does not call it from here.
 */
const useOpenInstructionsSheet = ({ onComplete }: { onComplete: () => void }) => ({
  openInstructionsSheet: () =>
    void openWidgetInstructionSheet({ handlePrimaryButtonPress: onComplete }),
});

const useWidgetOnboardingFooterProps = (handlers: {
  handleContinueCTA: () => void;
  handleInstructionsCta: () => void;
}) => ({
  button: { label: 'Add a widget', onPress: handlers.handleInstructionsCta },
  link: { label: "I'll do this later", onPress: handlers.handleContinueCTA },
});

/**
 * Derived from the hook, so that the footer's props cannot drift from what the hook returns.
 */
type FooterProps = ReturnType<typeof useWidgetOnboardingFooterProps>;

const WidgetOnboardingFooter = ({ button, link }: FooterProps) => (
  <OnboardingFooterButton {...button} link={<Link mt={2} alignSelf="center" {...link} />} />
);

export function OnboardingWidgets({ onComplete }: { onComplete: () => void }) {
  const title = useWidgetScreenTitle();
  const { carouselData } = useWidgetCarouselData();
  const { openInstructionsSheet } = useOpenInstructionsSheet({ onComplete });
  const footer = useWidgetOnboardingFooterProps({
    handleContinueCTA: onComplete,
    handleInstructionsCta: openInstructionsSheet,
  });
  return (
    <ScrollBoxWithFooter_Deprecated footer={<WidgetOnboardingFooter {...footer} />}>
      <ScreenTitle mh={3} mb={3} align="center" {...title} />
      <WidgetCarousel carouselData={carouselData} />
    </ScrollBoxWithFooter_Deprecated>
  );
}
