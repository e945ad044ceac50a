/*
 * Checks that the carousel moves to a valid page when its data shrinks. The test uses only the
 * accessibility actions and the spoken position of the dots: it turns to the last page, removes
 * that page, and then turns back once.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { PagedCarousel } from './PagedCarousel';

test('if the current page is the last one and is removed, the carousel shows the page before it', async () => {
  // Filled in when `Pages` renders, so that the test can change the data from outside the
  // component.
  let setPages: (pages: string[]) => void = () => {};
  function Pages() {
    const [pages, set] = useState(['Rent', 'Gym', 'Phone']);
    setPages = set;
    return (
      <PagedCarousel
        data={pages}
        keyExtractor={(page) => page}
        getPageLabel={(page) => page}
        accessibilityLabel="Bills"
        width={300}
        height={100}
        renderItem={({ item }) => <Text.LabelRegular>{item}</Text.LabelRegular>}
      />
    );
  }
  await renderScreen(Pages, { route: Route.Home_Dashboard });
  const turn = (actionName: string) =>
    fireEvent(screen.getByLabelText('Bills'), 'accessibilityAction', {
      nativeEvent: { actionName },
    });
  const getPlace = () => screen.getByLabelText('Bills').props.accessibilityValue.text as string;
  // The third turn has no effect, because there are only three pages.
  for (let turns = 0; turns < 3; turns += 1) await turn('increment');
  expect(getPlace()).toBe('Phone, 3 of 3');
  await act(async () => setPages(['Rent', 'Gym']));
  expect(getPlace()).toBe('Gym, 2 of 2');
  // The third turn asked for page 3, but this turn starts from page 1, the highest one left. It
  // therefore reaches page 0 at once, without first counting down through pages that no longer
  // exist.
  await turn('decrement');
  expect(getPlace()).toBe('Rent, 1 of 2');
});
