/*
 * Renders the bar chart with prepared data and checks how many bars it cuts off, by counting the
 * arrows that mark them.
 */
import { screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { BarChart } from './BarChart';
import { prepareBarChartData } from './prepareBarChartData';

// The last value is the expected number of bars that are cut off.
test.each([
  ['similar amounts', ['$10', '$20', '$30'], 0],
  ['one very high amount', ['$10', '$20', '$90'], 1],
])(
  'a bar chart cuts off a bar only if it is much higher than the others (%s)',
  async (_, values, cutOff) => {
    const data = prepareBarChartData({
      data: values.map((value, index) => ({ label: String(index + 1), value })),
      barColor: 'qz-color-fill-brand',
    });
    await renderScreen(() => <BarChart data={data} />, { route: Route.AppModal_TransactionDetail });
    expect(screen.getByText('$20')).toBeOnTheScreen();
    // Finds the arrows by the native type of an SVG root on Android, so the test depends on
    // rendering for that platform.
    const arrows = screen.container.queryAll(({ type }) => type === 'RNSVGSvgViewAndroid');
    expect(arrows).toHaveLength(cutOff);
  },
);
