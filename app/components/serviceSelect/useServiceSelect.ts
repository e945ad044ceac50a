import Fuse from 'fuse.js';
import { useMemo, useState } from 'react';
import { getFragmentOrLegacyType } from '~/graphql/getFragmentOrLegacyType';
import type { PickerItem, Selectable } from './PickerItem';
import {
  SelectableServiceFragmentDoc,
  type SelectableServiceFragment,
} from './Selectable.generated';

export interface ServiceSelectOptions<Item extends Selectable> {
  items: readonly PickerItem<Item>[];
  /** Appears at the end of the list, unless a service in the list already has the same name. */
  lastItem?: PickerItem<Item> | null | undefined;
  loading: boolean;
  /** Chooses which items the list shows while the search field is empty. */
  filterDefaultItems?:
    ((items: readonly PickerItem<Item>[]) => readonly PickerItem<Item>[]) | undefined;
}

const SEARCH = {
  keys: ['label'],
  threshold: 0.3,
  location: 0,
  distance: 50,
  minMatchCharLength: 1,
};

const serviceNameOf = ({ item }: PickerItem) =>
  getFragmentOrLegacyType<SelectableServiceFragment, null | undefined>(
    SelectableServiceFragmentDoc,
    item.service,
  )?.name.toLowerCase();

export function useServiceSelect<Item extends Selectable>({
  items,
  query,
  lastItem,
  loading,
  filterDefaultItems,
}: ServiceSelectOptions<Item> & { query: string }): readonly PickerItem<Item>[] {
  // While new items load, the search still uses the previous ones.
  const [settled, setSettled] = useState(items);
  const keysOf = (list: typeof items) => list.map(({ key }) => key).join();
  if (!loading && keysOf(settled) !== keysOf(items)) setSettled(items);
  const searched = loading ? settled : items;
  const index = useMemo(() => new Fuse(searched, SEARCH), [searched]);

  return useMemo(() => {
    const shown = query
      ? index.search(query).map(({ item }) => item)
      : (filterDefaultItems?.(items) ?? items);
    const typed = lastItem?.item.customServiceName?.toLowerCase();
    const isListed = typed !== undefined && items.some((item) => serviceNameOf(item) === typed);
    return lastItem && !isListed ? [...shown, lastItem] : shown;
  }, [index, items, query, filterDefaultItems, lastItem]);
}
