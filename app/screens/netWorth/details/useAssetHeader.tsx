/*
 * Puts an asset's icon and name, and optionally an "Edit" button, into a screen's header. A layout
 * effect sets them again when a displayed value changes, while effect events give it the latest
 * callbacks without rerunning it.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { HeaderButton_Deprecated, Icon } from '~/component-library';
import { AccountHeaderTitle } from '~/components/accounts/detail/AccountHeaderTitle';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { ASSET_TYPE_DISPLAY_MAP, toAssetKind } from '~/models/netWorth/kinds';
import type { AssetDetails } from './useAssetScreenQuery';

/** The space for the buttons to the left and right of the header's title, in px. */
const BUTTONS_WIDTH = 160;

/** Shows the asset's name in the header as soon as it is loaded. */
export function useAssetHeader(
  asset: AssetDetails | null,
  setNavigationOptions: SetNavigationOptions,
  onEdit?: () => void,
): void {
  // In a window 390 px wide, the title gets at most 390 - 160 = 230 px.
  const maxWidth = useWindowDimensions().width - BUTTONS_WIDTH;
  const edit = useEffectEvent(() => onEdit?.());
  const setOptions = useEffectEvent(setNavigationOptions);
  const { name, type } = asset ?? {};
  const isEditable = onEdit !== undefined;
  useLayoutEffect(() => {
    // Leaves the header as it is until the asset is loaded.
    if (type === undefined) return;
    const { velmorIcon, label } = ASSET_TYPE_DISPLAY_MAP[toAssetKind(type)];
    // An asset with an empty name shows the label of its kind. Without `onEdit`, the `headerRight`
    // key is absent, so this call does not touch a button that a form has set.
    setOptions({
      headerTitle: () => (
        <AccountHeaderTitle
          accountLogo={<Icon name={velmorIcon} />}
          accountName={name || label}
          maxWidth={maxWidth}
        />
      ),
      ...(isEditable && {
        headerRight: () => (
          <HeaderButton_Deprecated label="Edit" accessibilityLabel="Edit" onPress={() => edit()} />
        ),
      }),
    });
  }, [name, type, maxWidth, isEditable]);
}
