/*
 * Checks that useQueryOnReturn fetches again when its screen is uncovered. Page pushes Question
 * over itself on mount, the test then pops Question, and a numbered API reply shows which fetch
 * the visible text came from.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { Text } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { ChangePhoneDocument } from './phone/ChangePhone.generated';
import { useQueryOnReturn } from './useQueryOnReturn';

interface Props {
  navigation: { push: (name: string) => void; pop: () => void };
}

const Stack = createNativeStackNavigator();
/**
 * Set when Question renders, so the test can go back from outside the component tree.
 */
let leave: () => void;

function Page({ navigation }: Props) {
  // Depends on navigation alone, so the re-render after new data arrives doesn't push Question
  // again.
  useLayoutEffect(() => navigation.push('Question'), [navigation]);
  const { data } = useQueryOnReturn({
    query: ChangePhoneDocument,
    requestPolicy: 'network-only',
  });
  return <Text.ParagraphRegular>{data?.viewer?.mobile_phone_number}</Text.ParagraphRegular>;
}

function Question({ navigation }: Props) {
  leave = navigation.pop;
  return null;
}

const App = () => (
  <Stack.Navigator>
    <Stack.Screen name="Page" component={Page as never} />
    <Stack.Screen name="Question" component={Question as never} />
  </Stack.Navigator>
);

test('a page reloads its data when the user returns to it from another screen', async () => {
  // Goes up with each reply, so "number 2" can only appear after a second request.
  let count = 0;
  await renderScreen(App, {
    route: Route.App_Main,
    api: {
      ChangePhone: () => ({
        viewer: {
          __typename: 'User',
          id: 'u',
          mobile_phone_number: `number ${(count += 1)}`,
          didVerifyMobilePhone: true,
        },
      }),
    },
  });
  // Question already covers Page at this point, so the lookup has to include hidden elements.
  await screen.findByText('number 1', { includeHiddenElements: true });
  await act(async () => leave());
  await screen.findByText('number 2');
});
