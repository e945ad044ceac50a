/*
 * Finds the action of a learning item and derives the type of its button from the words in the
 * label.
 */
import { FIN_ED_CTA_TYPE_MAP } from './vocabulary';

export interface FinEdAction {
  label: string;
  target?: string | null;
}

interface WithAction {
  action?: FinEdAction | null;
}

type Item = WithAction & { content?: object };

export const isValidFinEdAction = (
  action: FinEdAction | null | undefined,
): action is FinEdAction & { target: string } => typeof action?.target === 'string';

/** Returns the action of the item itself. Without one, returns the action of its last slide. */
export function extractContentAction({ action, content }: Item): FinEdAction | undefined {
  const slides = (content as { slides?: WithAction[] } | undefined)?.slides;
  // Only the last slide counts; if it has no action, earlier slides are not searched.
  return action ?? slides?.at(-1)?.action ?? undefined;
}

export function determineCtaType(item: Item): string | undefined {
  const label = (extractContentAction(item)?.label ?? '').toLowerCase();
  // Words match anywhere in the label, and the order of the map settles ties: “Spending and
  // credit” gives `credit`, which is listed before `spending`.
  return Object.entries(FIN_ED_CTA_TYPE_MAP).find(([, words]) =>
    words.some((word) => label.includes(word)),
  )?.[0];
}
