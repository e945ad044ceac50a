/*
 * Checks the icon registry as a whole: that each name leads to a drawing with content, and that
 * category keys spelled differently from their drawing still point to the intended one.
 */
import { render } from '@testing-library/react-native';
import { createElement } from 'react';
import { G, Svg } from 'react-native-svg';
import { baseIcons } from './generated/baseIcons';
import { ICONS, type IconName } from './ICONS';

// Has a long timeout, because the first run compiles a module for each icon.
test('every icon name renders a drawing', async () => {
  const names = Object.keys(ICONS) as IconName[];
  const { root } = await render(
    <Svg>
      {names.map((name) => (
        <G key={name} id={name}>
          {createElement(ICONS[name], { color: '#111111' })}
        </G>
      ))}
    </Svg>,
  );
  // Collects the failing names instead of stopping at the first one, so a failure lists them all.
  // A name whose group is not found counts as empty too, because its length is then undefined.
  const empty = names.filter(
    (name) => !root?.queryAll(({ props }) => props.name === name)[0]?.children.length,
  );
  expect(empty).toEqual([]);
}, 60_000);

test.each([
  ['dining_drinks', 'diningDrinks'],
  ['business_expense', 'business'],
  ['software', 'softwareTech'],
  ['transfer', 'internalTransfer'],
  ['tax_deductable', 'taxDeductible'],
  ['baby_bottle', 'babyBottle'],
  ['cloud', 'networkCloud'],
  ['jesus_fish', 'ichthys'],
  ['jewish_star', 'starOfDavid'],
  ['ying_yang', 'yinYang'],
  ['everything', 'everythingElse'],
  ['everything-else', 'everythingElse'],
  ['other', 'uncategorized'],
  ['uncategorized', 'uncategorized'],
] as const)('the category key %s shows the icon %s', (key, drawing) => {
  // Compares the component itself, so a different component with an identical picture would fail.
  expect(ICONS[key]).toBe(baseIcons[drawing]);
});
