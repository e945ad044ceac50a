/*
 * Holds the learning library and the pages reached from it: one per category and one for the whole
 * library. The library is the first screen and hides the stack header, while the others share a
 * centred header with a back arrow. Each category page is the same kind of wrapper with a
 * different fixed category.
 */
import { HeaderArrow } from '~/component-library';
import type { FinEdCategory } from '~/models/learning/vocabulary';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { Learning } from '~/screens/learning/library/Learning';
import { LearningCenterHeader } from '~/screens/learning/library/LearningCenterHeader';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';
import { useHeaderStyles } from '../useHeaderStyles';

const { Navigator, Screen } = createStackNavigator();

/**
 * Wraps the library in its frame by hand and ignores the screen props, so params sent to this
 * route have no effect on it.
 */
const LibraryScreen = () => (
  <ScreenWrapper_Deprecated
    type="full"
    route={Route.Home_Learning}
    statusBarColor="transparent"
    backgroundColor="qz-color-surface-subtle"
  >
    <Learning />
  </ScreenWrapper_Deprecated>
);

/**
 * Returns the second argument of fullScreen for one category. The category is fixed when the
 * module loads and doesn't come from the route's params.
 */
const showing = (category: FinEdCategory) => ({
  // Asks for the navigation object alone, so the same function fits all four category routes
  // whatever their params are.
  props: ({ navigation }: Pick<ScreenProps, 'navigation'>) => ({
    category,
    setNavigationOptions: navigation.setOptions,
    goBack: navigation.goBack,
  }),
});

const Budgeting = fullScreen(Route.Learning_Budgeting, showing('budgeting'));
const Debt = fullScreen(Route.Learning_Debt, showing('debt'));
const Credit = fullScreen(Route.Learning_Credit, showing('credit'));
const Investing = fullScreen(Route.Learning_Investing, showing('investing'));
/**
 * The filter is optional. Opened without params, the page gets initialFilter undefined.
 */
const AllContent = fullScreen(Route.Learning_AllContent, {
  props: ({ route }) => ({ initialFilter: route.params?.initialFilter }),
});

/**
 * The shared options are built per screen. The spread of the bare header comes first, so the
 * alignment, background and back arrow set after it win over its values.
 */
export function LearningTabNavigator() {
  const header = useBareHeader();
  const { headerSecondary } = useHeaderStyles();
  return (
    <Navigator
      screenOptions={({ navigation }) => ({
        ...header,
        headerTitleAlign: 'center',
        headerStyle: headerSecondary,
        // Uses the navigation object that the stack passes for the screen being drawn, so the
        // arrow acts from that screen.
        headerLeft: () => <HeaderArrow direction="left" onPress={() => navigation.goBack()} />,
      })}
    >
      <Screen
        name={Route.Home_Learning}
        component={LibraryScreen}
        options={{ headerShown: false }}
      />
      <Screen name={Route.Learning_Budgeting} component={Budgeting} />
      <Screen name={Route.Learning_Debt} component={Debt} />
      <Screen name={Route.Learning_Credit} component={Credit} />
      <Screen name={Route.Learning_Investing} component={Investing} />
      <Screen
        name={Route.Learning_AllContent}
        component={AllContent}
        options={{ headerTitle: () => <LearningCenterHeader headerText="Learning Library" /> }}
      />
    </Navigator>
  );
}
