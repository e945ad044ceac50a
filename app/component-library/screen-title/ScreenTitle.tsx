import type { ReactNode } from 'react';
import { Dimensions, type LayoutChangeEvent } from 'react-native';
import { Pictogram, type PictogramProps } from '../pictograms/Pictogram';
import { Box, type BoxProps } from '../primitives/Box';
import { generateDecoratedText } from '../text/generateDecoratedText';
import { Text } from '../text/Text';
import { screenTitleConfig, type ScreenTitleVariant } from './screenTitleConfig';
import {
  getTitleWidthClass,
  headingStyles,
  pictogramConfig,
  type TitleWidthClass,
} from './titleWidthClass';

export interface ScreenTitleProps extends Omit<BoxProps, 'children' | 'onLayout'> {
  /**
   * Words in braces get their own style. For example, `{$120, {weight: demibold}}` shows "$120" in
   * bold. The same applies to `description`.
   */
  title: ReactNode;
  description?: ReactNode;
  align?: 'left' | 'center' | 'right' | undefined;
  variant?: ScreenTitleVariant | undefined;
  pictogram?: (Omit<PictogramProps, 'size'> & { size?: 'small' | 'large' }) | undefined;
  /** Called with the layout of the heading, not of the whole component. */
  onLayout?: ((event: LayoutChangeEvent) => void) | undefined;
}

let widthClass: TitleWidthClass | undefined;

/** Reads the width only once, because rotating the device must not change the size of a title. */
const getWidthClass = () => (widthClass ??= getTitleWidthClass(Dimensions.get('window').width));

/** The large title at the top of a screen's content. */
export function ScreenTitle({
  title,
  description,
  align = 'left',
  variant = 'primary',
  pictogram,
  onLayout,
  ...box
}: ScreenTitleProps) {
  const { titleColor, descriptionColor } = screenTitleConfig[variant];
  const Heading = Text[headingStyles[getWidthClass()]];
  const { smallSize, largeSize } = pictogramConfig[getWidthClass()];
  return (
    <Box alignItems={align === 'center' ? 'center' : 'flex-start'} {...box}>
      {pictogram && (
        <Pictogram {...pictogram} size={pictogram.size === 'small' ? smallSize : largeSize} />
      )}
      <Heading
        accessibilityRole="header"
        align={align}
        color={titleColor}
        mt={pictogram ? 2 : 0}
        onLayout={onLayout}
      >
        {generateDecoratedText(title)}
      </Heading>
      {description != null && description !== '' && description !== false && (
        <Text.ParagraphLarge align={align} color={descriptionColor} mt={1.5}>
          {generateDecoratedText(description)}
        </Text.ParagraphLarge>
      )}
    </Box>
  );
}
