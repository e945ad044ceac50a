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
 * A row of the budget plan. Only its pencil can be pressed, so the pencil's label for screen
 * readers contains the amounts.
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
