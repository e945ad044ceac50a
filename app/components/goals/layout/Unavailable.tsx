import { Box, Pictogram } from '~/component-library';
import { FooterButton } from './FooterButton';
import { Outcome } from './Outcome';

interface Props {
  title: string;
  description: string;
  buttonLabel?: string;
  onPress: () => void;
}

/** In place of a page whose account or goal isn't there. */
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
