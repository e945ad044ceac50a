/*
 * Supplies radio buttons, checkboxes, switches and sliders, both live and fixed. The controls take
 * their value from outside, so small wrapper components hold it in state and pass the setter as
 * the change handler. Disabled and purely visual examples use the controls directly with a
 * constant value. The same long text and links are reused for checkbox and switch, which makes
 * their wrapping comparable.
 */
import { useState } from 'react';
import { Checkbox, type CheckboxProps } from '../control/Checkbox';
import { Radio } from '../control/Radio';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { Slider } from '../slider/Slider';
import { Switch, type SwitchProps } from '../switch/Switch';
import { Text } from '../text/Text';
import type { GalleryFamily } from './GalleryFamily';
import { OnCover } from './OnCover';

const ignore = () => {};

/**
 * Mixes a normal link, a null entry and a link without `onPress`, so that `inlineLinks` is shown
 * with all three.
 */
const LINKS = [{ label: 'Terms of Service', onPress: ignore }, null, { label: 'Privacy Policy' }];
const LONG =
  'I agree that my savings are moved on the day after payday, and that I can change this at any time.';

/**
 * Holds one label for the whole group instead of a flag for each button. Choosing 'Daily' thereby
 * deselects 'Monthly' without further code, and two can never be selected together. The labels act
 * as value and key, so they must differ.
 */
function Choices() {
  const [chosen, setChosen] = useState('Monthly');
  return (
    <Row wrap gap={2} justifyContent="space-between">
      {['Monthly', 'Weekly', 'Daily'].map((label) => (
        <Radio
          key={label}
          label={label}
          isSelected={label === chosen}
          onPress={() => setChosen(label)}
        />
      ))}
    </Row>
  );
}

/**
 * Here `isChecked` is only the starting value. The local state is written after the spread and
 * overrides it; in the opposite order the box would stay at the value from the caller.
 */
function Check(props: Partial<CheckboxProps>) {
  // `??` replaces only a missing value, so `isChecked={false}` stays off, 'indeterminate' stays
  // mixed, and leaving it out starts checked. With `||`, false would turn into true.
  const [isChecked, setIsChecked] = useState<CheckboxProps['isChecked']>(props.isChecked ?? true);
  return <Checkbox {...props} isChecked={isChecked} onChange={setIsChecked} />;
}

/**
 * Works like `Check`: `isToggled` sets the start, on if left out, and the state takes over from
 * there.
 */
function Toggle(props: Partial<SwitchProps>) {
  const [isToggled, setIsToggled] = useState(props.isToggled ?? true);
  return <Switch {...props} isToggled={isToggled} onToggle={setIsToggled} />;
}

/**
 * The slider is given the constant 20 on every render, while the state feeds only the text beside
 * it. Both must start from the same number, or the text would disagree with the slider until the
 * first move.
 */
function Amount() {
  const [value, setValue] = useState(20);
  return (
    <Row gap={2} alignItems="center">
      <Slider
        maximumValue={100}
        step={5}
        value={20}
        onValueChange={setValue}
        accessibilityLabel="Share of savings"
        accessibilityUnits="percent"
      />
      <Text.LabelRegular>{value} %</Text.LabelRegular>
    </Row>
  );
}

/**
 * Controls without a visible label carry an `accessibilityLabel`, since a screen reader would
 * otherwise have no name for them.
 */
export const family: GalleryFamily = {
  title: 'Controls',
  variants: {
    radio: <Choices />,
    'radio with title, small, disabled, bare': (
      <Box gap={2}>
        <Radio title="Checking" label="Ends in 4021" isSelected onPress={ignore} />
        <Radio title="Savings" label="Ends in 7733" size="small" onPress={ignore} />
        <Radio title="Closed" label="No longer linked" isSelected isDisabled />
        <Row>
          <Radio accessibilityLabel="Bare" isSelected onPress={ignore} />
        </Row>
      </Box>
    ),
    checkbox: (
      <Row wrap gap={2} justifyContent="space-between">
        <Check label="Email" />
        <Check label="Mixed" isChecked="indeterminate" />
        <Check label="Off" isChecked={false} />
        <Checkbox label="Disabled" isChecked isDisabled onChange={ignore} />
      </Row>
    ),
    'checkbox with a long label and links': (
      <Check label={LONG} verticalAlign="top" inlineLinks={LINKS} layout="wrapped" />
    ),
    'on dark': (
      <OnCover>
        <Radio variant="primaryOnDark" title="Title" label="Label" isSelected onPress={ignore} />
        <Check variant="primaryOnDark" title="Title" label="Label" inlineLinks={LINKS} />
      </OnCover>
    ),
    switch: (
      <Box gap={3}>
        <Toggle title="Payday reminder" label="The day before your pay arrives" />
        <Toggle title="Weekly summary" isToggled={false} size="small" label="Every Monday" />
        <Toggle label={LONG} verticalAlign="top" inlineLinks={LINKS} />
        <Switch title="Disabled" isToggled isDisabled onToggle={ignore} />
        <Row>
          <Toggle accessibilityLabel="Bare" />
        </Row>
      </Box>
    ),
    slider: <Amount />,
    'disabled slider': (
      <Row>
        <Slider maximumValue={10} value={4} isDisabled accessibilityLabel="Disabled" />
      </Row>
    ),
  },
};
