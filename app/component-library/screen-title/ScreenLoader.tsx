import { Box } from '../primitives/Box';
import { Spinner } from '../spinner/Spinner';

export const ScreenLoaderMetricsConfig = {
  defaults: ['loading', 'accessibilityLabel'],
  loading: false,
  accessibilityLabel: 'Loading in progress',
} as const;

interface Props {
  loading?: boolean | undefined;
  accessibilityLabel?: string | undefined;
}

const BUSY = { busy: true };

/** Covers its parent with a spinner while `loading` is true. */
export function ScreenLoader({
  loading = false,
  accessibilityLabel = 'Loading in progress',
}: Props) {
  if (!loading) return null;
  return (
    <Box
      position="absolute"
      top={0}
      right={0}
      bottom={0}
      left={0}
      zIndex={1}
      alignItems="center"
      justifyContent="center"
      color="qz-component-screenLoader-scrim"
      accessible
      accessibilityState={BUSY}
      accessibilityLabel={accessibilityLabel}
    >
      <Spinner variant="primary" size="large" accessibilityRole="none" />
    </Box>
  );
}
