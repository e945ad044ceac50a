/*
 * Turns a card's texts into at most two buttons, dismiss first. A missing or empty text leaves its
 * button out, and a dismiss button without a neighbor becomes the primary one.
 */
import { ButtonGroup, type CardButton } from './ButtonGroup';
import type { TodoCardData, TodoCardProps } from './TodoCardProps';

export type BottomButtonsProps = Omit<TodoCardProps, 'card'> & Pick<TodoCardData, 'config'>;

export function BottomButtons({
  config: { dismissText, ctaText },
  onDismiss,
  onFulfill,
}: BottomButtonsProps) {
  const buttons: CardButton[] = [];
  if (dismissText) buttons.push({ label: dismissText, isPrimary: !ctaText, onPress: onDismiss });
  if (ctaText) buttons.push({ label: ctaText, isPrimary: true, onPress: onFulfill });
  return <ButtonGroup buttons={buttons} />;
}
