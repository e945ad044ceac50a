import { Box } from './Box';
import type { KeyboardAvoidingViewProps } from './KeyboardAvoidingView';

/** Browsers shrink or scroll the page by themselves, and never report a keyboard. */
export const KeyboardAvoidingView = ({
  behavior: _behavior,
  enabled: _enabled,
  ...box
}: KeyboardAvoidingViewProps) => <Box {...box} />;
