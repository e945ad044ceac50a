import type { FragmentType } from '~/graphql/getFragment';
import type {
  SelectableServiceFragment,
  SelectableServiceFragmentDoc,
  SelectableSubscriptionFragment,
  SelectableSubscriptionFragmentDoc,
} from './Selectable.generated';

export interface Selectable {
  service?:
    | FragmentType<typeof SelectableServiceFragmentDoc>
    | SelectableServiceFragment
    | null
    | undefined;
  subscription?:
    | FragmentType<typeof SelectableSubscriptionFragmentDoc>
    | SelectableSubscriptionFragment
    | null
    | undefined;
  /** What the user typed. */
  customServiceName?: string | null | undefined;
}

export interface PickerItem<Item extends Selectable = Selectable> {
  key: string;
  /** All that the search looks at. */
  label: string;
  item: Item;
}
