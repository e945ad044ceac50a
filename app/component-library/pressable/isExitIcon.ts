import type { IconName } from '../icons/ICONS';

const PROMPT: ReadonlySet<unknown> = new Set<IconName>([
  'arrowBack',
  'chevronLeft',
  'chevronRight',
  'close',
]);

/**
 * Whether users may press a button with this icon several times in a row, such as "Back" or an
 * arrow between months. Callers pass the result to the button as `actsAtOnce`.
 */
export const isExitIcon = (icon: unknown): boolean => PROMPT.has(icon);
