import { Box } from './Box';
import type { KeyboardAvoidingViewProps } from './KeyboardAvoidingView';

/** A plain box, because browsers make room for the keyboard themselves. */
export const KeyboardAvoidingView = ({
  behavior: _behavior,
  enabled: _enabled,
  ...box
}: KeyboardAvoidingViewProps) => <Box {...box} />;
