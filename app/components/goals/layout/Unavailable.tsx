/*
 * Fills the page with a warning picture, a text and one button. `Outcome` grows to take the free
 * height, which keeps the button at the bottom. `onPress` is called without the press event, so
 * handlers with optional parameters are unaffected.
 */
import { Box, Pictogram } from '~/component-library';
import { FooterButton } from './FooterButton';
import { Outcome } from './Outcome';

interface Props {
  title: string;
  description: string;
  buttonLabel?: string;
  onPress: () => void;
}

/** Replaces a page whose account or goal does not exist. */
export const Unavailable = ({ title, description, buttonLabel = 'Close', onPress }: Props) => (
  <Box flex={1} p={3} pb={6} backgroundColor="qz-color-surface-default">
    <Outcome
      picture={<Pictogram name="bankAlertTriangle" size={100} />}
      title={title}
      description={description}
    />
    <FooterButton label={buttonLabel} onPress={() => onPress()} />
  </Box>
);
