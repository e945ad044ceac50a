/*
 * Draws the cards that offer to cancel for the user. `ConciergeCard` holds the shared layout and
 * button, and the cards built on it add their own words and handler. They share one button label,
 * so the headline and the description tell them apart.
 */
import {
  Button,
  Card,
  CardFooter,
  CardMedia,
  CardText,
  useMediaQueries,
} from '~/component-library';
import { useAppName } from '~/config/useAppName';

interface Props {
  headline: string;
  description: string;
  /** If undefined, the card's button says "Not available". */
  onPress?: (() => void) | undefined;
}

export function ConciergeCard({ onPress, ...words }: Props) {
  const { isSmallScreen } = useMediaQueries();
  // `words` goes either to the text or to the media, never to both, so the headline appears once.
  // Small screens get no picture.
  const content = isSmallScreen
    ? { text: <CardText {...words} /> }
    : {
        media: (
          <CardMedia
            mediaType="pictoRight"
            pictogram="cancelForMe"
            accessibilityLabel=""
            {...words}
          />
        ),
      };
  const button = onPress ? (
    <Button label="Cancel this for me" onPress={onPress} />
  ) : (
    <Button label="Not available" isDisabled />
  );
  return (
    <Card mh={2} {...content} footer={<CardFooter footerType="singleButton" button={button} />} />
  );
}

/**
 * Calls a hook, so it must be rendered as a component and not called as a plain function.
 */
export const CancelThisForMeCard = (props: { onPressCancelThisForMe: () => void }) => (
  <ConciergeCard
    headline="Cancel this for me"
    description={`Save time and effort by letting ${useAppName()} cancel your subscription for you!`}
    onPress={props.onPressCancelThisForMe}
  />
);

interface DeviceProps {
  displayName: string;
  onPressCancelOnDevice: () => void;
}

const CancelThisOnDeviceCard = ({ displayName, onPressCancelOnDevice }: DeviceProps) => (
  <ConciergeCard
    headline={`Cancel on ${displayName}`}
    description={`Save time and effort by letting us help you cancel ${displayName}, no wait necessary.`}
    onPress={onPressCancelOnDevice}
  />
);

export const DeviceAssistedCancellationsTrialCard = (props: DeviceProps) => (
  <CancelThisOnDeviceCard {...props} />
);
