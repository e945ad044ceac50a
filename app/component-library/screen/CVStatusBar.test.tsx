import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { StatusBar } from 'react-native';
import { CVStatusBar } from './CVStatusBar';

jest.mock('~/platform/systemBars/systemBars', () => ({
  systemBars: { NavigationBar: (props: object) => mockNavigationBar(props) },
}));
const mockNavigationBar = jest.fn((_props: { style?: string }) => null);

const { Navigator, Screen } = createBottomTabNavigator();

const OnCover = () => <CVStatusBar config="qz-utility-statusBar-alwaysLight" />;
const OnPaper = () => <CVStatusBar config="qz-utility-statusBar-alwaysDark" />;

test('Android’s system bars match the colors of the current tab, also after a return to an earlier tab', async () => {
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
    return [setStyle.mock.lastCall?.[0].barStyle, mockNavigationBar.mock.lastCall?.[0].style];
  };
  expect(await styleOn('Paper')).toEqual(['dark-content', 'dark']);
  expect(await styleOn('Cover')).toEqual(['light-content', 'light']);
  expect(await styleOn('Paper')).toEqual(['dark-content', 'dark']);
});
