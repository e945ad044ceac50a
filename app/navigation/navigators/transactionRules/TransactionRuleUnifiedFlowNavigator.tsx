/*
 * Builds the modal flow in which a user edits a transaction rule, previews it and confirms it. The
 * main screen leads to an editor for one filter or update at a time, and the editors go back to it
 * when done. The navigator shows a loader until the rule is available, then hands it to the main
 * screen through initial params. The caller's `onSave` travels in route params from the flow to
 * the main screen and on to the confirmation, which calls it.
 */
import { AppModalCloseButton_Deprecated, OverlayHost } from '~/component-library';
import { areFiltersEmpty, areUpdatesEmpty } from '~/models/transactionRules/emptiness';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useEditedRule } from '~/screens/transactionRules/useEditedRule';
import { setVisibleTransactionRuleIds } from '~/state/slices/transactionRuleList/setVisibleTransactionRuleIds';
import { createStackNavigator } from '../createStackNavigator';
import { ModalLoader } from '../ModalLoader';
import { fullScreen } from '../screenEntry';
import { useFlowHeader } from '../useFlowHeader';

const { Navigator, Screen } = createStackNavigator();

const FLOW = Route.AppModal_TransactionRulesUnifiedFlow;

const frame = {
  statusBarColor: 'qz-component-screenNavigation-fill-primary',
  backgroundColor: 'qz-color-surface-default',
} as const;

/**
 * Turns route params and navigation into plain callbacks, so the screen itself needs to know no
 * routes. `params` may be undefined, hence the optional access.
 */
const Create = fullScreen(Route.TransactionRuleUnifiedFlow_Create, {
  frame,
  props: ({ route: { params }, navigation, closeModal }) => ({
    rule: params?.rule,
    transactionId: params?.transactionId,
    // The confirmation reads only its own params, so `onSave` has to be passed on here or it would
    // be lost.
    onContinue: () =>
      navigation.navigate(Route.TransactionRuleUnifiedFlow_Confirm, { onSave: params?.onSave }),
    // Takes the rule from the caller, because the preview gets its content from route params
    // alone.
    onPreview: (rule) => navigation.navigate(Route.TransactionRuleUnifiedFlow_Preview, { rule }),
    onFilterByName: () => navigation.navigate(Route.TransactionRuleUnifiedFlow_Filters_ByName),
    onFilterByAmount: () => navigation.navigate(Route.TransactionRuleUnifiedFlow_Filters_ByAmount),
    onFilterByDate: () => navigation.navigate(Route.TransactionRuleUnifiedFlow_Filters_ByDate),
    onFilterByAccount: () =>
      navigation.navigate(Route.TransactionRuleUnifiedFlow_Filters_ByAccount),
    onUpdateCategory: () =>
      navigation.navigate(Route.TransactionRuleUnifiedFlow_Updates_ChangeCategory),
    onUpdateRename: () => navigation.navigate(Route.TransactionRuleUnifiedFlow_Updates_Rename),
    onUpdateAssignToBill: () =>
      navigation.navigate(Route.TransactionRuleUnifiedFlow_Updates_AssignToBill),
    onUpdateIgnore: () => navigation.navigate(Route.TransactionRuleUnifiedFlow_Updates_Ignore),
    onUpdateTags: () => navigation.navigate(Route.TransactionRuleUnifiedFlow_Updates_ApplyTags),
    onRemove: closeModal,
    popModal: closeModal,
  }),
});

const Confirm = fullScreen(Route.TransactionRuleUnifiedFlow_Confirm, {
  frame,
  props: ({ route: { key, params }, navigation, closeModal }) => ({
    // Resetting the visible rules and calling `onSave` happen even if the user has left this
    // screen, because the rule is saved by then. Only the closing depends on where the user is.
    onConfirm: () => {
      setVisibleTransactionRuleIds('ALL');
      params?.onSave?.();
      // Closes the flow only if the user is still on this screen. If they went back while the rule
      // was being saved, they may be editing it again.
      const isStillHere = navigation.getState().routes.some((route) => route.key === key);
      // Compares keys, not names, because a reopened screen gets a new key. If the user goes back
      // during a save and opens the confirmation again, the first save finds its key gone and
      // leaves the flow open.
      return isStillHere ? closeModal() : undefined;
    },
  }),
});

const Preview = fullScreen(Route.TransactionRuleUnifiedFlow_Preview, {
  frame,
  // The params are the props: `{ rule }`, as set by `onPreview`.
  props: ({ route }) => route.params,
});

/**
 * The components are created once, when the module loads. Creating them during a render would give
 * React a new component type each time, and it would remount the open editor and drop its state.
 * `as const` keeps the literal route types that `fullScreen` receives.
 */
const EDITORS = (
  [
    [Route.TransactionRuleUnifiedFlow_Filters_ByName, 'Choose Name'],
    [Route.TransactionRuleUnifiedFlow_Filters_ByAmount, 'Choose Amount'],
    [Route.TransactionRuleUnifiedFlow_Filters_ByAccount, 'Choose Account'],
    [Route.TransactionRuleUnifiedFlow_Filters_ByDate, 'Choose Date'],
    [Route.TransactionRuleUnifiedFlow_Updates_AssignToBill, 'Assign to Bill'],
    [Route.TransactionRuleUnifiedFlow_Updates_ChangeCategory, 'Change Category'],
    [Route.TransactionRuleUnifiedFlow_Updates_Ignore, 'Ignore Transactions'],
    [Route.TransactionRuleUnifiedFlow_Updates_Rename, 'Rename'],
    [Route.TransactionRuleUnifiedFlow_Updates_ApplyTags, 'Apply Tags'],
  ] as const
).map(([route, title]) => ({
  route,
  title,
  component: fullScreen(route, {
    frame,
    // Ignores the second press of a double tap, because it would close the whole flow.
    props: ({ navigation }) => ({ onDone: () => navigation.isFocused() && navigation.goBack() }),
  }),
}));

/**
 * Belongs to the flow as a whole. The editors use their own button with `dismissModal={false}`,
 * which goes back one screen instead.
 */
const closeButton = () => <AppModalCloseButton_Deprecated routeName={FLOW} />;

export function TransactionRuleUnifiedFlowNavigator({
  route: { params },
}: ScreenProps<Route.AppModal_TransactionRulesUnifiedFlow>) {
  const headerOptions = useFlowHeader();
  // The navigator must not mount before the rule is there: initial params are read when the route
  // is created, so a rule that arrived later would not reach the main screen that way.
  const rule = useEditedRule(params?.rule);
  if (!rule) return <ModalLoader />;
  // Goes by the rule's content, not its ID: one filter or one update is enough for the title
  // 'Update Rule'.
  const isNew = areFiltersEmpty(rule.filter) && areUpdatesEmpty(rule.updates);
  // In `initialParams`, `rule` comes after the spread, so the resolved rule replaces the one the
  // caller passed, while `onSave` and `transactionId` go through unchanged.
  return (
    <OverlayHost>
      <Navigator screenOptions={headerOptions}>
        <Screen
          name={Route.TransactionRuleUnifiedFlow_Create}
          component={Create}
          initialParams={{ ...params, rule }}
          options={{
            headerTitle: isNew ? 'Create Rule' : 'Update Rule',
            // Overrides the back arrow from `headerOptions`, since this is the first screen of the
            // flow and has nothing to go back to.
            headerLeft: () => null,
            headerRight: closeButton,
          }}
        />
        <Screen
          name={Route.TransactionRuleUnifiedFlow_Confirm}
          component={Confirm}
          options={{ headerTitle: 'Confirm Changes', headerRight: closeButton }}
        />
        <Screen
          name={Route.TransactionRuleUnifiedFlow_Preview}
          component={Preview}
          options={{ headerTitle: 'Preview' }}
        />
        {EDITORS.map(({ route, title, component }) => (
          <Screen
            key={route}
            name={route}
            component={component}
            options={({ navigation }) => ({
              headerTitle: title,
              // The tags editor gets no button here, because the condition gives false and React
              // renders nothing for it.
              headerRight: () =>
                route !== Route.TransactionRuleUnifiedFlow_Updates_ApplyTags && (
                  <AppModalCloseButton_Deprecated
                    routeName={FLOW}
                    dismissModal={false}
                    onClose={() => navigation.goBack()}
                  />
                ),
            })}
          />
        ))}
      </Navigator>
    </OverlayHost>
  );
}
