/*
 * Renders pictograms through the public `Pictogram` component and checks the resulting native
 * tree: real drawings, unknown names, the round container and custom pictures. The tests read SVG
 * and style properties directly, so they depend on how `Pictogram` nests its elements.
 */
import { render } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { addLogSink } from '~/utilities/logger/logger';
import { getPictogramByName, type PictogramName } from './getPictogramByName';
import { pictograms } from './generated/pictograms';
import { Pictogram } from './Pictogram';

// Has a long timeout, because the first run compiles a module for each pictogram.
test('every pictogram name renders a drawing', async () => {
  const names = Object.keys(pictograms) as PictogramName[];
  const { getByTestId } = await render(
    <>
      {names.map((name) => (
        <View key={name} testID={name}>
          <Pictogram name={name} />
        </View>
      ))}
    </>,
  );
  // A drawing counts as present if at least one element below its wrapper has path data. Comparing
  // the names with an empty list makes a failure show which pictograms are blank.
  const empty = names.filter(
    (name) => !getByTestId(name).queryAll(({ props }) => typeof props.d === 'string').length,
  );
  expect(empty).toEqual([]);
}, 60_000);

test('an unknown pictogram name renders nothing and is logged once', async () => {
  const messages: string[] = [];
  const removeSink = addLogSink((entry) => messages.push(entry.message));
  const missing = 'noSuchPictogram' as PictogramName;

  // With a container, the result must still be null, not an empty circle.
  expect((await render(<Pictogram name={missing} hasContainer />)).toJSON()).toBeNull();
  expect((await render(<Pictogram name={missing} />)).toJSON()).toBeNull();
  // Every object inherits `toString`, so a plain property lookup would return a function here
  // instead of nothing.
  expect(getPictogramByName('toString')).toBeNull();
  // The missing name was rendered twice but appears once.
  expect(messages).toEqual([
    'Unknown Pictogram name: noSuchPictogram',
    'Unknown Pictogram name: toString',
  ]);
  removeSink();
});

test('a pictogram is smaller than its round container, which screen readers ignore', async () => {
  const { root } = await render(
    <Pictogram name="homeEquity" size={160} hasContainer accessibilityLabel="Your home" />,
  );
  expect(root?.props.accessibilityLabel).toBeUndefined();
  expect(root?.props.style).toMatchObject({ width: 160, height: 160, borderRadius: 9999 });
  // The container keeps the full 160 px, and the drawing gets 160 × 0.7 = 112 px. The label
  // belongs to the drawing, so it is not announced twice.
  expect(root?.children[0]).toMatchObject({
    props: { accessible: true, accessibilityLabel: 'Your home', bbWidth: 112, bbHeight: 112 },
  });
});

test('a custom picture replaces a pictogram only if no pictogram name is set', async () => {
  const picture = <Text>picture</Text>;
  const framed = await render(<Pictogram name="" isCustomPicto={picture} hasContainer />);
  expect(framed.root?.props.style).toMatchObject({ width: 80, height: 80 });
  // Without a label, the box hides its content from accessibility, and queries skip hidden
  // elements by default.
  expect(framed.getByText('picture', { includeHiddenElements: true })).toBeTruthy();

  // The query includes hidden elements, so null proves that the picture is absent.
  const named = await render(<Pictogram name="basicYes" isCustomPicto={picture} />);
  expect(named.queryByText('picture', { includeHiddenElements: true })).toBeNull();
});
