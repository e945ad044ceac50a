/*
 * Renders a real navigator with two tabs in a test environment that sends no layout events, so the
 * tab bar's measured width stays 0 and `TopTabBar` must fall back to the window.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { TabNavigationPrimary } from './TabNavigationPrimary';

const { Navigator, Screen } = createMaterialTopTabNavigator();

test('tabs share the width of the window until the tab bar is measured', async () => {
  await render(
    <NavigationContainer>
      <Navigator tabBar={TabNavigationPrimary}>
        <Screen name="Upcoming">{() => null}</Screen>
        <Screen name="All">{() => null}</Screen>
      </Navigator>
    </NavigationContainer>,
  );
  for (const tab of screen.getAllByRole('tab')) {
    // The style may be a nested array, so it is flattened before the width is read.
    const { width } = StyleSheet.flatten(tab.props.style);
    expect(width).toBe(Dimensions.get('window').width / 2);
  }
});
