import { Pressable, Row, Text } from '~/component-library';

export interface TabsProps<Key extends string> {
  /** The tabs appear in the order in which this object lists them. */
  tabs: Record<Key, { label: string }>;
  selected: Key;
  setSelected: (key: Key) => void;
}

/** Shows tabs of equal width. The selected one is underlined. */
export const TabGroup = <Key extends string>({ tabs, selected, setSelected }: TabsProps<Key>) => (
  <Row bb={1} borderColor="qz-color-border-default" accessibilityRole="tablist">
    {(Object.keys(tabs) as Key[]).map((key) => (
      <Pressable
        key={key}
        flex={1}
        pt={2}
        pb={1.5}
        alignItems="center"
        bb={3}
        borderColor={key === selected ? 'qz-color-border-bold' : 'transparent'}
        haptic
        pressedStyle="none"
        accessibilityRole="tab"
        accessibilityLabel={`${tabs[key].label} breakdown`}
        accessibilityState={{ selected: key === selected }}
        onPress={() => setSelected(key)}
      >
        <Text.LabelSmall>{tabs[key].label}</Text.LabelSmall>
      </Pressable>
    ))}
  </Row>
);
