/*
 * Lists the recorded startup spans, longest first, with their durations in milliseconds.
 */
import { Text } from '~/component-library';
import { getStartupPerformanceSpans } from '~/startup/startupPerformance';
import { DebugActions } from '../blocks/DebugActionButton';

export function StartupPerformance() {
  // A span without an `endTime` ends at its own start, so its duration is 0 and reads as N/A. A
  // span from 100 to 350.5 reads "250.50ms".
  const rows = getStartupPerformanceSpans()
    .map(([name, { startTime, endTime = startTime }]) => ({ name, duration: endTime - startTime }))
    .sort((a, b) => b.duration - a.duration);
  return (
    <DebugActions>
      <Text.HeadingRegular accessibilityRole="header">
        Startup spans by duration
      </Text.HeadingRegular>
      {rows.map(({ name, duration }) => (
        <Text.ParagraphRegular key={name}>
          {`${duration === 0 ? 'N/A' : duration.toFixed(2)}ms: ${name}`}
        </Text.ParagraphRegular>
      ))}
    </DebugActions>
  );
}
