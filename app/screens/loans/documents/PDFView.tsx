/*
 * Shows one PDF and moves it through three states: loading, loaded and failed. A refused source
 * starts as failed, so the viewer is never mounted for it. Once the document has loaded, the
 * screen's header receives a button that exports the same source with the same headers. A loading
 * error replaces the viewer with the message and goes to both the log and the crash reports.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Box, ScreenLoader, Text, type BoxProps } from '~/component-library';
import { crashReports } from '~/platform/crashReports/crashReports';
import { Pdf } from '~/platform/pdf/Pdf';
import { logger } from '~/utilities/logger/logger';
import { ShareButton } from './ShareButton';

interface Props {
  source: string;
  filename: string;
  showLoadingScreen?: boolean;
  headers?: Record<string, string>;
  boxProps?: BoxProps;
  setHeaderRight: (draw: () => ReactNode) => void;
}

function OneDocument({
  source,
  filename,
  showLoadingScreen = true,
  headers,
  boxProps,
  setHeaderRight,
}: Props) {
  // Allows only web addresses, because others would let the viewer read files on the device.
  const isRefused = !source.startsWith('http');
  const [status, setStatus] = useState(isRefused ? 'failed' : 'loading');
  useEffect(() => {
    if (isRefused) logger.error(`Refusing to load non-http PDF source ${source}`);
  }, [isRefused, source]);

  // The export button appears only after a successful load, so a document that failed from the
  // start offers nothing to export.
  const offerExport = () => {
    setStatus('loaded');
    setHeaderRight(() => <ShareButton {...{ source, filename, headers }} />);
  };
  const fail = (error: unknown) => {
    setStatus('failed');
    logger.error(`Failed to load pdf source ${source}`, { error });
    crashReports.captureException(error);
  };

  return (
    <Box flex={1} justifyContent="center" {...boxProps}>
      {status === 'failed' ? (
        <Text.ParagraphLarge align="center" m={3} accessibilityRole="alert">
          Oops, it looks like we had some trouble loading this document. Please try again later.
        </Text.ParagraphLarge>
      ) : (
        <Pdf
          title={filename}
          source={{ uri: source, headers }}
          onLoadComplete={offerExport}
          onError={fail}
        />
      )}
      <ScreenLoader loading={status === 'loading' && showLoadingScreen} />
    </Box>
  );
}

/**
 * The key remounts the view when the address changes. Without it, `status` would keep its old
 * value, because `useState` reads its argument only on mount, and a failed document's message
 * would stay in place of the next one.
 */
export const PDFView = (props: Props) => <OneDocument key={props.source} {...props} />;
