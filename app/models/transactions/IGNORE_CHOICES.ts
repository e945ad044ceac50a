import { IGNORE_OPTIONS } from './IGNORE_OPTIONS';

/** The `IGNORE_OPTIONS` for a select field, in which every value must be a string. */
export const IGNORE_CHOICES = IGNORE_OPTIONS.map(({ label, value }) => ({
  label,
  value: value ?? ('' as const),
}));
