import { memo } from 'react';
import { ContentRowSelectable, CVColor, useTheme } from '~/component-library';
import type { TransactionTag } from '~/components/transactions/tags/TransactionTag';

interface Props {
  tag: TransactionTag;
  isSelected: boolean;
  /**
   * Must stay the same function between renders, so that checking one tag does not render all rows
   * again.
   */
  onToggle: (id: string, isSelected: boolean) => void;
}

export const TagRow = memo(function TagRow({ tag, isSelected, onToggle }: Props) {
  const theme = useTheme();
  return (
    <ContentRowSelectable
      input="checkbox"
      border
      label={tag.tagName}
      icon={{
        name: 'tag',
        color: 'qz-color-icon-alwaysDark',
        containerColor: CVColor.render(tag.color ?? 'qz-color-category-custom-sealBlue', theme),
        variant: 'transactionTag',
      }}
      formProps={{ selected: isSelected, onChange: (isOn) => onToggle(tag.id, isOn) }}
    />
  );
});
