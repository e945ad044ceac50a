/*
 * Runs the Apple Card flow in a modal with three possible starting pages. The mode in the modal's
 * params picks the first page, and the params are given to that page alone. Each page closes the
 * modal through its goBack prop. The header's close button may also have to close the bank picker
 * modal beneath.
 */
import { AppModalCloseButton_Deprecated, OverlayHost } from '~/component-library';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen, type InModal } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';

const { Navigator, Screen } = createStackNavigator();

const frame = {
  statusBarColor: 'qz-component-screenNavigation-fill-primary',
  backgroundColor: 'qz-color-surface-default',
} as const;

/**
 * The spread comes first, so goBack is always closeModal even if the params hold a value of that
 * name. It leaves the modal rather than stepping back within this stack.
 */
const withGoBack = <Params,>({ route, closeModal }: { route: { params: Params } } & InModal) => ({
  ...route.params,
  goBack: closeModal,
});

const Connect = fullScreen(Route.AppleCardConnect, { frame, props: withGoBack });
const Import = fullScreen(Route.AppleCardImport, { frame, props: withGoBack });
const ImportInstructions = fullScreen(Route.AppleCardImportInstructions, {
  frame,
  props: withGoBack,
});

/**
 * Maps each mode to its first page. A new mode needs a key here, an initialParams condition below
 * and a screen.
 */
const FIRST_SCREENS = {
  connect: Route.AppleCardConnect,
  import: Route.AppleCardImport,
  'import-instructions': Route.AppleCardImportInstructions,
};

/** Lets the user create an account from statement files, and import more files later. */
export function AppleCardNavigator({ route: { params } }: ScreenProps<Route.AppModal_AppleCard>) {
  const header = useBareHeader();
  // True if the user came from the bank picker. Connect counts in every case, import-instructions
  // only with fromConnectAccount set, and import never does.
  const isOverBankPicker =
    params.mode === 'connect' ||
    (params.mode === 'import-instructions' && params.fromConnectAccount);
  return (
    <OverlayHost>
      <Navigator
        initialRouteName={FIRST_SCREENS[params.mode]}
        screenOptions={{
          ...header,
          headerRight: () => (
            <AppModalCloseButton_Deprecated
              routeName={Route.AppModal_AppleCard}
              onClose={() => {
                // Without this, closing here would bring the user back to the picker they had
                // already left. The result is dropped, so nothing waits for that modal to close.
                if (isOverBankPicker) void closeAppModal(Route.AppModal_ConnectAccount);
              }}
            />
          ),
        }}
      >
        <Screen
          name={Route.AppleCardConnect}
          component={Connect}
          initialParams={params.mode === 'connect' ? params : undefined}
        />
        <Screen
          name={Route.AppleCardImport}
          component={Import}
          initialParams={params.mode === 'import' ? params : undefined}
        />
        <Screen
          name={Route.AppleCardImportInstructions}
          component={ImportInstructions}
          initialParams={params.mode === 'import-instructions' ? params : undefined}
        />
      </Navigator>
    </OverlayHost>
  );
}
