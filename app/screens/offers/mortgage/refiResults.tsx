/*
 * Shows the two possible outcomes of the rate check. Both screens offer a way out through `onExit`
 * and a way on through `launchRefi`, but with opposite weight: a qualified user gets the way on as
 * the main button, an unqualified one as a link below it. Only going on is tracked here, not
 * leaving.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Button, Link, ScreenTitle } from '~/component-library';
import { PartnerStep } from '~/components/offers/PartnerStep';

interface Props {
  onExit: () => void;
  launchRefi: () => void;
}

/**
 * `as const` keeps the size as the literal `large` instead of widening it to a string.
 */
const LARGE = { size: 'large', hasContainer: true } as const;

export function RefiQualified({ onExit, launchRefi }: Props) {
  // Tracks before launching, so the event is already reported when the user is led away.
  const handOver = () => {
    trackEvent('Mortgage Refinance Lead Continued to Doorstep Flow', { qualified: true });
    launchRefi();
  };
  return (
    <PartnerStep
      footer={
        <>
          <Button label="Get Your Rates" iconRight="exit" width="full-width" onPress={handOver} />
          <Link label="Maybe Later" alignSelf="center" onPress={onExit} />
        </>
      }
    >
      <ScreenTitle
        align="center"
        pictogram={{
          ...LARGE,
          name: 'homeEquity',
          accessibilityLabel: 'An illustration of a hand holding a home.',
        }}
        title="It may be a good time to refinance!"
        description="We need a bit more information before determining your available rates. Continue to Velmor Mortgage to see what we can do for you."
      />
    </PartnerStep>
  );
}

export function RefiUnqualified({ onExit, launchRefi }: Props) {
  // An unqualified user may still go on. The `qualified` flag tells the two groups apart.
  const handOver = () => {
    trackEvent('Mortgage Refinance Leave Continued to Doorstep Flow', { qualified: false });
    launchRefi();
  };
  return (
    <PartnerStep
      footer={
        <>
          <Button label="Got It" width="full-width" onPress={onExit} />
          <Link
            label="Explore Refinance Opportunities"
            iconRight="exit"
            alignSelf="center"
            onPress={handOver}
          />
        </>
      }
    >
      <ScreenTitle
        align="center"
        pictogram={{
          ...LARGE,
          name: 'refi',
          accessibilityLabel: 'An illustration of a home, with a percentage icon above it.',
        }}
        title="Now may not be the right time to refinance"
        description="Your current rate is likely better than available market rates. However, we’ll let you know if rates drop."
      />
    </PartnerStep>
  );
}
