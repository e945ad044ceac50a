import type { IconName } from '../icons/ICONS';

const PROMPT: ReadonlySet<unknown> = new Set<IconName>([
  'arrowBack',
  'chevronLeft',
  'chevronRight',
  'close',
]);

/**
 * Whether this icon belongs to a button that closes, goes back or moves between months. The result
 * sets the button's `actsAtOnce`.
 */
export const isExitIcon = (icon: unknown): boolean => PROMPT.has(icon);
