/*
 * Shows a short survey in a sheet: a score, then a reason, then thanks. The score travels in the
 * route parameters from step to step, while the callback that ends the survey comes from the
 * parent through a context. Each step is wrapped in `Step`, which handles tracking and scrolling.
 */
import { createContext, type ReactNode, use } from 'react';
import { Box, KeyboardScrollBox } from '~/component-library';
import { useScreenTracking } from '~/navigation/frames/tracking/useScreenTracking';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { createStackNavigator } from '../createStackNavigator';
import { screenFor } from '../screenFor';

const { Navigator, Screen } = createStackNavigator();

/**
 * A stack fills its parent instead of growing with its content, so the box around it needs a
 * height. `flexShrink` lets the box get smaller where there is less room.
 */
const HEIGHT = 445;
/**
 * The navigator creates the screens itself, so `onDone` can't be handed to them as a prop. The
 * empty default only applies outside the provider.
 */
const OnDone = createContext(() => {});

const NpsQuantitativeInput = screenFor(Route.NpsFeedback_ScorePrompt);
const NpsQualitativeInput = screenFor(Route.NpsFeedback_QualitativeInput);
const NpsDone = screenFor(Route.NpsFeedback_Done);

/**
 * With `handled`, a tap on a button works at once while the keyboard is open, instead of only
 * closing the keyboard.
 */
function Step({ route, children }: { route: Route; children: ReactNode }) {
  useScreenTracking(route, 'sheet');
  return (
    <KeyboardScrollBox
      flex={1}
      backgroundColor="qz-color-fill-default"
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </KeyboardScrollBox>
  );
}

// Each step replaces the previous one, so that the user can't go back and send the answer a second
// time.
const ScorePrompt = ({ navigation }: ScreenProps) => (
  <Step route={Route.NpsFeedback_ScorePrompt}>
    <NpsQuantitativeInput
      onDone={use(OnDone)}
      onContinue={(score) => navigation.replace(Route.NpsFeedback_QualitativeInput, { score })}
    />
  </Step>
);

/**
 * Hands on its own parameters unchanged: a score of 9 arrives as `{ score: 9 }` and reaches the
 * last step the same way.
 */
const Reason = ({
  route: { params },
  navigation,
}: ScreenProps<Route.NpsFeedback_QualitativeInput>) => (
  <Step route={Route.NpsFeedback_QualitativeInput}>
    <NpsQualitativeInput
      score={params.score}
      onContinue={() => navigation.replace(Route.NpsFeedback_Done, params)}
    />
  </Step>
);

const Thanks = ({ route }: ScreenProps<Route.NpsFeedback_Done>) => (
  <Step route={Route.NpsFeedback_Done}>
    <NpsDone score={route.params.score} onDone={use(OnDone)} />
  </Step>
);

/**
 * Header and swipe are off, so neither offers a way out of a step. The first and last steps can
 * end the survey through `onDone`.
 */
export const NpsFeedbackNavigator = ({ onDone }: { onDone: () => void }) => (
  <OnDone value={onDone}>
    <Box height={HEIGHT} flexShrink={1}>
      <Navigator screenOptions={{ headerShown: false, gestureEnabled: false }}>
        <Screen name={Route.NpsFeedback_ScorePrompt} component={ScorePrompt} />
        <Screen name={Route.NpsFeedback_QualitativeInput} component={Reason} />
        <Screen name={Route.NpsFeedback_Done} component={Thanks} />
      </Navigator>
    </Box>
  </OnDone>
);
