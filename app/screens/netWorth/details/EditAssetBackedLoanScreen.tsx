/*
 * Edits an asset and the loan that it backs in two tabs under one header. The outer screen sets
 * the header's title from the loaded asset. Each form gets a local setter instead of the real
 * header's, and its tab forwards the form's button while it is focused. This way, both forms can
 * stay mounted without replacing each other's "Save" button. `mode` decides which tab opens first.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffectEvent, useLayoutEffect, useState } from 'react';
import {
  EditAccountScreen,
  type HeaderControls,
} from '~/components/accounts/detail/EditAccountScreen';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { TabNavigationPrimary } from '~/navigation/frames/topTabs/TabNavigationPrimary';
import { useTabBarOptions } from '~/navigation/frames/topTabs/useTabBarOptions';
import { EditAssetScreen } from './EditAssetScreen';
import { TabRoutes } from './TabRoutes';
import { useAssetBackedLoanScreenQuery } from './useAssetBackedLoanScreenQuery';
import { useAssetHeader } from './useAssetHeader';

const { Navigator, Screen } = createMaterialTopTabNavigator();

interface Props {
  accountNodeId: string;
  assetNodeId: string;
  mode: 'asset' | 'debt';
  goBack: () => void;
  setNavigationOptions: SetNavigationOptions;
}

interface TabProps {
  setNavigationOptions: SetNavigationOptions;
  children: (setControls: (controls: HeaderControls) => void) => ReactNode;
}

/**
 * A tab with the form of the asset or of the loan. While the tab is open, the header shows the
 * "Save" button of its form.
 */
function FormTab({ setNavigationOptions, children }: TabProps) {
  const isFocused = useIsFocused();
  const [{ headerRight }, setControls] = useState<HeaderControls>({});
  // As an effect event, the setter can change between renders without rerunning the effect below.
  const setOptions = useEffectEvent(setNavigationOptions);
  useLayoutEffect(() => {
    // Until the form has supplied a button, an empty one replaces that of the tab that was open
    // before. Otherwise, "Save" could submit the form that is now hidden.
    if (isFocused) setOptions({ headerRight: headerRight ?? (() => null) });
  }, [isFocused, headerRight]);
  // Merges the new controls into the earlier ones, so a call without `headerRight` keeps the
  // button.
  return children((controls) => setControls((others) => ({ ...others, ...controls })));
}

function EditAssetBackedLoanTabs({
  accountNodeId,
  assetNodeId,
  mode,
  goBack,
  setNavigationOptions,
}: Props) {
  const options = useTabBarOptions();
  // Because the tabs are lazy, the second form mounts and starts its query when its tab is first
  // opened.
  return (
    <Navigator
      initialRouteName={mode === 'debt' ? TabRoutes.Debt : TabRoutes.Asset}
      backBehavior="none"
      screenOptions={{ ...options, swipeEnabled: false, lazy: true }}
      tabBar={(props) => <TabNavigationPrimary {...props} />}
    >
      <Screen name={TabRoutes.Asset} options={{ tabBarLabel: 'Asset' }}>
        {() => (
          <FormTab setNavigationOptions={setNavigationOptions}>
            {(setControls) => (
              <EditAssetScreen {...{ assetNodeId, goBack }} setNavigationOptions={setControls} />
            )}
          </FormTab>
        )}
      </Screen>
      <Screen name={TabRoutes.Debt} options={{ tabBarLabel: 'Debt' }}>
        {() => (
          <FormTab setNavigationOptions={setNavigationOptions}>
            {(setControls) => (
              <EditAccountScreen
                {...{ accountNodeId, goBack }}
                setNavigationOptions={setControls}
              />
            )}
          </FormTab>
        )}
      </Screen>
    </Navigator>
  );
}

export function EditAssetBackedLoanScreen(props: Props) {
  useAssetHeader(useAssetBackedLoanScreenQuery(props).asset, props.setNavigationOptions);
  return <EditAssetBackedLoanTabs {...props} />;
}
