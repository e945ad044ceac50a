/*
 * Answers the first two of three quiz questions and checks the caption, the submit button and the
 * completion event along the way. Analytics is mocked, so the event can be read from the recorded
 * calls.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { trackEvent } from '~/analytics/trackEvent';
import type { SlideshowItem } from '~/components/learning/FinEdItem';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { FinEdCenterSlideshow } from './FinEdCenterSlideshow';

jest.mock('~/analytics/trackEvent');

test('each quiz question needs its own answer, even if two questions have the same choices', async () => {
  // The first two questions share a heading and the last two share their choices. Without a fresh
  // state for question 3, the "Yes" from question 2 would still be selected there.
  const slides = [
    ['Is this a debt?', 'A loan', 'A gift'],
    ['Is this a debt?', 'Yes', 'No'],
    ['Is rent a debt?', 'Yes', 'No'],
  ].map(([heading, ...choices]) => ({
    __typename: 'FinancialEducationQuestionSlide',
    heading,
    choices,
    image: { src: 'https://pictures.example/a.png', description: '' },
  }));
  const item = {
    id: 's',
    title: 'Debt',
    contentType: 'quiz',
    category: 'debt',
    content: { slides },
  };
  await renderScreen(
    () => (
      <FinEdCenterSlideshow
        item={item as unknown as SlideshowItem}
        entryPoint="Learning"
        close={jest.fn()}
      />
    ),
    { route: Route.AppModal_FinEdCenterSlideshowView },
  );
  // No slide is drawn until a height is measured. 900 leaves a card of 802 px, tall enough to show
  // the caption.
  const boxes = screen.container.queryAll(({ props }) => typeof props['onLayout'] === 'function');
  for (const box of boxes)
    await fireEvent(box, 'layout', { nativeEvent: { layout: { width: 300, height: 900 } } });
  const submit = () => screen.getByRole('button', { name: 'Submit Answer' });
  const isCompleted = () =>
    jest.mocked(trackEvent).mock.calls.some(([name]) => name === 'FinEdCenter CONTENT_COMPLETED');
  for (const [index, choice] of ['A loan', 'Yes'].entries()) {
    screen.getByText(`Question ${index + 1} of 3`);
    expect(submit()).toBeDisabled();
    expect(isCompleted()).toBe(false);
    await fireEvent.press(screen.getByText(choice));
    await fireEvent.press(submit());
  }
  screen.getByText('Question 3 of 3');
  expect(submit()).toBeDisabled();
  // Arriving at the last slide completes the quiz, before its question is answered.
  expect(isCompleted()).toBe(true);
});
