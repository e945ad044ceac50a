import { Box, Button } from '~/component-library';

interface Props {
  buttonLabelText: string;
  handleClose: () => void;
  isDisabled?: boolean | undefined;
  /** The bottom padding, in units of 8 pixels. */
  pb?: number | undefined;
}

/** Shows the button that confirms the user's choice on a filter's screen. */
export const ChooseButtonFooter = ({
  buttonLabelText,
  handleClose,
  isDisabled = false,
  pb,
}: Props) => (
  <Box
    bt={1}
    borderColor="qz-color-border-default"
    backgroundColor="qz-component-screenFooter-fill-primary"
    ph={3}
    pt={3}
    pb={pb}
  >
    <Button
      label={buttonLabelText}
      width="full-width"
      isDisabled={isDisabled}
      onPress={handleClose}
    />
  </Box>
);
