import { useMemo } from 'react';
import { ScrollView } from 'react-native';
import { Box } from '~/component-library';
import { InspectorContext, type InspectorOptions } from './InspectorContext';
import { ValueCategorizer } from './ValueCategorizer';

interface Props extends InspectorOptions {
  value: unknown;
  /** Whether to show the properties of a plain object without the braces around them. */
  flattenTopObject?: boolean;
  autoExpandDepth?: number;
}

/** Shows any value as a tree whose lines open and close. */
export function ValueInspector({
  value,
  flattenTopObject = true,
  autoExpandDepth = flattenTopObject ? 1 : 0,
  renderCollapsed,
  calculateKey,
}: Props) {
  const level = flattenTopObject ? 0 : 1;
  const settings = useMemo(
    () => ({ level, autoExpandDepth, renderCollapsed, calculateKey }),
    [level, autoExpandDepth, renderCollapsed, calculateKey],
  );
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator persistentScrollbar tabIndex={0}>
      <Box minWidth={1000} maxWidth={2000} p={2} testID="value_inspector">
        <InspectorContext value={settings}>
          <ValueCategorizer value={value} />
        </InspectorContext>
      </Box>
    </ScrollView>
  );
}
