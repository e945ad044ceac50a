import { screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { BarChart } from './BarChart';
import { prepareBarChartData } from './prepareBarChartData';

test.each([
  ['similar amounts', ['$10', '$20', '$30'], 0],
  ['an amount that is much higher than the others', ['$10', '$20', '$90'], 1],
])('with %s %j, the number of bars that are cut off is %i', async (_, values, cutOff) => {
  const data = prepareBarChartData({
    data: values.map((value, index) => ({ label: String(index + 1), value })),
    barColor: 'qz-color-fill-brand',
  });
  await renderScreen(() => <BarChart data={data} />, { route: Route.AppModal_TransactionDetail });
  expect(screen.getByText('$20')).toBeOnTheScreen();
  const arrows = screen.container.queryAll(({ type }) => type === 'RNSVGSvgViewAndroid');
  expect(arrows).toHaveLength(cutOff);
});
