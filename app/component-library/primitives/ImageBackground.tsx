import type { ComponentProps, ReactNode } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { HostView } from './HostView';

type ImageProps = ComponentProps<typeof Image>;

interface Props extends Omit<ComponentProps<typeof HostView>, 'children'> {
  source: ImageProps['source'];
  resizeMode?: ImageProps['resizeMode'];
  imageStyle?: StyleProp<ImageStyle>;
  children?: ReactNode;
}

/**
 * An image behind its children. Unlike React Native's own component, it also supports the
 * accessibility properties in browsers.
 */
export const ImageBackground = ({ source, resizeMode, imageStyle, children, ...view }: Props) => (
  <HostView accessibilityIgnoresInvertColors {...view}>
    <Image
      source={source}
      resizeMode={resizeMode}
      style={[StyleSheet.absoluteFill, styles.image, imageStyle]}
    />
    {children}
  </HostView>
);

// Stretches the image over the whole view. With `absoluteFill` alone, an image keeps its own size.
const styles = StyleSheet.create({ image: { width: '100%', height: '100%' } });
