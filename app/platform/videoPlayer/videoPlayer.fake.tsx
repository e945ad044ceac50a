import { useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { VideoProps } from './types';

/** The positions in seconds to which the app has moved a player. */
export const seeks: number[] = [];

/** Plays nothing. Tests find the view by its title and call its props. */
export function Video(props: VideoProps) {
  useImperativeHandle(props.ref, () => ({ seekTo: (seconds) => void seeks.push(seconds) }));
  return <View {...props} ref={undefined} accessibilityLabel={props.title} />;
}
