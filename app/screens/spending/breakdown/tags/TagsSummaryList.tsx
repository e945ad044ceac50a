/*
 * Maps prepared tag rollups to pressable rows that show the tag's color behind its icon. The last
 * row has no border unless `alwaysShowLastBorder` is set, and an empty array renders nothing.
 */
import { ContentRow } from '~/component-library';
import type { TagRollup } from './useGetVisibleTagRollups';

interface Props {
  tagRollups: readonly TagRollup[];
  alwaysShowLastBorder?: boolean;
}

export const TagsSummaryList = ({ tagRollups, alwaysShowLastBorder = false }: Props) =>
  tagRollups.map((tag, index) => (
    <ContentRow
      key={tag.id}
      icon={{
        name: 'tag',
        variant: 'transactionTag',
        color: 'qz-color-icon-alwaysDark',
        containerColor: tag.color,
      }}
      label={tag.label}
      description={tag.description}
      value={tag.value}
      border={alwaysShowLastBorder || index < tagRollups.length - 1}
      onPress={tag.handlePress}
    />
  ));
