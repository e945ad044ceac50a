import { useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { VideoProps } from './types';

/** Where the players were sent to, in seconds. */
export const seeks: number[] = [];

/** Plays nothing. A test finds it by its title and calls its properties. */
export function Video(props: VideoProps) {
  useImperativeHandle(props.ref, () => ({ seekTo: (seconds) => void seeks.push(seconds) }));
  return <View {...props} ref={undefined} accessibilityLabel={props.title} />;
}
