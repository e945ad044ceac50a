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
 * Adds the methods that `File` has only on phones. TypeScript does not find them, because it reads
 * the package's types for browsers.
 */
type FileOnDevice = File & { base64: () => Promise<string>; delete: () => void };

/**
 * Returns the document as base64 text, because the page that renders it can't access the network or
 * any files.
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
      // Lists all addresses. If an address is not in this list, the package opens it in another
      // app, without calling `onShouldStartLoadWithRequest`.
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
