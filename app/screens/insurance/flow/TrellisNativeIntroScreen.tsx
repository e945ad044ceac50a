/*
 * Introduces the partner before the user links a policy: picture, title, partnership notice and
 * one button. The button only calls handleOnPress, so the parent decides what comes next. On first
 * showing, the screen reports that it was seen and puts a close button in the header.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Button, ScreenTitle } from '~/component-library';
import { PartnerStep } from '~/components/offers/PartnerStep';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { CarPictogram } from '../CarPictogram';
import { PartnershipNotice } from '../PartnershipNotice';
import { TrellisHeaderCloseButton } from './TrellisHeaderCloseButton';

const TrellisIntroScreen = ({ onPress }: { onPress: () => void }) => (
  <PartnerStep footer={<Button label="Take me to Savvy" width="full-width" onPress={onPress} />}>
    <ScreenTitle
      align="center"
      pictogram={{ size: 'large', isCustomPicto: <CarPictogram />, accessibilityLabel: '' }}
      title="Get fast, cheap insurance quotes"
    />
    <PartnershipNotice partner="Savvy" destination="entering a partner experience" align="center" />
  </PartnerStep>
);

interface Props {
  handleOnPress: () => void;
  setNavigationOptions: SetNavigationOptions;
}

export function TrellisNativeIntroScreen({ handleOnPress, setNavigationOptions }: Props) {
  // Runs once, so that later renders do not report the screen as seen again.
  useEffectOnce(() => {
    trackEvent('Trellis Native Intro Screen Seen');
    setNavigationOptions({
      // Passes false explicitly, because the button would otherwise return home on closing.
      headerRight: () => <TrellisHeaderCloseButton returnHomeOnClose={false} />,
    });
  });
  return <TrellisIntroScreen onPress={handleOnPress} />;
}
