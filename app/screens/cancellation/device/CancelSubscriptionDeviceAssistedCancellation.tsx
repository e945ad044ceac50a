import { useRef, useState } from 'react';
import { Box, Row, ScreenLoader, Spinner, Text } from '~/component-library';
import type { DeviceAssistedParams } from '~/navigation/helpers/cancellation/cancellationParams';
import { useBlockSystemBack } from '~/navigation/helpers/useBlockSystemBack';
import type { WebViewHandle } from '~/platform/webView/types';
import { useIsMounted } from '~/utilities/react/useIsMounted';
import { DeviceAssistedCancellationWebview } from './DeviceAssistedCancellationWebview';
import { getOutcomes, type OutcomeLeads } from './getOutcomes';
import { useOnMessage } from './useOnMessage';
import { useQueryDeviceAssistedCancellation } from './useQueryDeviceAssistedCancellation';

interface Props extends OutcomeLeads {
  params: DeviceAssistedParams;
  setNavigationOptions: (options: { headerLeft: () => null }) => void;
}

export function CancelSubscriptionDeviceAssistedCancellation({
  setNavigationOptions,
  ...props
}: Props) {
  const { serviceId, displayName } = props.params;
  const [phase, setPhase] = useState<'loading' | 'login' | 'cancel'>('loading');
  const isCancelling = phase === 'cancel';
  useBlockSystemBack(isCancelling);
  const webviewRef = useRef<Pick<WebViewHandle, 'injectJavaScript'>>(null);
  const isMounted = useIsMounted();
  const outcomes = getOutcomes({
    ...props,
    isClosed: () => !isMounted(),
    onSignedIn() {
      setPhase('cancel');
      setNavigationOptions({ headerLeft: () => null });
    },
  });
  const { script, config } = useQueryDeviceAssistedCancellation(serviceId, outcomes.onFailure);
  const onMessage = useOnMessage({ ...outcomes, webviewRef, startUri: config?.startUri });
  if (!script || !config) return <ScreenLoader loading />;

  return (
    <Box flex={1}>
      <Row
        ph={3}
        pv={2}
        gap={2}
        alignItems="center"
        backgroundColor="qz-color-fill-accent"
        accessibilityLiveRegion="polite"
      >
        {isCancelling && <Spinner />}
        <Text.ParagraphRegular flex={1}>
          {isCancelling
            ? `Canceling ${displayName} for you. Please keep this screen open.`
            : `Sign in to ${displayName} and we’ll cancel it right away. We never see your password.`}
        </Text.ParagraphRegular>
      </Row>
      <DeviceAssistedCancellationWebview
        ref={webviewRef}
        title={displayName}
        source={{ uri: config.startUri }}
        script={script}
        // Blocks taps during the cancellation, because they would disturb the script.
        boxProps={{ pointerEvents: isCancelling ? 'none' : 'auto' }}
        onMessage={(text) => void onMessage(text)}
        onLoad={() => setPhase((before) => (before === 'loading' ? 'login' : before))}
        onError={outcomes.onFailure}
        onHttpError={outcomes.onFailure}
      />
      <ScreenLoader loading={phase === 'loading'} />
    </Box>
  );
}
