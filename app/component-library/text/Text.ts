import { Decoration } from './Decoration';
import { FinEdHeadingXXLarge } from './FinEdHeadingXXLarge';
import { Monospace } from './Monospace';
import { Redacted } from './Redacted';
import { TextConfig } from './TextConfig';
import { WithLinkInline } from './WithLinkInline';

/** All text styles of the app. */
export const Text = {
  ...TextConfig,
  Decoration,
  FinEdHeadingXXLarge,
  Monospace,
  Redacted,
  WithLinkInline,
};
