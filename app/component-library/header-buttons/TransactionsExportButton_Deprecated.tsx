/*
 * Shows a header button that opens the export modal, preset to the category of the current list.
 * With a label it renders text, otherwise the CSV icon.
 */
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { ParamsOf } from '~/navigation/helpers/RouteParams';
import {
  ScreenHeaderButton_Deprecated,
  type ScreenHeaderButtonProps,
} from './ScreenHeaderButton_Deprecated';

interface Props extends ScreenHeaderButtonProps {
  transactionCategory?: {
    label?: string | null;
    includeInEarnings?: boolean | null;
    includeInSpending?: boolean | null;
  };
  metaCategoryLabel?: string;
  formArea?: ParamsOf<Route.AppModal_TransactionsExport>['formArea'];
}

export function TransactionsExportButton_Deprecated({
  label,
  accessibilityLabel,
  transactionCategory,
  metaCategoryLabel,
  color = 'qz-color-icon-alwaysLight',
  formArea = 'transactionDetails',
  ...others
}: Props) {
  // An empty `accessibilityLabel` passes through `??`, so `spoken` can be ''. The button then
  // falls back to the label "Export transactions" and to the general hint.
  const spoken = accessibilityLabel ?? label ?? 'Export transactions';
  const countsSomewhere = Boolean(
    transactionCategory?.includeInEarnings || transactionCategory?.includeInSpending,
  );
  // `||` lets an empty or null category label give way to `metaCategoryLabel`. A meta category
  // turns both filters off, whatever the category's flags are.
  const open = (): void =>
    void openModal(Route.AppModal_TransactionsExport, {
      formArea,
      transactionCategoryName: transactionCategory?.label || metaCategoryLabel,
      showIgnoredFilter: countsSomewhere && !metaCategoryLabel,
      showTaxDeductibleFilter: !metaCategoryLabel,
    });
  // `others` is spread last, so a caller's own `onPress` or `accessibilityHint` replaces the one
  // set here.
  return (
    <ScreenHeaderButton_Deprecated
      {...(label ? { label } : { icon: 'exportCsv' as const })}
      accessibilityLabel={spoken || 'Export transactions'}
      accessibilityHint={
        spoken
          ? `Press to ${spoken} as a CSV file`
          : 'Press to configure and export your transactions as a CSV file'
      }
      color={color}
      onPress={open}
      {...others}
    />
  );
}
