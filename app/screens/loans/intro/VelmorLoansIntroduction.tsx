/*
 * Chooses between two loan introductions and hands the callbacks to the chosen one. The variant
 * defined here puts a few promises, the disclosure and the actions into a single scroll box,
 * whereas the other has the last two in a footer.
 */
import { Box, Card, ContentRow, SafeAreaBox, ScrollBox, Text } from '~/component-library';
import { VelmorLoansLogo } from '../VelmorLoansLogo';
import { IntroActions, type IntroCallbacks } from './IntroActions';
import { LenderDisclosure } from './LenderDisclosure';
import { ScrollableVelmorLoansIntro } from './ScrollableVelmorLoansIntro';
import { useRoomForHeader } from './useRoomForHeader';

const PROMISES = [
  { icon: 'moneyCut', text: 'Easily consolidate your debt with one monthly payment' },
  { icon: 'score', text: 'Compare rates, amounts, and terms to find your best match' },
  { icon: 'savings', text: 'See options immediately with no credit impact' },
] as const;

/**
 * Makes the content at least as tall as the scroll box. The inner box with `flexGrow` then takes
 * the spare height and pushes the disclosure and the actions to the bottom; content that is taller
 * simply scrolls.
 */
const STRETCHED = { flexGrow: 1 };

const OnePageIntro = (callbacks: IntroCallbacks) => (
  <SafeAreaBox edges={['bottom']} flex={1} backgroundColor="qz-color-surface-default">
    <ScrollBox contentContainerStyle={STRETCHED}>
      <Box flexGrow={1} pt={useRoomForHeader()} ph={3} pb={2} gap={3}>
        <Box alignItems="center">
          <VelmorLoansLogo />
        </Box>
        <Text.HeadingRegular align="center" accessibilityRole="header">
          {'See available offers\nfrom Velmor Loans'}
        </Text.HeadingRegular>
        <Card variant="emphasized">
          {PROMISES.map(({ icon, text }, index) => (
            <ContentRow
              key={icon}
              icon={icon}
              label={{ text, numberOfLines: 3 }}
              border={index < PROMISES.length - 1}
            />
          ))}
        </Card>
      </Box>
      <LenderDisclosure />
      <IntroActions {...callbacks} pb={3} />
    </ScrollBox>
  </SafeAreaBox>
);

/**
 * `useNewIntro` is a plain boolean, not a hook. It is taken out of the rest because `IntroActions`
 * would otherwise spread it into its box.
 */
export function VelmorLoansIntroduction({
  useNewIntro: isScrollable,
  ...callbacks
}: IntroCallbacks & { useNewIntro: boolean }) {
  const Intro = isScrollable ? ScrollableVelmorLoansIntro : OnePageIntro;
  return <Intro {...callbacks} />;
}
