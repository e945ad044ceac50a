/*
 * Renders an empty view whose `testID` is the video's address.
 */
import { View } from 'react-native';
import type { LoopingVideoProps } from './types';

export const LoopingVideo = ({ uri }: LoopingVideoProps) => <View testID={uri} />;
