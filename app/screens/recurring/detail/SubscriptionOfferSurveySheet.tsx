/*
 * Lists the survey answers as rows and reports the result when the sheet unmounts. Choosing a row
 * just stores its key and asks the parent to close. The tracking event and the dismissal are then
 * sent from the effect's cleanup, so both ways of closing share one path.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { ContentRow } from '~/component-library';
import { INLINE_PLACEMENT } from '~/components/recurring/offers/getEligibleOffers';
import { handleMutationError } from '~/graphql/handleMutationError';
import { dismissOffer } from '~/mutations/recurring/dismissOffer';

interface Props {
  serviceOfferId: string;
  /** The subscription's numeric `_id`, not its `id`. */
  subscriptionId: number;
  serviceName: string;
  offerName: string;
  onRequestClose: () => void;
}

const ANSWERS = Object.entries({
  already_lowered_bill: 'I already lowered my bill',
  not_interested: 'I am not interested right now',
  not_applicable: "This doesn't apply to my bill",
  happy_with_rate: 'I am happy with my current rate',
  other: 'Other',
});

/**
 * Asks why the user dismisses an offer. If the user closes the sheet without an answer, the offer
 * is dismissed, too.
 */
export function SubscriptionOfferSurveySheet({
  serviceOfferId,
  subscriptionId,
  serviceName,
  offerName,
  onRequestClose,
}: Props) {
  // A ref, because the cleanup must read the answer right after it is set, without waiting for a
  // render.
  const answer = useRef<string>(null);
  // An effect event sees the latest props, although the effect below has no dependencies.
  const finish = useEffectEvent(() => {
    trackEvent('Inline Alert Dismiss Survey Completed', {
      serviceName,
      offerName,
      answer: answer.current ?? 'none',
    });
    dismissOffer({ serviceOfferId, placement: INLINE_PLACEMENT, subscriptionId }).catch(
      handleMutationError,
    );
  });
  // The empty list keeps the cleanup from running on rerenders, which would dismiss the offer too
  // early.
  useEffect(() => () => finish(), []);

  const choose = (key: string): void => {
    // Ignores further taps while the sheet closes, so the first answer counts.
    if (answer.current) return;
    answer.current = key;
    onRequestClose();
  };
  return ANSWERS.map(([key, label], index) => (
    <ContentRow
      key={key}
      label={label}
      border={index < ANSWERS.length - 1}
      onPress={() => choose(key)}
    />
  ));
}
