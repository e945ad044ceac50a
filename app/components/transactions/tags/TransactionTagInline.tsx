/*
 * Draws a tag as a small chip, with an icon and one line of text on a lightened form of the tag's
 * color.
 */
import { memo } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import {
  createLightenedContainerColor,
  CVColor,
  Icon,
  Row,
  Text,
  useTheme,
} from '~/component-library';

interface Props {
  name: string;
  visible?: boolean | undefined;
  color?: string | undefined;
  onLayout?: ((event: LayoutChangeEvent) => void) | undefined;
}

/**
 * Kept outside the component, so that each render passes the same object.
 */
const ROUNDED = { borderRadius: 6 };

export const TransactionTagInline = memo(function TransactionTagInline({
  name,
  visible = true,
  color,
  onLayout,
}: Props) {
  const theme = useTheme();
  // If `visible` is false, the chip stays mounted but takes up no space. `||` instead of `??`
  // makes an empty color fall back to the default as well, just like a missing one.
  return (
    <Row
      display={visible ? 'flex' : 'none'}
      alignItems="center"
      gap={0.25}
      ph={0.5}
      style={ROUNDED}
      backgroundColor={createLightenedContainerColor({
        baseColor: CVColor.render(color || 'qz-color-category-custom-sealBlue', theme),
        opacity: 'qz-utility-opacity-categoryIconContained-opacity',
        backgroundColor: 'qz-color-fill-alwaysLight',
        theme,
      })}
      onLayout={onLayout}
    >
      <Icon name="tag" size={12} color="qz-color-icon-alwaysDark" pv={0.625} />
      <Text.CaptionRegular color="qz-color-text-alwaysDark" numberOfLines={1} pt={0.25} pb={0.5}>
        {name}
      </Text.CaptionRegular>
    </Row>
  );
});
