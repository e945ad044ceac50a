import { Box } from './Box';
import type { KeyboardAvoidingViewProps } from './KeyboardAvoidingView';

/** Browsers make room for the keyboard themselves, and never report it. */
export const KeyboardAvoidingView = ({
  behavior: _behavior,
  enabled: _enabled,
  ...box
}: KeyboardAvoidingViewProps) => <Box {...box} />;
