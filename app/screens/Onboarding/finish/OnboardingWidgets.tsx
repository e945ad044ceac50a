/*
 * Presents the home screen widgets in a carousel during onboarding and lets the user add one or
 * move on. The pages come from one constant list, which supplies both the caption and the drawing
 * on the phone. Both ways forward end in the same onComplete: the link calls it directly, while
 * the button opens an instruction sheet that receives it as the handler of its primary button.
 */
import { G, Path, Rect } from 'react-native-svg';
import {
  Box,
  Chip,
  Link,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
  useMediaQueries,
} from '~/component-library';
import { PagedCarousel } from '~/components/carousel/PagedCarousel';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { ACCENT, PANEL, Sheet, WHITE } from '~/components/pictures/ink';
import { openWidgetInstructionSheet } from '~/navigation/helpers/widgets/widgetInstructions';

/**
 * The text serves as caption, page label and React key, so it must be unique. The lines are path
 * data in the coordinates of the phone's 180 by 240 view box, and have to stay within the white
 * panel, which spans 22 to 158 across and 36 to 122 down.
 */
const WIDGETS = [
  {
    text: 'See your upcoming bills',
    lines: 'M36 56H144M36 76H52M66 76H82M96 76H112M126 76H144M36 96H52M66 96H82M96 96H112',
  },
  {
    text: 'Stay on top of recent transactions',
    lines: 'M36 56H96M124 56H144M36 78H84M124 78H144M36 100H104M124 100H144',
  },
  { text: 'See what’s safe to spend', lines: 'M50 106A40 40 0 0 1 130 106M90 106L112 80' },
];

/**
 * The outline is left open at the bottom, so the phone seems to continue below the picture. The
 * squares start 37 apart and are 25 wide: the last one runs from 133 to 158 and ends flush with
 * the panel above, which is 22 + 136.
 */
const Phone = ({ lines }: { lines: string }) => (
  <Sheet width={190} height={250} viewBox="0 0 180 240">
    <Path d="M6 240V30A26 26 0 0 1 32 4H148A26 26 0 0 1 174 30V240" fill={PANEL} />
    <Rect x={22} y={36} width={136} height={86} rx={14} fill={WHITE} />
    <Path d={lines} />
    {[140, 184].map((y) => (
      <G key={y}>
        {[22, 59, 96, 133].map((x) => (
          <Rect key={x} x={x} y={y} width={25} height={25} rx={6} fill={ACCENT} />
        ))}
      </G>
    ))}
  </Sheet>
);

/**
 * The screen size decides the description, so this is a hook and must be called at the top level
 * of a component.
 */
const useWidgetScreenTitle = () => ({
  title: 'Stay on top of your finances with widgets',
  description: useMediaQueries().isSmallScreen
    ? ''
    : 'Add our widgets to your homescreen to stay informed while you’re on the go.',
});

type Action = { label: string; onPress: () => void };

/**
 * Button and link take the same shape, a label and a press handler, and are spread as props onto
 * their components.
 */
const WidgetOnboardingFooter = ({ button, link }: { button: Action; link: Action }) => (
  <OnboardingFooterButton {...button} link={<Link mt={2} alignSelf="center" {...link} />} />
);

/**
 * Each page is as wide as the screen. The height is fixed and has to hold the chip, the gap and
 * the 250 high phone, so a taller drawing needs a larger value here.
 */
const WidgetCarousel = ({ carouselData }: { carouselData: typeof WIDGETS }) => (
  <PagedCarousel
    data={carouselData}
    width={useMediaQueries().screenWidth}
    height={315}
    loop={false}
    accessibilityLabel="Widgets"
    keyExtractor={({ text }) => text}
    getPageLabel={({ text }) => text}
    renderItem={({ item }) => (
      <Box gap={1.5} alignItems="center">
        <Chip alignSelf="center" label={item.text} />
        <Phone lines={item.lines} />
      </Box>
    )}
  />
);

export function OnboardingWidgets({ onComplete }: { onComplete: () => void }) {
  const title = useWidgetScreenTitle();
  // Opening the sheet doesn't complete the step by itself; completion is left to the sheet's
  // primary button.
  const openInstructionsSheet = () =>
    void openWidgetInstructionSheet({ handlePrimaryButtonPress: onComplete });
  return (
    <ScrollBoxWithFooter_Deprecated
      footer={
        <WidgetOnboardingFooter
          button={{ label: 'Add a widget', onPress: openInstructionsSheet }}
          link={{ label: "I'll do this later", onPress: onComplete }}
        />
      }
    >
      <ScreenTitle mh={3} mb={3} align="center" {...title} />
      <WidgetCarousel carouselData={WIDGETS} />
    </ScrollBoxWithFooter_Deprecated>
  );
}
