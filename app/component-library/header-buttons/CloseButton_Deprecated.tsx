/*
 * Presets the shared header button as a close icon. It closes nothing by itself: the press action
 * comes from the caller, unlike in the modal variant.
 */
import type { ColorName } from '../tokens/ColorName';
import { ScreenHeaderButton_Deprecated } from './ScreenHeaderButton_Deprecated';

interface Props {
  onPress?: () => void;
  color?: ColorName;
}

export const CloseButton_Deprecated = ({ color = 'qz-color-icon-default', onPress }: Props) => (
  <ScreenHeaderButton_Deprecated
    icon="close"
    accessibilityLabel="Close Modal"
    accessibilityHint="Press to close the current modal"
    testID="close-button"
    hitSlop={4}
    color={color}
    onPress={onPress}
  />
);
