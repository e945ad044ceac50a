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
 * A row of the budget plan. Only its pencil is a button, so screen readers read out the row's
 * amounts with the pencil.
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
