/*
 * Lays out a picture, texts and optional children above one full-width button. The button is
 * outside the `ScrollBox`, so it stays in place while long content scrolls.
 */
import type { ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import {
  Box,
  Button,
  type ButtonProps,
  Pictogram,
  type PictogramName,
  ScrollBox,
  Text,
} from '~/component-library';

interface Props {
  picture: PictogramName;
  title: string;
  description: string;
  /**
   * Limited to these props because the button spreads them after its own `width`, which a passed
   * `width` would override.
   */
  button: Pick<ButtonProps, 'label' | 'onPress' | 'isLoading'>;
  children?: ReactNode;
}

const PICTURE_SIZE = 160;

export const PictureScreen = ({ picture, title, description, button, children }: Props) => (
  <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
    <ScrollBox flex={1} p={3} gap={3} alignItems="center">
      <Pictogram name={picture} size={PICTURE_SIZE} />
      <Box gap={1.5}>
        <Text.HeadingSmall align="center" accessibilityRole="header">
          {title}
        </Text.HeadingSmall>
        <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
          {description}
        </Text.ParagraphLarge>
      </Box>
      {children}
    </ScrollBox>
    <Box p={3}>
      <Button width="full-width" {...button} />
    </Box>
  </SafeAreaView>
);
