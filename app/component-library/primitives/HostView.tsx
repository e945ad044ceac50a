import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { adaptAccessibility } from '../accessibility/adaptAccessibility';

export type HostViewProps = ComponentProps<typeof View>;

/** React Native's view, with accessibility properties that also work in the browser. */
export const HostView = (props: HostViewProps) => <View {...adaptAccessibility(props)} />;
