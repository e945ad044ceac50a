import { File } from 'expo-file-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { WebView as Kit } from 'react-native-webview';
import { localFiles } from '~/platform/localFiles/localFiles';
import type { PdfProps } from './types';

const FILL = { flex: 1, backgroundColor: 'transparent' };

/** The page that renders PDFs. It is part of the app. */
const READER = 'file:///android_asset/pdf-reader.html';

/**
 * Adds methods that `File` has on Android. TypeScript reads the types of `expo-file-system` for
 * browsers, which lack them.
 */
type FileOnDevice = File & { base64: () => Promise<string>; delete: () => void };

/**
 * Returns the document as base64 text. The page that renders it can access neither the network nor
 * the device's files.
 */
async function fetchDocument(name: string, { uri, headers }: PdfProps['source']): Promise<string> {
  const file = new File(await localFiles.download({ url: uri, name, headers })) as FileOnDevice;
  try {
    return await file.base64();
  } finally {
    file.delete();
  }
}

export function Pdf({ title, source, onLoadComplete, onError }: PdfProps) {
  const [document, setDocument] = useState<string>();
  const start = useEffectEvent(() => fetchDocument(title, source));
  const fail = useEffectEvent(onError);

  useEffect(() => {
    let isWanted = true;
    start().then(
      (text) => isWanted && setDocument(text),
      (error: unknown) => isWanted && fail(error),
    );
    return () => {
      isWanted = false;
    };
  }, [source.uri]);

  if (document === undefined) return <View style={FILL} accessibilityLabel={title} />;
  return (
    <Kit<object>
      style={FILL}
      accessibilityLabel={title}
      source={{ uri: READER }}
      // If the web view is too old for the page's scripts, `showDocument` is missing.
      injectedJavaScript={`window.showDocument
        ? showDocument('${document}')
        : ReactNativeWebView.postMessage('The reader did not start')`}
      setDisplayZoomControls={false}
      setSupportMultipleWindows={false}
      // Allows all addresses here, so that `onShouldStartLoadWithRequest` decides. For an address
      // that this list lacks, `react-native-webview` skips that function and opens another app.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => url === READER}
      onMessage={({ nativeEvent: { data } }) =>
        data === 'shown' ? onLoadComplete() : onError(new Error(data))
      }
      onError={({ nativeEvent }) => onError(nativeEvent)}
      onRenderProcessGone={({ nativeEvent }) => onError(nativeEvent)}
    />
  );
}
