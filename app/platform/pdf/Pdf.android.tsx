import { View } from 'react-native';
import Kit from 'react-native-pdf';
import type { PdfProps } from './types';

const FILL = { flex: 1, backgroundColor: 'transparent' };
const FIT_WIDTH = 0;

export const Pdf = ({
  title,
  source: { uri, headers = {} },
  onLoadComplete,
  onError,
}: PdfProps) => (
  <View style={FILL} accessibilityLabel={title}>
    <Kit
      style={FILL}
      source={{ uri, headers }}
      fitPolicy={FIT_WIDTH}
      // The kit's default takes any certificate.
      trustAllCerts={false}
      onLoadComplete={() => onLoadComplete()}
      onError={onError}
    />
  </View>
);
