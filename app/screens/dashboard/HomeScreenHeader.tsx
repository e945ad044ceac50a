/*
 * Chooses the title of the home header: empty while data loads, an animated greeting, or just the
 * date line. The greeting requires a name that fits the screen's width, the `dashboardWelcome`
 * value and no streaks. `AnimatedTitle` then stacks one `AnimatedStep` per line and staggers their
 * delays.
 */
import { Box, HeaderTitle, useMediaQueries } from '~/component-library';
import { getNames } from '~/analytics/getNames';
import { getCurrentEnvironment } from '~/config/getCurrentEnvironment';
import { useAbTest } from '~/experiments/useAbTest';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { useRedux } from '~/state/store/useRedux';
import { AnimatedStep } from './AnimatedStep';
import { getDateLine, getGreetingSteps, getPeriodOfDay, hasRoomForGreeting } from './greeting';
import { useCurrentLocalDateTime } from './useCurrentLocalDateTime';

/**
 * Matches the 400 ms arrival plus the 5000 ms hold in `AnimatedStep`, so a line arrives just as
 * the one before it starts to leave. Change these times together.
 */
const STEP_MS = 5400;

const useCurrentMorningAfternoonOrEvening = () => getPeriodOfDay(useCurrentLocalDateTime());

/** Greets the user once, and then shows the date. */
function AnimatedTitle({ name, dateString }: { name: string; dateString: string }) {
  const period = useCurrentMorningAfternoonOrEvening();
  const isNewUser = useRedux((state) => state.session.signedUp);
  // Three steps would get delays of 0, 5400 and 10800 ms. Only the last one stays, so the header
  // doesn't end up empty.
  const steps = getGreetingSteps({
    firstName: getNames(name).firstName,
    period,
    isNewUser,
    dateLine: dateString,
  });
  return (
    <Box flex={4} alignSelf="stretch">
      {steps.map((title, index) => (
        <AnimatedStep
          key={index}
          title={title}
          delay={index * STEP_MS}
          stay={index === steps.length - 1}
        />
      ))}
    </Box>
  );
}

interface Props {
  name: string | null | undefined;
  fetching: boolean;
}

export function HomeScreenHeader({ name, fetching }: Props) {
  const { mediaWidth } = useMediaQueries();
  const isWelcome = useDismissedValue('dashboardWelcome');
  const hasStreaks = useAbTest('streaks');
  const dateLine = getDateLine(useCurrentLocalDateTime(), mediaWidth, getCurrentEnvironment());

  const isGreeted = !fetching && isWelcome && !hasStreaks;
  if (isGreeted && name && hasRoomForGreeting(name, mediaWidth)) {
    return <AnimatedTitle name={name} dateString={dateLine} />;
  }
  // The empty title during loading keeps the date from appearing briefly before a greeting
  // replaces it.
  return (
    <Box flexShrink={1}>
      <HeaderTitle visible title={fetching ? '' : dateLine} />
    </Box>
  );
}
