/*
 * Lets eligible users turn the car insurance scanner on or off and review the quotes it finds.
 * Switching on opens the quotes modal and enables protection in one press, while switching off
 * needs a confirmation first. When quotes have loaded, the screen's data is fetched again so that
 * the card's text can catch up.
 */
import { Button } from '~/component-library';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { InsuranceScannerCard_ViewerFragmentDoc as ViewerDocument } from '../FendWell.generated';
import { insuranceTracking } from '../insuranceTracking';
import { CardBase } from './CardBase';
import { useToggleProtection } from './useToggleProtection';

interface Props {
  viewer: FragmentType<typeof ViewerDocument>;
  refetch: () => void;
}

const TITLE = 'Insurance Scanner';

const explain = () =>
  void openModal(Route.AppModal_FendWellEnable, {
    title: TITLE,
    howDescription:
      'Connect your car insurance bill and we compare deals across several insurance companies for your current coverage. Switching is quick, and always up to you.',
    costTitle: 'How much does it cost?',
    costDescription:
      'The Insurance Scanner is free. Switching is free too, and your old provider refunds the premiums you have already paid.',
    infoOnly: true,
    // The modal is informational here, so continuing has nothing to do.
    onContinue: () => {},
  });

export function InsuranceScannerCard({ viewer, refetch }: Props) {
  const { _id, protection, trellisQuotes } = getFragment(ViewerDocument, viewer);
  const { eligible, enabled } = protection.carInsurance;
  // Must come before the eligibility check, since a hook can't be skipped on some renders.
  const setEnabled = useToggleProtection('car_insurance');
  if (!eligible) return null;

  // Shared by the switch and the review button, so quotes loaded through either one trigger the
  // refetch.
  const openQuotes = () =>
    void openModal(Route.AppModal_Trellis, {
      returnHomeOnClose: false,
      onQuotesLoaded: refetch,
      queryParams: insuranceTracking(String(_id)),
    });
  // Protection is enabled without waiting for the modal, so it doesn't depend on the user
  // finishing there.
  const switchOn = () => {
    openQuotes();
    setEnabled(true);
  };
  const askToDisable = () =>
    void openModal(Route.AppModal_FendWellDisable, {
      name: 'Insurance Scanner Protection',
      reasonNotToDisable: "You'll miss out on better car insurance rates.",
      onDisable: () => setEnabled(false),
    });

  // Used once the scanner is enabled and an account is connected: 3 gives 'We’ve found 3 offers
  // for you to review.', while 0 leaves the number out. It counts quotes and ads together.
  const count = trellisQuotes.quotesAndAds.length;
  return (
    <CardBase
      icon="drive"
      title={TITLE}
      description={
        enabled && trellisQuotes.accountConnected
          ? `We’ve found ${count > 0 ? `${count} ` : ''}offers for you to review.`
          : 'Connect your car insurance and we’ll scan for the same coverage at better rates'
      }
      averageSavings={enabled ? undefined : 'Avg savings $350/year'}
      free={!enabled}
      toggleValue={enabled}
      onToggle={enabled ? askToDisable : switchOn}
      onTapInfo={explain}
    >
      {enabled && (
        <Button
          label="Review my offers"
          variant="secondary"
          size="medium"
          width="auto"
          alignSelf="flex-start"
          onPress={openQuotes}
        />
      )}
    </CardBase>
  );
}
