import { Path } from 'react-native-svg';
import { Box } from '~/component-library';
import { Bars, Disc, Donut, Paper, Drawing, SYMBOLS, Writing } from './parts';

/** A small version of the Spending tab: a bar for each month and a ring of categories. */
export const SpendingIntro = () => (
  <Box alignItems="center" backgroundColor="qz-color-fill-accent">
    <Drawing width={260} height={170}>
      <Paper x={24} y={26} width={140} height={104} />
      <Writing x={38} y={42} lengths={[44, 26]} />
      <Bars x={40} y={116} heights={[34, 26, 48, 38, 54, 30]} />
      <Path d="M36 116H140" />
      <Paper x={142} y={56} width={90} height={90} />
      <Donut x={187} y={101} r={30} />
      <Disc x={228} y={140} symbol={SYMBOLS.dollar} />
    </Drawing>
  </Box>
);
