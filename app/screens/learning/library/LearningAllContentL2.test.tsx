/*
 * Checks which variables the content list sends when its filter changes, using a fake API that
 * answers with an empty list.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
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
  // The empty message proves that the first answer has arrived before the filter is pressed.
  await screen.findByText(/^There is currently no content/);
  await fireEvent.press(screen.getByText('Video'));
  await waitFor(() => expect(asked()).toEqual([{ type: ['quiz'] }, { type: ['video'] }]));
  await fireEvent.press(screen.getByText('Video'));
  // The third request carries no `type` at all, which stands for all kinds. `toEqual` would also
  // accept a `type` that is undefined.
  await waitFor(() => expect(asked()[2]).toEqual({}));
});
