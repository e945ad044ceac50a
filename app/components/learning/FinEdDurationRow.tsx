/*
 * Shows how long a learning item takes, next to an icon for its content type.
 */
import { Icon, Row, Text, type LayoutProps } from '~/component-library';
import type { FinEdItem } from './FinEdItem';
import { useFinEdContentItemDuration, useFinEdContentItemIcon } from './itemLabels';

export function FinEdDurationRow({ item, ...layout }: LayoutProps & { item: FinEdItem }) {
  const icon = useFinEdContentItemIcon(item.contentType);
  const duration = useFinEdContentItemDuration(item);
  // Comes after both hook calls, so that every render calls the same hooks. A type without an icon
  // hides the whole row, including the duration.
  if (!icon) return null;
  return (
    <Row alignItems="center" gap={0.25} {...layout}>
      <Text.CaptionRegular color="qz-color-text-subtle">{duration}</Text.CaptionRegular>
      <Icon name={icon} size={18} color="qz-color-icon-subtle" />
    </Row>
  );
}
