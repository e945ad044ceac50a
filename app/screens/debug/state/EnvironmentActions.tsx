/*
 * Shows the current environment and offers a switch to each of the others, plus a way to join a
 * test cohort where `canJoinCohorts` allows it. A press only opens a confirmation, and `switchTo`
 * runs when the user accepts. Its three steps depend on their order: log out, change the
 * environment, then force a new GraphQL client.
 */
import { Text } from '~/component-library';
import { ENVIRONMENTS, type Environment } from '~/config/environments';
import { getCurrentEnvironment } from '~/config/getCurrentEnvironment';
import { switchEnvironments } from '~/config/switchEnvironments';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { bumpGraphqlCacheKey } from '~/state/slices/session/bumpGraphqlCacheKey';
import { logOut } from '~/state/slices/session/logOut';
import { canJoinCohorts } from '../blocks/canJoinCohorts';
import { DebugActionButton, DebugActions } from '../blocks/DebugActionButton';

function switchTo(environment: Environment): void {
  // Logs out first, so that the logout request goes to the old environment.
  logOut();
  // Has to come before the cache key is bumped, so that the client created afterwards picks up the
  // new address.
  switchEnvironments(environment);
  // Forces a new GraphQL client. The logout may already have created one, but with the address of
  // the old environment.
  bumpGraphqlCacheKey();
}

/**
 * Warns about the new login before anything changes. The Cancel button has no handler, so it
 * leaves the session and environment as they are.
 */
const askToSwitch = (environment: Environment) =>
  showAlert({
    title: `Switch to ${environment}?`,
    message: 'Warning: switching environments will require you to log in again',
    buttons: [
      {
        text: 'Yes, Switch Environment',
        variant: 'warning',
        shouldWait: false,
        // The environment is fixed when the alert is built, so the switch goes to the one named in
        // the title.
        onPress: () => switchTo(environment),
      },
      { text: 'Cancel', variant: 'secondary' },
    ],
  });

/**
 * Yields false, which React renders as nothing, where cohorts cannot be joined. The text in
 * `EnvironmentActions` uses the same check to tell the user to switch to staging.
 */
const JoinCohortButton = () =>
  canJoinCohorts() && (
    <DebugActionButton
      label="Join Cohort For Testing"
      onPress={() => void openModal(Route.AppModal_JoinCohortForTesting)}
    />
  );

export function EnvironmentActions() {
  // Read on each render and used both for the text and to leave the current environment out of the
  // buttons.
  const current = getCurrentEnvironment();
  return (
    <DebugActions>
      <Text.ParagraphRegular color="qz-color-text-subtle">
        {`You are in ${current}.${canJoinCohorts() ? '' : ' Switch to staging to join a cohort.'}`}
      </Text.ParagraphRegular>
      {ENVIRONMENTS.filter((environment) => environment !== current).map((environment) => (
        <DebugActionButton
          key={environment}
          label={`Switch to ${environment}`}
          onPress={() => void askToSwitch(environment)}
        />
      ))}
      <JoinCohortButton />
    </DebugActions>
  );
}
