/*
 * Shows a budget plan and the screens behind it as one stack inside an `OverlayHost`. `fullScreen`
 * wraps each screen once, at module level, and a `props` function there turns `route` and
 * `navigation` into the plain props of the screen. The navigator sets one header for the whole
 * stack, and a single screen can replace parts of it with its own `options`.
 */
import {
  AppModalCloseButton_Deprecated,
  HeaderArrow,
  Icon,
  OverlayHost,
  Pressable,
} from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';
import { useHeaderStyles } from '../useHeaderStyles';

const { Navigator, Screen } = createStackNavigator();

const frame = { statusBarColor: 'qz-component-screenNavigation-fill-tertiary' } as const;

const Manage = fullScreen(Route.Budget_ManageBudget, {
  frame,
  props: ({ route }) => ({ ...route.params }),
});

const Category = fullScreen(Route.Budget_TransactionCategoryV2, {
  // A function, because the tracked title comes from the route. It reads `route.params.title`
  // directly, so whoever opens this route must pass parameters.
  frame: ({ route }) => ({
    ...frame,
    screenTrackingProps: { transactionCategory: route.params.title },
  }),
  // `bind` keeps `this` attached when the screen calls `setOptions` as a bare function.
  props: ({ route, navigation }) => ({
    route,
    setNavigationOptions: navigation.setOptions.bind(navigation),
  }),
});

const Earnings = fullScreen(Route.Budget_EarningsMetaCategoryV2, {
  frame,
  // Unlike the category list, this route may be opened without parameters; `dates` is then
  // undefined.
  props: ({ route, navigation }) => ({
    metaCategory: 'earned' as const,
    dates: route.params?.dates,
    setNavigationOptions: navigation.setOptions.bind(navigation),
  }),
});

const OptionsButton = () => (
  <Pressable
    hitSlop={12}
    accessibilityLabel="Manage budget options"
    onPress={() => void openModal(Route.AppModal_ManageBudgetOptionMenu)}
  >
    <Icon name="moreHoriz" />
  </Pressable>
);

/** The budget plan, and the lists of transactions that the user can open from it. */
export function ManageBudgetNavigator({
  popAddBudgetOnLoad,
}: {
  popAddBudgetOnLoad?: boolean | undefined;
}) {
  const header = useBareHeader();
  const { headerTertiary } = useHeaderStyles();
  return (
    <OverlayHost>
      <Navigator
        initialRouteName={Route.Budget_ManageBudget}
        screenOptions={({ navigation }) => ({
          ...header,
          headerStyle: headerTertiary,
          headerTitleAlign: 'center',
          headerLeft: () => <HeaderArrow onPress={() => navigation.goBack()} />,
        })}
      >
        <Screen
          name={Route.Budget_ManageBudget}
          component={Manage}
          initialParams={{ popAddBudgetOnLoad }}
          options={{
            headerTitle: 'Manage Budget',
            // Replaces the shared back arrow, since the plan is the first screen of this stack.
            headerLeft: () => <OptionsButton />,
            headerRight: () => <AppModalCloseButton_Deprecated routeName={Route.AppModal_Budget} />,
          }}
        />
        <Screen name={Route.Budget_TransactionCategoryV2} component={Category} />
        <Screen
          name={Route.Budget_EarningsMetaCategoryV2}
          component={Earnings}
          options={{ headerTitle: 'Earnings' }}
        />
      </Navigator>
    </OverlayHost>
  );
}
