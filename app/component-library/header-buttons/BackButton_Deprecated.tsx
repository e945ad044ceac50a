/*
 * Presets the shared header button as a back arrow. The caller supplies the press action, and only
 * the spoken hint has a default that callers can replace.
 */
import type { ColorName } from '../tokens/ColorName';
import { ScreenHeaderButton_Deprecated } from './ScreenHeaderButton_Deprecated';

interface Props {
  onPress?: () => void;
  color?: ColorName;
  accessibilityHint?: string;
}

export const BackButton_Deprecated = ({
  accessibilityHint = 'Press to navigate back to the previous screen',
  ...props
}: Props) => (
  <ScreenHeaderButton_Deprecated
    icon="arrowBack"
    accessibilityLabel="Go Back"
    accessibilityHint={accessibilityHint}
    testID="go_back"
    {...props}
  />
);
