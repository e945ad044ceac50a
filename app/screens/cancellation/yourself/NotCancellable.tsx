/*
 * Tells the user that the app cannot cancel something and points to the provider. It covers two
 * cases: a whole type of service, for which only a type name is known, and a particular
 * subscription or service, which is loaded first and then also gets the card with contact methods.
 */
import { Box, Button, ScreenLoader, ScreenTitle } from '~/component-library';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';
import { makeCancellationSubscriptionName } from '~/models/cancellation/names';
import type {
  NavigationTo,
  NotCancellableParams,
} from '~/navigation/helpers/cancellation/cancellationParams';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { BlockedPictogram } from '../pictures/pictograms';
import { useCancellationTarget } from '../useCancellationTarget';
import { CancelYourselfActions } from './CancelYourselfActions';

const CONTACT_THEM = 'Please contact them directly to complete your Cancellation.';
const MORE_TO_COME =
  'We add Cancellation support for new services daily and we aim to be able to help you with all your subscriptions in the future.';

export function NotCancellable(
  props: NotCancellableParams & NavigationTo<'SelfOnlineInstructions'>,
) {
  const closeModal = useCloseModal();
  const isWholeKind = props.type === 'unsupportedServiceType';
  // For a whole type there is nothing to look up, so the query is paused. The loader check below
  // must exempt this case, or it could wait for a target that is never requested.
  const target = useCancellationTarget(props, { pause: isWholeKind });
  if (!isWholeKind && !target) return <ScreenLoader loading />;
  // A service that the user picked takes precedence over the loaded one in the title.
  const service = target?.pickedService ?? target?.service;
  // The type is lowercased to fit into the sentence: "Gym/Fitness" becomes "gym/fitness".
  const name = isWholeKind
    ? (props.serviceType ?? 'this service').toLowerCase()
    : makeCancellationSubscriptionName({ subscription: target?.subscription, service });
  return (
    <PageWithFooter footer={<Button width="full-width" label="Ok, thanks" onPress={closeModal} />}>
      <ScreenTitle
        ph={3}
        pb={3}
        title={`Sorry, we can’t currently cancel ${name} on our end.`}
        description={isWholeKind ? `${CONTACT_THEM} ${MORE_TO_COME}` : CONTACT_THEM}
        pictogram={{
          size: 'large',
          isCustomPicto: <BlockedPictogram width={140} height={140} />,
          accessibilityLabel: 'Illustration of a traffic barrier',
        }}
      />
      {!isWholeKind && target && (
        <Box pb={3}>
          <CancelYourselfActions {...props} {...target} service={service} variant="secondary" />
        </Box>
      )}
    </PageWithFooter>
  );
}
