import { View } from 'react-native';
import type { PdfProps } from './types';

/** Loads nothing. A test finds it by its title and calls its properties. */
export const Pdf = (props: PdfProps) => <View {...props} accessibilityLabel={props.title} />;
