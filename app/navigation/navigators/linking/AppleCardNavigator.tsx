import { AppModalCloseButton_Deprecated, OverlayHost } from '~/component-library';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import type { AppleCardParams } from '~/screens/AppleCard/AppleCardParams';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import type { ScreenProps } from '../screenTypes';
import { useHeaderStyles } from '../useHeaderStyles';

const { Navigator, Screen } = createStackNavigator();

const frame = {
  statusBarColor: 'qz-component-screenNavigation-fill-primary',
  backgroundColor: 'qz-color-surface-default',
} as const;

const page = (route: Route) =>
  fullScreen(route, {
    frame,
    props: ({ route: { params } }) => ({
      ...params,
      goBack: () => closeAppModal(Route.AppModal_AppleCard),
    }),
  });

const Connect = page(Route.AppleCardConnect);
const Import = page(Route.AppleCardImport);
const ImportInstructions = page(Route.AppleCardImportInstructions);

const FIRST_SCREENS = {
  connect: Route.AppleCardConnect,
  import: Route.AppleCardImport,
  'import-instructions': Route.AppleCardImportInstructions,
};

/** Accounts that are filled with statement files: making one, and importing into it. */
export function AppleCardNavigator({ route: { params } }: ScreenProps<AppleCardParams>) {
  const { headerPrimary } = useHeaderStyles();
  const isOverBankPicker =
    params.mode === 'connect' ||
    (params.mode === 'import-instructions' && params.fromConnectAccount);
  return (
    <OverlayHost>
      <Navigator
        initialRouteName={FIRST_SCREENS[params.mode]}
        screenOptions={{
          headerTitle: '',
          headerStyle: headerPrimary,
          headerBackVisible: false,
          headerLeft: () => null,
          headerRight: () => (
            <AppModalCloseButton_Deprecated
              routeName={Route.AppModal_AppleCard}
              onClose={() => {
                if (isOverBankPicker) void closeAppModal(Route.AppModal_ConnectAccount);
              }}
            />
          ),
        }}
      >
        <Screen name={Route.AppleCardConnect} component={Connect} initialParams={params} />
        <Screen name={Route.AppleCardImport} component={Import} initialParams={params} />
        <Screen
          name={Route.AppleCardImportInstructions}
          component={ImportInstructions}
          initialParams={params}
        />
      </Navigator>
    </OverlayHost>
  );
}
