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
  /** The name that the user typed for a service that is not in the list. */
  customServiceName?: string | null | undefined;
}

export interface PickerItem<Item extends Selectable = Selectable> {
  key: string;
  /** The text in which the search looks for a match. */
  label: string;
  item: Item;
}
