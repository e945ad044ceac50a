import type { IconName } from '../icons/ICONS';

const PROMPT: ReadonlySet<unknown> = new Set<IconName>([
  'arrowBack',
  'chevronLeft',
  'chevronRight',
  'close',
]);

/** These lead back, out or along a row of months. */
export const isPromptIcon = (icon: unknown): boolean => PROMPT.has(icon);
