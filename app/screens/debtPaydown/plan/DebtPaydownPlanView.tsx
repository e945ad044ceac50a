/*
 * Draws the frame of the plan page: a gradient, a header with a back button laid over it, and the
 * tabs below. The route's parameters pass through to the tab navigator unchanged. One `goHome`
 * serves the back button and the tabs, and it returns to the first screen of the stack.
 */
import { StackActions } from '@react-navigation/native';
import { BackButton_Deprecated, Box, GradientSurfaceSunbeam, Row, Text } from '~/component-library';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useOnce } from '~/utilities/react/useOnce';
import { DebtPaydownPlanViewNavigator } from './DebtPaydownPlanViewNavigator';

/**
 * Text and icons in the header lie on the gradient, so they use the light color that does not
 * follow the theme.
 */
const LIGHT = 'qz-color-text-alwaysLight';

/**
 * Only the title has the header role; the outlined label beside it is plain text.
 */
const DebtPaydownScreenTitle = () => (
  <Row alignItems="center" gap={1.25}>
    <Text.LabelLarge color={LIGHT} accessibilityRole="header">
      Pay off debt
    </Text.LabelLarge>
    <Box
      ph={1}
      b={1}
      borderColor="qz-color-border-alwaysLight"
      borderRadius="qz-dimension-border-radius-large"
    >
      <Text.CaptionRegular color={LIGHT}>Beta</Text.CaptionRegular>
    </Box>
  </Row>
);

export function DebtPaydownPlanView({
  route,
  navigation,
}: ScreenProps<Route.HomeStack_DebtManagerPaydownPlan>) {
  // Each of the two tabs calls `goHome` when the plan is deleted. A second call would also close
  // the modals above the home stack.
  const once = useOnce();
  // The back button shares this guard with the tabs, so a tap followed by a deletion callback
  // still counts as two calls of the same `goHome`.
  const goHome = () => once(() => navigation.dispatch(StackActions.popToTop()));
  return (
    <ScreenWrapper_Deprecated
      type="full"
      route={Route.HomeStack_DebtManagerPaydownPlan}
      statusBarColor="transparent"
      backgroundColor="qz-color-surface-subtle"
    >
      <GradientSurfaceSunbeam height={375} />
      <HomeScreenPseudoHeader
        headerLeft={<BackButton_Deprecated color="qz-color-icon-alwaysLight" onPress={goHome} />}
        title={<DebtPaydownScreenTitle />}
      />
      <DebtPaydownPlanViewNavigator {...route.params} goHome={goHome} />
    </ScreenWrapper_Deprecated>
  );
}
