import { IGNORE_OPTIONS } from './IGNORE_OPTIONS';

/** The same for a select, in which a text stands for every choice. */
export const IGNORE_CHOICES = IGNORE_OPTIONS.map(({ label, value }) => ({
  label,
  value: value ?? ('' as const),
}));
