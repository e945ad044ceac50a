import { View } from 'react-native';
import type { VideoProps } from './types';

/** Plays nothing. A test finds it by its title and calls its properties. */
export function Video(props: VideoProps) {
  return <View {...props} ref={undefined} accessibilityLabel={props.title} />;
}
