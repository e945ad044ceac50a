/**
 * Converts the user's group in an experiment to flags. If `inAnyActivationCohort` is true, the app
 * offers a spend limit.
 */
export function getSpendMonitorActivation(slug: string | undefined) {
  const is = (variant: string) => slug === `spend-monitor-activation_${variant}`;
  const deoActivation = is('dynamic-extended-onboarding');
  const inAppNoActivationFlow = is('in-app-no-activation');
  const inAppWithActivationFlow = is('in-app-with-activation');
  const standaloneOnboarding = is('standalone-onboarding');
  const showInAppActivationFlow = deoActivation || inAppWithActivationFlow || standaloneOnboarding;
  return {
    deoActivation,
    inAppNoActivationFlow,
    inAppWithActivationFlow,
    standaloneOnboarding,
    showInAppActivationFlow,
    inAnyActivationCohort: showInAppActivationFlow || inAppNoActivationFlow,
  };
}
