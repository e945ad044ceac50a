import { View } from 'react-native';
import type { PdfProps } from './types';

/** Loads nothing. Tests find the view by its title and call its props. */
export const Pdf = (props: PdfProps) => <View {...props} accessibilityLabel={props.title} />;
