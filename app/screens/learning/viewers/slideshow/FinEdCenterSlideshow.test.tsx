import { fireEvent, screen } from '@testing-library/react-native';
import type { SlideshowItem } from '~/components/learning/FinEdItem';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { FinEdCenterSlideshow } from './FinEdCenterSlideshow';

jest.mock('~/analytics/trackEvent');

test('each question wants an answer of its own, also where the choices are the same', async () => {
  const slides = ['Is a loan a debt?', 'Is rent a debt?'].map((heading) => ({
    __typename: 'FinancialEducationQuestionSlide',
    heading,
    choices: ['Yes', 'No'],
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
  const boxes = screen.container.queryAll(({ props }) => typeof props['onLayout'] === 'function');
  for (const box of boxes)
    await fireEvent(box, 'layout', { nativeEvent: { layout: { width: 300, height: 900 } } });
  const submit = () => screen.getByRole('button', { name: 'Submit Answer' });
  screen.getByText('Question 1 of 2');
  expect(submit()).toBeDisabled();
  await fireEvent.press(screen.getByText('Yes'));
  await fireEvent.press(submit());
  screen.getByText('Question 2 of 2');
  expect(submit()).toBeDisabled();
});
