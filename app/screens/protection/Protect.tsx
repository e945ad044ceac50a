/*
 * Lays out the protection cards in a scrolling list, followed by a button for changing the payment
 * method. Each card that shows user data reads its own fragment from the viewer, so this component
 * passes the viewer on without looking into it. Cards may render nothing when the user isn't
 * eligible.
 */
import { Box, Button, SafeAreaBox, ScrollBox, Text } from '~/component-library';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { BillNegotiationCard } from './cards/BillNegotiationCard';
import { CancellationCard } from './cards/CancellationCard';
import { ElectricSaverCard } from './cards/ElectricSaverCard';
import { FeeCard } from './cards/FeeCard';
import { InsuranceScannerCard } from './cards/InsuranceScannerCard';
import { Protect_ViewerFragmentDoc } from './FendWell.generated';

interface Props {
  viewer: FragmentType<typeof Protect_ViewerFragmentDoc>;
  title: string | undefined;
  /**
   * Goes only to the insurance card, which calls it once new quotes have loaded.
   */
  refetch: () => void;
}

/**
 * With `shouldSetDefault`, the method picked in the modal also becomes the default. It needs
 * nothing from the component, so it lives outside it and stays the same function across renders.
 */
const updatePaymentMethod = () =>
  void openModal(Route.AppModal_PaymentSelector, { showNativePay: false, shouldSetDefault: true });

export function Protect({ title, refetch, ...props }: Props) {
  const viewer = getFragment(Protect_ViewerFragmentDoc, props.viewer);
  return (
    <ScrollBox color="qz-color-surface-subtle">
      <SafeAreaBox edges={['bottom']}>
        <Box p={2} gap={2}>
          <BillNegotiationCard viewer={viewer} />
          <InsuranceScannerCard viewer={viewer} refetch={refetch} />
          <ElectricSaverCard viewer={viewer} />
          <FeeCard viewer={viewer} />
          <CancellationCard />
        </Box>
        <Box ph={4} pt={1} pb={4} gap={2} alignItems="center">
          <Text.CaptionRegular align="center" color="qz-color-text-subtle">
            Tap below in order to add or change your payment method for{' '}
            {title === 'Brisk Money' ? title : 'FendWell'} services.
          </Text.CaptionRegular>
          <Button
            label="Update payment method"
            variant="secondary"
            size="medium"
            width="auto"
            onPress={updatePaymentMethod}
          />
        </Box>
      </SafeAreaBox>
    </ScrollBox>
  );
}
