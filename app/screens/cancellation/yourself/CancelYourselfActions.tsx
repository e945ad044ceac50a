/*
 * Builds the card with which users cancel a subscription themselves. CancelYourselfActions decides
 * which service applies and whether there is anything to offer, and CancelActions turns the
 * contact methods of that service into buttons. Presses on a contact method end in
 * handleContactPress, while the instructions button goes through the navigation callback that the
 * parent passes in.
 */
import {
  Box,
  Button,
  Card,
  CardFooter,
  CardText,
  Icon,
  Pressable,
  Row,
  Text,
} from '~/component-library';
import {
  findContentRowConfig,
  getAvailableMethodsFromService,
  hasUserCancellationMethods,
  type Contact,
  type ContactableService,
} from '~/models/cancellation/contactMethods';
import { makeCancellationSubscriptionName } from '~/models/cancellation/names';
import type { NavigationTo } from '~/navigation/helpers/cancellation/cancellationParams';
import type { CancellationTarget } from '../useCancellationTarget';
import { handleContactPress } from './handleContactPress';

type Variant = 'primary' | 'secondary';

/**
 * Takes cardVariant out of the props so that the rest is exactly the contact that
 * handleContactPress expects. A method without a row configuration gets the globe icon.
 */
const CancelYourselfIconButton = ({
  cardVariant,
  ...contact
}: Contact & { cardVariant: Variant }) => (
  <Pressable accessibilityLabel={contact.method} onPress={() => void handleContactPress(contact)}>
    <Box alignItems="center" gap={1}>
      <Box
        width={56}
        height={56}
        alignItems="center"
        justifyContent="center"
        borderRadius="qz-dimension-border-radius-round"
        backgroundColor={
          cardVariant === 'primary' ? 'qz-color-fill-subtle' : 'qz-color-fill-accent'
        }
      >
        <Icon
          name={findContentRowConfig(contact)?.icon.name ?? 'globe'}
          color="qz-color-icon-default"
        />
      </Box>
      <Text.LabelSmall align="center" color="qz-color-text-subtle">
        {contact.method}
      </Text.LabelSmall>
    </Box>
  </Pressable>
);

interface ActionsProps extends Pick<Contact, 'userName' | 'subscriptionName'> {
  service: ContactableService;
  cardVariant: Variant;
}

function CancelActions({ service, cardVariant, ...names }: ActionsProps) {
  // The number of methods decides the layout. A single method becomes one wide button, such as
  // "Cancel by phone", and two or more become a row of round icon buttons. The method name is the
  // key in that row, so it has to be unique within a service.
  const methods = getAvailableMethodsFromService(service);
  const [first] = methods;
  // An empty list leaves first undefined, so nothing is drawn instead of an empty padded box.
  if (!first) return null;
  return (
    <Box ph={3} pb={3}>
      {methods.length === 1 ? (
        <Button
          variant="secondary"
          label={`Cancel by ${first.method.toLowerCase()}`}
          onPress={() => void handleContactPress({ ...names, ...first })}
        />
      ) : (
        <Row width="100%" maxWidth={240} alignSelf="center" justifyContent="space-evenly">
          {methods.map((method) => (
            <CancelYourselfIconButton
              key={method.method}
              {...names}
              {...method}
              cardVariant={cardVariant}
            />
          ))}
        </Row>
      )}
    </Box>
  );
}

interface Props
  extends
    Pick<CancellationTarget, 'viewer' | 'subscription' | 'service'>,
    NavigationTo<'SelfOnlineInstructions'> {
  variant?: Variant;
}

export function CancelYourselfActions({
  viewer,
  subscription,
  variant = 'primary',
  ...props
}: Props) {
  // The subscription's own service wins. The service prop counts only if there is no subscription
  // or if it has no service, for example when the user has picked the service separately.
  const service = subscription?.service ?? props.service;
  // If this check fails the whole card is left out, including the button for the instructions.
  if (!service || !hasUserCancellationMethods(service)) return null;
  // The subscription id may be undefined, but the service id is always there, because it comes
  // from the service resolved above. Subscription 7 with service 107 yields both numbers.
  const openInstructions = () =>
    props.navigateToCancelSubscriptionSelfOnlineInstructions({
      subscriptionId: subscription?._id,
      serviceId: service._id,
    });
  return (
    <Card
      mh={2}
      variant={variant}
      text={<CardText headline="If you’d like to cancel this yourself:" />}
      slot={
        <CancelActions
          userName={viewer?.name ?? ''}
          subscriptionName={makeCancellationSubscriptionName({ subscription, service })}
          service={service}
          cardVariant={variant}
        />
      }
      footer={
        service.cancel_instructions_html ? (
          <CardFooter
            footerType="singleButton"
            button={
              <Button variant="secondary" label="View instructions" onPress={openInstructions} />
            }
          />
        ) : undefined
      }
    />
  );
}
