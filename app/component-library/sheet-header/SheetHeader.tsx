import type { ReactNode } from 'react';
import { HeaderArrow } from '../header-buttons/HeaderArrow';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Text } from '../text/Text';
import type { TextWeight } from '../text/TextStyleProps';
import { useTheme } from '../theme/useTheme';
import type { ColorName } from '../tokens/ColorName';

export interface SheetHeaderProps {
  /** The title. */
  children?: ReactNode;
  backHandler?: () => void;
  rightButton?: { text: string; handler: () => void; color?: ColorName; weight?: TextWeight };
  subTitle?: ReactNode;
  subheader?: ReactNode;
  color?: ColorName;
}

// The background color of the header. Dark mode needs another color, because its light title would
// be illegible on `gray50`.
const GROUND = { light: 'gray50', dark: 'qz-color-fill-accent' } as const;

const HIT_SLOP = 10;

/** The header of a bottom sheet, with a title and optional buttons. */
export function SheetHeader({
  children,
  backHandler,
  rightButton,
  subTitle,
  subheader,
  color,
}: SheetHeaderProps) {
  const { colorScheme } = useTheme();
  return (
    <Box backgroundColor={color ?? GROUND[colorScheme]}>
      <Row pt={3} pb={2} pr={3} pl={backHandler ? 0.5 : 3} alignItems="center">
        {backHandler && <HeaderArrow direction="left" onPress={backHandler} />}
        <Box flex={1}>
          {typeof children === 'string' ? (
            <Text.HeadingXXSmall>{children}</Text.HeadingXXSmall>
          ) : (
            // A component is not wrapped in `Text`, because a centered title would lose its
            // alignment inside it.
            children
          )}
          {subTitle}
        </Box>
        {rightButton && (
          <Pressable hitSlop={HIT_SLOP} onPress={rightButton.handler}>
            <Text.ParagraphLarge color={rightButton.color} weight={rightButton.weight}>
              {rightButton.text}
            </Text.ParagraphLarge>
          </Pressable>
        )}
      </Row>
      {subheader}
    </Box>
  );
}
