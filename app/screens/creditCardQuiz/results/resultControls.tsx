/*
 * Supplies the controls that both result screens share: a button that reports the press and opens
 * the card's link, and a link that shows the partner disclosure in an alert.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Button, Link, type ButtonProps } from '~/component-library';
import type { CardResult, CreditRange } from '~/models/offers/creditCardQuiz';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { showDisclosure } from '../showDisclosure';

interface Props extends Pick<ButtonProps, 'variant' | 'mt'> {
  cardResult: CardResult;
  creditRange: CreditRange;
}

/**
 * `look` holds just the variant and the top margin. The label and the handler come after the
 * spread, so callers can't replace them.
 */
export function BrowseCardsButton({ cardResult, creditRange, ...look }: Props) {
  const browse = () => {
    // Joins the benefit type and the range: a type `a` with the range `not_sure` is reported as
    // `a_not_sure`.
    trackEvent('Credit Card Quiz Result Clicked', {
      result: `${cardResult.selectedBenefitType}_${creditRange}`,
    });
    // Comes after the tracking call, so the press is reported before the link opens.
    void openExternalLink(cardResult.link);
  };
  return (
    <Button
      {...look}
      label="Browse cards at Bank Rate"
      accessibilityHint={cardResult.title}
      iconRight="exit"
      onPress={browse}
    />
  );
}

const showPartnerDisclosure = () =>
  showDisclosure('Disclosure from Bankrate', [
    'This site is part of an affiliate sales network and is compensated for sending traffic to partner sites, such as Bankrate’s website.',
    'This compensation may affect how and where links appear. Not every financial company or available offer is included.',
  ]);

export const DisclosuresLink = () => (
  <Link label="Disclosures" alignSelf="center" mt={3} mb={4} onPress={showPartnerDisclosure} />
);
