/*
 * Shows a short flow of two pages, an entry page and a confirmation, either inside onboarding or
 * as a modal. The host's `entryPoint` and `onContinue` reach the entry page as initial parameters,
 * and the entry page hands them on when it opens the confirmation. Wherever `onContinue` is
 * missing, closing the modal takes its place.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { CloseButton_Deprecated, HeaderButton_Deprecated } from '~/component-library';
import type { ChallengeEntryPoint } from '~/models/challenges/Challenge';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenWith } from '~/navigation/helpers/ScreenProps';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useHeaderStyles } from '../useHeaderStyles';

export interface ChallengesHost {
  entryPoint: ChallengeEntryPoint;
  /** Opens the next step of onboarding. If undefined, the modal closes instead. */
  onContinue?: (() => void) | undefined;
}

export interface ChallengesParams extends ChallengesHost {
  initialRouteName?: Route.ChallengesEntry | Route.ChallengesConfirmation;
}

const { Navigator, Screen } = createStackNavigator();

const Entry = fullScreen(Route.ChallengesEntry, {
  props: ({ route: { params }, navigation, closeModal }) => ({
    entryPoint: params.entryPoint,
    // Replaces the entry page, so that the user can't go back to it from the confirmation. Passes
    // on the same parameters, because the confirmation has no initial ones and would otherwise
    // lose `onContinue`.
    onContinue: () => navigation.replace(Route.ChallengesConfirmation, params),
    onSkipConfirmation: params.onContinue ?? closeModal,
  }),
});

/**
 * The parameters are undefined if the navigator starts on this page. Its button then closes the
 * modal.
 */
const Confirmation = fullScreen(Route.ChallengesConfirmation, {
  props: ({ route: { params }, closeModal }) => ({
    onContinue: params?.onContinue ?? closeModal,
  }),
});

export function ChallengesNavigator({
  entryPoint,
  initialRouteName = Route.ChallengesEntry,
  onContinue,
}: ChallengesParams) {
  const { headerPrimary } = useHeaderStyles();
  const closeModal = useCloseModal();
  // Leaves by the same rule as the pages: continues onboarding if the host gave a callback, and
  // closes the modal otherwise. Only this way out is tracked as a skip.
  const skip = () => {
    trackEvent('Challenges Skipped', { entryPoint });
    if (onContinue) onContinue();
    else void closeModal();
  };
  const wayOut =
    entryPoint === 'onboarding' ? (
      <HeaderButton_Deprecated label="Skip" onPress={skip} />
    ) : (
      <CloseButton_Deprecated onPress={() => void closeModal()} />
    );

  return (
    <Navigator
      initialRouteName={initialRouteName}
      screenOptions={{
        title: '',
        headerStyle: headerPrimary,
        // Together with `headerBackVisible`, keeps the left side empty, so the entry page's only
        // header button is `wayOut` on the right.
        headerLeft: () => null,
        headerBackVisible: false,
      }}
    >
      <Screen
        name={Route.ChallengesEntry}
        component={Entry}
        initialParams={{ entryPoint, onContinue }}
        options={{ headerRight: () => wayOut }}
      />
      <Screen name={Route.ChallengesConfirmation} component={Confirmation} />
    </Navigator>
  );
}

export const ModalChallengesNavigator = ({ route }: ScreenWith<ChallengesParams>) => (
  <ChallengesNavigator {...route.params} />
);
