/*
 * Decides what follows an application that returned a result. With an offer it renders nothing and
 * hands the user over to the web; otherwise it shows the screen without offers.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { VelmorLoansOffers_VelmorLoansOfferFragmentDoc as OfferDocument } from '~/mutations/loans/VelmorLoansOffers_VelmorLoansOffer.generated';
import { openOrOffer } from '~/navigation/helpers/openOrOffer';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import { VelmorLoansNoOffers } from './VelmorLoansNoOffers';

export type LoanOffers = readonly FragmentType<typeof OfferDocument>[];

/**
 * The modal must finish closing before the event is tracked and the address is opened. If closing
 * fails, neither of these happens.
 */
async function handOver(offerUrl: string, closeModal: () => Promise<void>): Promise<void> {
  await closeModal();
  trackEvent('Velmor Loans Finalize on Web');
  await openOrOffer(offerUrl, {
    title: 'Your offer is ready',
    message: 'See it and finish your application on the Velmor Loans website.',
    label: 'View my offer',
  });
}

/** Closes the loan application and opens the first offer on the lender's website. */
export function VelmorLoansOffers({ offers }: { offers: LoanOffers | null | undefined }) {
  const closeModal = useCloseModal();
  // `null`, `undefined` and an empty list all give `undefined` here, so the effect and the
  // rendering below agree on whether there is an offer.
  const first = offers?.[0];
  useEffectOnce(
    () => void (first && handOver(getFragment(OfferDocument, first).offerUrl, closeModal)),
  );
  return first ? null : <VelmorLoansNoOffers />;
}
