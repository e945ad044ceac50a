import type { ReactNode } from 'react';
import { Circle, Path } from 'react-native-svg';
import { ACCENT, PANEL } from '~/components/pictures/ink';
import { Backdrop, Coins, Disc, Paper, Drawing, SYMBOLS, Writing } from '../parts';

const Round = ({ children }: { children: ReactNode }) => (
  <Drawing width={220} height={190}>
    <Backdrop x={110} y={95} r={92} />
    {children}
  </Drawing>
);

/** A picture of a list of subscriptions, with a cross for a canceled one. */
export const Question1 = () => (
  <Round>
    {[38, 78, 118].map((y) => (
      <Paper key={y} x={46} y={y} width={124} height={32} />
    ))}
    {[45, 85, 125].map((y) => (
      <Paper key={y} x={54} y={y} width={18} height={18} rx={4} fill={PANEL} />
    ))}
    {[50, 90, 130].map((y) => (
      <Writing key={y} x={82} y={y} lengths={[52, 30]} />
    ))}
    <Disc x={170} y={140} symbol={SYMBOLS.cross} />
  </Round>
);

/** A picture of a budget with money left in each category. */
export const Question2 = () => (
  <Round>
    <Paper x={54} y={32} width={108} height={126} />
    <Writing x={68} y={50} lengths={[48, 28]} />
    {[76, 100, 124].map((y) => (
      <Paper key={y} x={68} y={y} width={80} height={13} rx={6.5} />
    ))}
    {[58, 34, 46].map((width, index) => (
      <Paper
        key={width}
        x={68}
        y={76 + index * 24}
        width={width}
        height={13}
        rx={6.5}
        fill={PANEL}
      />
    ))}
    <Disc x={162} y={146} symbol={SYMBOLS.tick} />
  </Round>
);

/** A picture of a jar that is filling with coins. */
export const Question3 = () => (
  <Round>
    <Disc x={104} y={32} symbol={SYMBOLS.dollar} fill="white" />
    <Paper x={62} y={64} width={84} height={94} rx={16} />
    <Paper x={72} y={52} width={64} height={14} rx={4} fill={PANEL} />
    <Coins x={70} y={150} count={3} />
    <Coins x={104} y={150} count={6} />
    <Disc x={154} y={144} symbol={SYMBOLS.up} />
  </Round>
);

/** A picture of a transaction with a category label. */
export const Question4 = () => (
  <Round>
    <Paper x={72} y={34} width={92} height={108} fill={PANEL} />
    <Paper x={56} y={48} width={92} height={108} />
    <Path d="M82 68H110L126 84L110 100H82Q78 100 78 96V72Q78 68 82 68Z" fill={ACCENT} />
    <Circle cx={111} cy={84} r={3} fill="white" />
    <Writing x={72} y={120} lengths={[58, 40, 24]} />
    <Disc x={154} y={146} symbol={SYMBOLS.tick} />
  </Round>
);
