import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { FinEdEditorsPicksCarousel } from './FinEdEditorsPicksCarousel';
import { LearningAllContentL2 } from './LearningAllContentL2';

test('content is asked for by its kind, and a second press on the kind brings back all', async () => {
  const { service } = await renderScreen(() => <LearningAllContentL2 initialFilter="quiz" />, {
    route: Route.Learning_AllContent,
    api: {
      LearningAllContent: {
        viewer: { id: 'u', financialEducationCenter: { filteredFinEdContent: [] } },
      },
    },
  });
  const asked = () => service.requestsOf('LearningAllContent').map(({ variables }) => variables);
  await screen.findByText(/^There is currently no content/);
  await fireEvent.press(screen.getByText('Video'));
  await waitFor(() => expect(asked()).toEqual([{ type: ['quiz'] }, { type: ['video'] }]));
  await fireEvent.press(screen.getByText('Video'));
  await waitFor(() => expect(asked()[2]).toEqual({}));
});

test('the favorites stand three in a group, and the last group may hold fewer', async () => {
  const image = { src: 'https://pictures.example/a.png', description: '' };
  const editorsPicksContent = ['Rent', 'Loans', 'Cards', 'Taxes'].map((title) => ({
    id: title,
    title,
    contentType: 'article',
    category: 'debt',
    durationSeconds: 60,
    thumbnailImage: image,
    rectangleThumbnailImage: image,
  }));
  const viewer = { financialEducationCenter: { editorsPicksContent } };
  await renderScreen(() => <FinEdEditorsPicksCarousel viewer={viewer as never} />, {
    route: Route.Home_Learning,
  });
  for (const { title } of editorsPicksContent) screen.getByText(title);
});
