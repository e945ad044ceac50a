import { Icon, Row, Text, type LayoutProps } from '~/component-library';
import { getFinEdContentItemDuration, getFinEdContentItemIcon } from '~/models/learning/labels';
import type { FinEdItem } from './FinEdItem';

export function FinEdDurationRow({ item, ...layout }: LayoutProps & { item: FinEdItem }) {
  const icon = getFinEdContentItemIcon(item.contentType);
  if (!icon) return null;
  return (
    <Row alignItems="center" gap={0.25} {...layout}>
      <Text.CaptionRegular color="qz-color-text-subtle">
        {getFinEdContentItemDuration(item)}
      </Text.CaptionRegular>
      <Icon name={icon} size={18} color="qz-color-icon-subtle" />
    </Row>
  );
}
