/*
 * Explains push notifications during onboarding and then asks for the system permission. Users
 * with reduced motion get a static page with the buttons at once, while others watch an example
 * animation, get a short pause and then see the permission page. Both routes end in the same
 * question component, where Continue opens the system request and "Not Now" skips it. The outer
 * component does the work common to both routes: recording that the prompt was seen and dismissing
 * the keyboard.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Keyboard } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import {
  Box,
  Icon,
  Link,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
  Text,
  useMediaQueries,
  useReducedMotion,
} from '~/component-library';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { requestForPushNotificationPermission } from '~/state/notifications/requestPushPermission';
import { setAndroidMiscBackground } from '~/state/slices/appState/setAndroidBackground';
import { setLastSeenEnablePushNotificationModal } from '~/state/slices/session/setLastSeenEnablePushNotificationModal';
import { getStore } from '~/state/store/getStore';
import { useBusy } from '~/utilities/react/useBusy';
import { useTimeout } from '~/utilities/react/useTimeout';
import { OnboardingPushExamplesAnimation } from './OnboardingPushExamplesAnimation';
import { NotificationCenter, NotificationPermissionsAndroid } from './pictures';

const PAGE = 'qz-color-surface-subtle';
const EXAMPLES_TITLE = 'Never miss an update about...';

interface Props {
  onComplete: () => void;
  onSkip: () => void;
}

/**
 * Turns the callback-style request into a promise. It resolves with no value when the callback
 * fires, so callers learn that the request has finished but not whether permission was granted.
 * The status is read from the store at call time, not at render time.
 */
const askSystem = () =>
  new Promise<void>((onComplete) => {
    // Gives the user more time before the app locks, because the permission dialog puts the app in
    // the background.
    setAndroidMiscBackground(true);
    const currentStatus = getStore().getState().session.pushNotificationStatus;
    requestForPushNotificationPermission({ currentStatus, onComplete });
  });

const Title = ({ title }: { title: string }) => (
  <ScreenTitle
    mh={3}
    mb={3}
    mt={useMediaQueries().isSmallScreen ? 8 : 13}
    align="left"
    title={title}
  />
);

/**
 * `onComplete` waits for the permission request to finish, whereas `onSkip` runs directly and
 * never opens the dialog. The busy flag is left out because the button shows no loading state.
 */
function Question({ onComplete, onSkip, children }: Props & { children: ReactNode }) {
  const [, run] = useBusy();
  return (
    <ScrollBoxWithFooter_Deprecated
      color={PAGE}
      footerColor={PAGE}
      footer={
        <OnboardingFooterButton
          label="Continue"
          background={PAGE}
          footerButtonMarginBottom={2}
          onPress={() => void run(() => askSystem().then(onComplete))}
          link={<Link variant="primary" alignSelf="center" label="Not Now" onPress={onSkip} />}
        />
      }
    >
      {children}
    </ScrollBoxWithFooter_Deprecated>
  );
}

function Phone({ children }: { children?: ReactNode }) {
  // Caps the layout on wide screens. A screen 390 wide gives a picture of 358 by 487.5, and one
  // 600 wide gives 448 by 600, since the height is taken before the 32 is subtracted.
  const width = Math.min(useMediaQueries().screenWidth, 480);
  return (
    <NotificationCenter width={width - 32} height={width * 1.25}>
      {children}
    </NotificationCenter>
  );
}

const OnboardingNotificationPushStatic = (props: Props) => (
  <Question {...props}>
    <Title title={EXAMPLES_TITLE} />
    <Phone />
  </Question>
);

function Arrow() {
  const offset = useSharedValue(0);
  // Moves between 0 and -10 and back without end: -1 means no repeat limit and true reverses each
  // pass, so a full cycle takes one second.
  useEffect(() => offset.set(withRepeat(withTiming(-10, { duration: 500 }), -1, true)), [offset]);
  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: 68 }, { translateY: offset.get() }],
  }));
  return (
    <Animated.View style={style}>
      <Box
        width={45}
        height={45}
        alignItems="center"
        justifyContent="center"
        backgroundColor="qz-color-fill-brand"
        style={{ borderRadius: 25 }}
      >
        <Icon name="arrowUpward" color="qz-color-icon-alwaysLight" />
      </Box>
    </Animated.View>
  );
}

function OnboardingNotificationPushAnimation(props: Props) {
  const [phase, setPhase] = useState<'examples' | 'reading' | 'permission'>('examples');
  // The delay is set just for 'reading', leaving the last example on view for two seconds. In the
  // other phases it is null, so the move to 'permission' depends on the animation first reporting
  // completion.
  useTimeout(() => setPhase('permission'), phase === 'reading' ? 2000 : null);
  // 'examples' and 'reading' share this branch, so the animation stays mounted during the pause
  // instead of restarting. Neither phase offers a button.
  if (phase !== 'permission') {
    return (
      <Box flex={1} overflow="hidden" backgroundColor={PAGE}>
        <Title title={EXAMPLES_TITLE} />
        <Phone>
          <OnboardingPushExamplesAnimation onComplete={() => setPhase('reading')} />
        </Phone>
      </Box>
    );
  }
  return (
    <Question {...props}>
      <Title title="Never miss important, personalized updates" />
      <Box alignItems="center" gap={2} pb={2}>
        <NotificationPermissionsAndroid />
        <Arrow />
        <Text.LabelRegular ml={5}>{'Tap "Allow" on the next screen'}</Text.LabelRegular>
      </Box>
    </Question>
  );
}

export function OnboardingNotificationFork(props: Props) {
  // Runs once per mount because of the empty dependency list. `void` discards the return value,
  // which React would otherwise take for a cleanup function.
  useEffect(() => void setLastSeenEnablePushNotificationModal(Date.now()), []);
  useTimeout(() => Keyboard.dismiss(), 400);
  return useReducedMotion() ? (
    <OnboardingNotificationPushStatic {...props} />
  ) : (
    <OnboardingNotificationPushAnimation {...props} />
  );
}
