/*
 * Shows a full-page offer whose title, subtitle and three lines depend on an experiment cohort.
 * Continue runs the caller's function through `useBusy`, which also supplies the state for the
 * button's spinner, while the close button has a callback of its own. The transparent header is
 * positioned over the scrolling content's picture instead of taking up space above it.
 */
import { useWindowDimensions } from 'react-native';
import { Box, CloseButton_Deprecated, ContentRow, ScreenTitle } from '~/component-library';
import { ContentContainer } from '~/components/goals/layout/ContentContainer';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { StepFooter } from '~/components/goals/layout/StepFooter';
import { getValuePropsTextForHYSAVaporTestExperiment } from '~/components/savingsAccount/hysaVaporTestExperiment';
import { HYSAVaporPigPictogram } from '~/components/pictures/savingsPictograms';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { useBusy } from '~/utilities/react/useBusy';

interface Props {
  /**
   * Selects the texts. If none are found for it, the page still renders, with an empty title and
   * empty lines.
   */
  cohort: string;
  /**
   * If the function returns a promise, the "Continue" button shows a spinner until the promise has
   * settled.
   */
  onContinue: () => unknown;
  onCloseButtonPress: () => void;
}

/**
 * Pairs an icon with the key of its text, in display order. `as const` keeps the keys literal, so
 * that they can index the texts.
 */
const LINES = [
  ['moneyStack', 'line_1'],
  ['schedule', 'line_2'],
  ['protect', 'line_3'],
] as const;

export function HYSAVaporTest({ cohort, onContinue, onCloseButtonPress }: Props) {
  // The picture spans the window, and its height is 333 / 376 of the width: a window 376 wide
  // gives 333, one 752 wide gives 666.
  const { width } = useWindowDimensions();
  const [isBusy, runAlone] = useBusy();
  const text = getValuePropsTextForHYSAVaporTestExperiment(cohort);
  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <ContentContainer
        footer={
          <StepFooter hasBorder>
            <FooterButton
              label="Continue"
              isLoading={isBusy}
              onPress={() => void runAlone(onContinue)}
            />
          </StepFooter>
        }
      >
        <Box backgroundColor="qz-color-fill-semantic-info-subtle">
          <HYSAVaporPigPictogram width={width} height={(width * 333) / 376} />
        </Box>
        <ScreenTitle p={3} pb={1} title={text?.title ?? ''} description={text?.subtitle} />
        {LINES.map(([icon, line]) => (
          <ContentRow
            key={line}
            icon={icon}
            label={{ text: text?.[line] ?? '', color: 'qz-color-text-subtle', numberOfLines: 5 }}
          />
        ))}
      </ContentContainer>
      <Box position="absolute" top={0} left={0} right={0}>
        <HomeScreenPseudoHeader
          headerColor="transparent"
          headerRight={
            <CloseButton_Deprecated color="qz-color-icon-alwaysDark" onPress={onCloseButtonPress} />
          }
        />
      </Box>
    </Box>
  );
}
