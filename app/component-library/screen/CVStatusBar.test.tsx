import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { StatusBar } from 'react-native';
import { CVStatusBar } from './CVStatusBar';

const { Navigator, Screen } = createBottomTabNavigator();

const OnCover = () => <CVStatusBar config="qz-utility-statusBar-alwaysLight" />;
const OnPaper = () => <CVStatusBar config="qz-utility-statusBar-alwaysDark" />;

test('the system bars follow the tab in front, also back to one that was open before', async () => {
  const setStyle = jest.spyOn(StatusBar, 'pushStackEntry');
  const tabs = createNavigationContainerRef<{ Cover: undefined; Paper: undefined }>();
  await render(
    <NavigationContainer ref={tabs}>
      <Navigator>
        <Screen name="Cover" component={OnCover} />
        <Screen name="Paper" component={OnPaper} />
      </Navigator>
    </NavigationContainer>,
  );
  const styleOn = async (tab: 'Cover' | 'Paper') => {
    await act(() => tabs.navigate(tab));
    return setStyle.mock.lastCall?.[0].barStyle;
  };
  expect(await styleOn('Paper')).toBe('dark-content');
  expect(await styleOn('Cover')).toBe('light-content');
  expect(await styleOn('Paper')).toBe('dark-content');
});
