import { Circle, Path, Rect } from 'react-native-svg';
import { ACCENT, PANEL } from '~/components/pictures/ink';
import { Paper, Drawing, Writing } from './parts';

/** A picture of a receipt under a magnifying glass. */
export const CloserLook = ({ size }: { size: number }) => (
  <Drawing width={size} height={size} viewBox="0 0 80 80">
    <Path d="M12 14Q12 9 17 9H49Q54 9 54 14V68L47 64L40 68L33 64L26 68L19 64L12 68Z" fill="white" />
    <Paper x={19} y={17} width={28} height={11} rx={2.5} fill={PANEL} />
    <Writing x={19} y={37} lengths={[22, 15, 10]} />
    <Rect
      x={61}
      y={56}
      width={7}
      height={17}
      rx={3}
      fill="white"
      transform="rotate(-45 64.5 64.5)"
    />
    <Circle cx={52} cy={52} r={13} fill={ACCENT} />
    <Path d="M45 51A7 7 0 0 1 51 45" />
  </Drawing>
);
