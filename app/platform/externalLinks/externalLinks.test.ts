import { Linking } from 'react-native';
import { externalLinks } from './externalLinks.android';

test.each([
  ['velmormoney://kit-window?data=%7B%22publicToken%22%3A%22secret%22%7D', null],
  ['velmormoney://budget', 'velmormoney://budget'],
  [null, null],
])('the app launched by %s', async (url, told) => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(url);
  expect(await externalLinks.getInitialUrl()).toBe(told);
});
