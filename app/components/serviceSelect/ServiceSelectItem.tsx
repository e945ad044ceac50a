/*
 * Renders one selectable row of a service list, with an optional logo in front of the label. The
 * row takes the label from the picker item, but hands only the inner item to `onSelect`, so
 * callers get back their own type without the search data. The icon component can also be used
 * alone.
 */
import type { ReactElement } from 'react';
import { ContentRow, ServiceLogo } from '~/component-library';
import { getFragmentOrLegacyType } from '~/graphql/getFragmentOrLegacyType';
import type { PickerItem, Selectable } from './PickerItem';
import {
  SelectableServiceFragmentDoc,
  SelectableSubscriptionFragmentDoc,
  type SelectableServiceFragment,
  type SelectableSubscriptionFragment,
} from './Selectable.generated';

/**
 * The empty values that a `Selectable` may hold for its service or subscription.
 */
type None = null | undefined;

/**
 * A given `icon` replaces the logo entirely. Otherwise the logo gets both the service and the
 * subscription, either of which may be empty, as for an item that has only a `customServiceName`.
 */
export const ServiceSelectIcon = ({
  service,
  subscription,
  icon,
}: Selectable & { icon?: ReactElement | undefined }) =>
  icon ?? (
    <ServiceLogo
      size={36}
      service={getFragmentOrLegacyType<SelectableServiceFragment, None>(
        SelectableServiceFragmentDoc,
        service,
      )}
      subscription={getFragmentOrLegacyType<SelectableSubscriptionFragment, None>(
        SelectableSubscriptionFragmentDoc,
        subscription,
      )}
    />
  );

interface Props<Item extends Selectable> {
  item: PickerItem<Item>;
  onSelect: (item: Item) => void;
  showServiceIcon?: boolean | undefined;
  border?: boolean | undefined;
  /**
   * Has an effect only together with `showServiceIcon`; without that flag, the row has no logo at
   * all.
   */
  icon?: ReactElement | undefined;
}

export function ServiceSelectItem<Item extends Selectable>({
  item: { label, item },
  onSelect,
  showServiceIcon,
  border,
  icon,
}: Props<Item>) {
  return (
    <ContentRow
      label={{ text: label, numberOfLines: 2 }}
      logo={
        showServiceIcon ? (
          <ServiceSelectIcon service={item.service} subscription={item.subscription} icon={icon} />
        ) : undefined
      }
      indicator={{
        name: 'chevronRight',
        accessibilityLabel: 'chevronRight',
        accessibilityHint: 'Navigate to next screen',
      }}
      border={border}
      accessibilityLabel={`Tap to select ${label}`}
      onPress={() => onSelect(item)}
    />
  );
}
