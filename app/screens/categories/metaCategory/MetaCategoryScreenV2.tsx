/*
 * Connects the data of a group of categories to the shared category page. The hook returns props
 * for `CategoryScreenInner` plus `viewer` and `period`, which are taken out here because only the
 * refund banner needs them. The outer component merely adds a key, so another group or other dates
 * start with fresh state.
 */
import { ScreenLoader } from '~/component-library';
import { type SetNavigationOptions } from '~/components/header/useHeaderOptions';
import type { FilterDates } from '~/components/transactions/filters/TransactionListFilters';
import { isSpendingMetaCategory } from '~/models/categories/isSpendingMetaCategory';
import { CategoryScreenInner } from '../page/CategoryScreenInner';
import { CategoryRefundBanner } from '../refunds/CategoryRefundBanner';
import { useMetaCategoryScreenV2 } from './useMetaCategoryScreenV2';
import { type ShownMetaCategory, useV2HeaderOptions } from './useV2HeaderOptions';

interface Props {
  metaCategory: ShownMetaCategory;
  dates?: FilterDates | undefined;
  /** Whether the transactions can be neither opened nor swiped. */
  readOnly?: boolean | undefined;
  setNavigationOptions: SetNavigationOptions;
}

function MetaCategory({ metaCategory, dates, readOnly, setNavigationOptions }: Props) {
  const screen = useMetaCategoryScreenV2(metaCategory, dates);
  // Runs before the loader is returned, so the header is set while the first data loads.
  useV2HeaderOptions(setNavigationOptions, metaCategory);

  if (!screen) return <ScreenLoader loading />;
  // `viewer` belongs to the current period only. It is undefined while another period loads, which
  // hides the refund banner instead of showing refunds of the previous period.
  const { viewer, period, ...body } = screen;
  return (
    <CategoryScreenInner
      {...body}
      subject={{}}
      ownMetaCategory={metaCategory}
      refundBanner={
        viewer &&
        isSpendingMetaCategory(metaCategory) && (
          <CategoryRefundBanner
            refunds={viewer.refundsByCategories}
            viewer={viewer}
            period={period}
          />
        )
      }
      readOnly={readOnly}
    />
  );
}

/**
 * Shows the transactions of a group of categories: income, spending, ignored or tax-deductible
 * ones.
 */
export const MetaCategoryScreenV2 = (props: Props) => (
  <MetaCategory key={`${props.metaCategory} ${props.dates?.from} ${props.dates?.to}`} {...props} />
);
