/*
 * Draws the logo, the line of text about type and schedule, and the title of a single charge. The
 * input is a masked fragment, so a caller can pass any object that includes it, whether partly
 * cached or fully loaded, and the fields are unmasked here before use.
 */
import type { ReactElement } from 'react';
import { ServiceLogo } from '~/component-library';
import { LogoHeading } from '~/components/recurring/history/LogoHeading';
import { TitleHeading } from '~/components/recurring/history/TitleHeading';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import { getLogoHeadingText } from './getLogoHeadingText';
import { SubscriptionHeader_SubscriptionFragmentDoc } from './SubscriptionScreen.generated';

interface Props {
  subscription: FragmentType<typeof SubscriptionHeader_SubscriptionFragmentDoc>;
  /**
   * Receives the finished logo and returns the element shown in its place. The default returns the
   * logo unchanged.
   */
  withBadge?: (logo: ReactElement) => ReactElement;
}

export function SubscriptionHeader({ withBadge = (logo) => logo, ...props }: Props) {
  const subscription = getFragment(SubscriptionHeader_SubscriptionFragmentDoc, props.subscription);
  // An inactive charge changes the logo through `isInactive`, and the heading text through
  // `getLogoHeadingText`.
  const { isIncome, active } = subscription;
  return (
    <>
      <LogoHeading
        rounded
        text={getLogoHeadingText(subscription)}
        logo={withBadge(
          <ServiceLogo
            subscription={subscription}
            size={64}
            isPayroll={isIncome}
            isInactive={!active}
          />,
        )}
      />
      <TitleHeading title={getSubscriptionName(subscription)} subscription={subscription} />
    </>
  );
}
