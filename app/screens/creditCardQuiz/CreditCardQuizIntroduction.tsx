/*
 * Opens the credit card quiz with a large picture, a short pitch, a start button and a link to a
 * privacy disclosure. The picture's background color is also given to the navigation header, so
 * the two look like one surface. Starting the quiz calls onContinue without an answer, as this
 * step asks nothing.
 */
import {
  Box,
  Button,
  Link,
  SafeAreaBox,
  ScreenTitle,
  ScrollBox,
  useMediaQueries,
  useTheme,
} from '~/component-library';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import { CardPicture, usePictureBackground } from './pictures/CardPicture';
import type { QuizStepProps } from './QuizStepProps';
import { showDisclosure } from './showDisclosure';
import { useCloseButton } from './useCloseButton';

/**
 * Makes the scroll content at least as tall as its container. Without it the picture's flexGrow
 * would have no spare height to fill.
 */
const STRETCHED = { flexGrow: 1 };

const showSecurityDisclosure = () =>
  showDisclosure('Security of Personal Information Disclosure', [
    'The personal information, data and answers collected during this quiz are not shared with our affiliates.',
    'Any results or offers shown after the quiz come from a predetermined list of options, hosted by Velmor Money and supplied by our affiliates.',
  ]);

export function CreditCardQuizIntroduction({ onContinue, setNavigationOptions }: QuizStepProps) {
  const { isSmallScreen } = useMediaQueries();
  // The picture background may be a theme color name or a hex value. The header needs a plain
  // color, so it is resolved through the theme first.
  const paper = useTheme().color(usePictureBackground());
  useCloseButton(setNavigationOptions);
  // Gives the header the background color of the picture below it.
  useEffectOnce(() => setNavigationOptions({ headerStyle: { backgroundColor: paper } }));

  // The picture keeps a minimum height of 200 and the content scrolls when the window is too
  // short. The button wraps onContinue in a function so that the press event is not handed on as
  // an answer.
  return (
    <SafeAreaBox
      edges={['bottom']}
      flex={1}
      zIndex={100}
      backgroundColor="qz-color-surface-default"
    >
      <ScrollBox contentContainerStyle={STRETCHED}>
        <CardPicture
          name="credit_card_graphic"
          flexGrow={1}
          minHeight={200}
          borderRadius={{ bottomLeft: 24, bottomRight: 24 }}
        />
        <Box p={2} pt={3} mb={isSmallScreen ? -2.5 : 0}>
          <ScreenTitle
            align="left"
            variant="primary"
            title="Let's match you with your next credit card"
            description="Answer a few short questions to help us find credit cards that suit your financial needs"
          />
          <Button label="Get started" mt={6} onPress={() => onContinue()} />
          <Link
            label="We do not sell your data"
            alignSelf="center"
            mt={3}
            mb={6}
            onPress={showSecurityDisclosure}
          />
        </Box>
      </ScrollBox>
    </SafeAreaBox>
  );
}
