import { ContentRow, type ContentRowProps } from '~/component-library';
import { useAccessibleBudgetLabel } from './useAccessibleBudgetLabel';

interface Props extends Pick<ContentRowProps, 'icon' | 'border'> {
  label: string;
  amountBudgetedText: string;
  amountLastMonthText: string;
  isWarning?: boolean;
  onEdit: () => void;
}

/**
 * A row of the budget plan. Screen readers read out its amounts as the name of the pencil, because
 * only the pencil is a button.
 */
export function PencilRow({ label, icon, border, isWarning, onEdit, ...texts }: Props) {
  const spoken = useAccessibleBudgetLabel(
    label,
    texts.amountBudgetedText,
    texts.amountLastMonthText,
  );
  return (
    <ContentRow
      icon={icon}
      label={label}
      description={texts.amountLastMonthText}
      value={{
        text: texts.amountBudgetedText,
        color: isWarning ? 'qz-color-text-semantic-metricWarning' : 'qz-color-text-default',
      }}
      indicator={{ name: 'pencil', onPress: onEdit, ...spoken }}
      border={border}
    />
  );
}
