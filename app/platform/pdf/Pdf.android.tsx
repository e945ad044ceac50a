import { File } from 'expo-file-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { WebView as Kit } from 'react-native-webview';
import { localFiles } from '~/platform/localFiles/localFiles';
import type { PdfProps } from './types';

const FILL = { flex: 1, backgroundColor: 'transparent' };

/** Lies in the app itself. */
const READER = 'file:///android_asset/pdf-reader.html';

/** The compiler picks the kit's browser half, which declares neither. */
type FileOnDevice = File & { base64: () => Promise<string>; delete: () => void };

/** The page that draws it reaches neither the network nor the device's files. */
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
      // A web view that is too old doesn't understand the page's own scripts.
      injectedJavaScript={`window.showDocument
        ? showDocument('${document}')
        : ReactNativeWebView.postMessage('The reader did not start')`}
      setDisplayZoomControls={false}
      setSupportMultipleWindows={false}
      // The kit itself would open whatever isn't listed here.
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
