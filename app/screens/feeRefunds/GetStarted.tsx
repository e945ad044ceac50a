/*
 * Shows the opening step of the fee refund flow and hands control on through `onSuccess`. The step
 * loads the bank's fees itself and gives way to `NoFeesError` when there is nothing to refund.
 */
import { ScreenFooter, ScreenTitle } from '~/component-library';
import { type FeeRefundProps, NoFeesError } from './NoFeesError';
import { useRefundableFees } from './useRefundableFees';

const BankPrimaryPictogram = {
  name: 'bankPrimary',
  size: 'small',
  accessibilityLabel: 'Personal Information Verification',
} as const;

export function GetStarted({ institutionId, onSuccess }: FeeRefundProps) {
  const refundable = useRefundableFees(institutionId);
  // The state "loading" deliberately falls through, so the introduction appears at once and is
  // replaced only if the query ends without fees.
  if (refundable.state === 'none' || refundable.state === 'failed')
    return <NoFeesError {...refundable} />;
  return (
    <>
      <ScreenTitle
        flex={1}
        ph={3}
        justifyContent="center"
        align="center"
        pictogram={BankPrimaryPictogram}
        title="Get a fee refund"
        description="You can often get a refund on your bank fees by making a simple phone call"
      />
      <ScreenFooter topButton={{ label: 'Get Started', onPress: onSuccess }} />
    </>
  );
}
