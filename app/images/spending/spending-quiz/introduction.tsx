/*
 * Composes the shared parts into three pictures of fixed size, without props or state. Later
 * children cover earlier ones, so the backdrop comes first. The phone's body runs from 22 to 192
 * in a drawing 170 high, which leaves its lower end out of view.
 */
import { Path } from 'react-native-svg';
import { PANEL } from '~/components/pictures/ink';
import { Backdrop, Coins, Disc, Donut, Paper, Drawing, SYMBOLS, Writing } from '../parts';

/** A picture of the upper part of a phone, with a chart on its screen. */
export const Phone = () => (
  <Drawing width={280} height={170}>
    <Backdrop x={140} y={130} r={124} />
    <Paper x={90} y={22} width={100} height={170} rx={14} />
    <Path d="M128 33H152" />
    <Donut x={140} y={82} r={30} />
    <Paper x={104} y={126} width={16} height={16} rx={4} fill={PANEL} />
    <Writing x={128} y={130} lengths={[46, 28]} />
    <Paper x={104} y={151} width={16} height={16} rx={4} fill={PANEL} />
    <Writing x={128} y={155} lengths={[40, 22]} />
    <Disc x={190} y={58} symbol={SYMBOLS.question} />
    <Disc x={62} y={104} symbol={SYMBOLS.dollar} fill="white" />
    <Coins x={204} y={171} count={4} />
  </Drawing>
);

/**
 * The disc's radius is 14, so centering it at 16 leaves 2 units on each side.
 */
export const Coin = () => (
  <Drawing width={32} height={32}>
    <Disc x={16} y={16} symbol={SYMBOLS.dollar} />
  </Drawing>
);

/**
 * Six coins of 8 units reach from 54 up to 6, which just fits the height of 56.
 */
export const CoinStack = () => (
  <Drawing width={124} height={56}>
    <Disc x={16} y={40} symbol={SYMBOLS.dollar} />
    <Coins x={34} y={54} count={3} />
    <Coins x={72} y={54} count={6} />
  </Drawing>
);
