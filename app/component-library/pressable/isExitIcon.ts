import type { IconName } from '../icons/ICONS';

const PROMPT: ReadonlySet<unknown> = new Set<IconName>([
  'arrowBack',
  'chevronLeft',
  'chevronRight',
  'close',
]);

/**
 * Whether a button with this icon closes, goes back or moves between months. Callers pass the
 * result to the button as `actsAtOnce`.
 */
export const isExitIcon = (icon: unknown): boolean => PROMPT.has(icon);
