/*
 * Draws one full-width button, medium on a small screen and large elsewhere, whose callers set
 * only its state and action.
 */
import { Button, useMediaQueries } from '~/component-library';

interface Props {
  isDisabled?: boolean;
  isLoading?: boolean;
  onPress: () => void;
}

/** Leads from one question to the next. */
export const ContinueButton = (props: Props) => (
  <Button
    width="full-width"
    size={useMediaQueries().isSmallScreen ? 'medium' : 'large'}
    label="Continue"
    {...props}
  />
);
