import { Pressable, Row, Text } from '~/component-library';
import type { TabsProps } from '../TabGroup';

/** Shows tabs as rounded buttons in the middle of a card. The selected one is filled. */
export const Tabs = <Key extends string>({ tabs, selected, setSelected }: TabsProps<Key>) => (
  <Row justifyContent="center" gap={1} mb={1} accessibilityRole="tablist">
    {(Object.keys(tabs) as Key[]).map((key) => (
      <Pressable
        key={key}
        ph={2}
        pv={1.5}
        borderRadius="qz-dimension-border-radius-round"
        backgroundColor={key === selected ? 'qz-component-chip-fill-primary' : undefined}
        haptic
        pressedStyle="none"
        accessibilityRole="tab"
        accessibilityState={{ selected: key === selected }}
        onPress={() => setSelected(key)}
      >
        <Text.Tracked color={key === selected ? 'qz-color-text-inverse' : 'qz-color-text-subtle'}>
          {tabs[key].label}
        </Text.Tracked>
      </Pressable>
    ))}
  </Row>
);
