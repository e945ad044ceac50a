import type { IconName } from '../icons/ICONS';

const PROMPT: ReadonlySet<unknown> = new Set<IconName>([
  'arrowBack',
  'chevronLeft',
  'chevronRight',
  'close',
]);

/**
 * Whether a button with this icon may react immediately on a new page. Such buttons close, go back
 * or move between months.
 */
export const isExitIcon = (icon: unknown): boolean => PROMPT.has(icon);
