import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { adaptAccessibility } from '../accessibility/adaptAccessibility';

export type HostViewProps = ComponentProps<typeof View>;

/** The platform's view, speaking to screen readers on both platforms. */
export const HostView = (props: HostViewProps) => <View {...adaptAccessibility(props)} />;
