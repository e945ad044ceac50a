import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { getMaxFontSizeMultiplier } from './maxFontSizeMultiplier';

export type HostTextProps = ComponentProps<typeof Text>;

/** The text view that every text style draws with. */
export const HostText = (props: HostTextProps) => (
  <Text maxFontSizeMultiplier={getMaxFontSizeMultiplier()} {...props} />
);
