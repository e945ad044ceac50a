/*
 * Draws a row of five faces, four with dollar signs for eyes and one asleep, to picture a share of
 * four in five.
 */
import { Circle, Path } from 'react-native-svg';
import { Row } from '~/component-library';
import { ACCENT, At, PANEL, Sheet, SYMBOLS } from '~/components/pictures/ink';

const SIZE = { width: 56, height: 56 };

/**
 * The eyes at x 28 and 52 are each 12 units from the centre at 40. Moving one means moving the
 * other.
 */
const MoneyEyes = () => (
  <Sheet {...SIZE}>
    <Circle cx={40} cy={40} r={33} fill={ACCENT} />
    {[28, 52].map((x) => (
      <At key={x} x={x} y={32} scale={1.1}>
        <Path d={SYMBOLS.dollar} />
      </At>
    ))}
    <Path d="M25 51Q40 66 55 51" />
  </Sheet>
);

const Snooze = () => (
  <Sheet {...SIZE}>
    <Circle cx={40} cy={40} r={33} fill={PANEL} />
    <Path d="M21 37Q27 43 33 37M47 37Q53 43 59 37M34 56H46M46 17H54L46 26H54" />
  </Sheet>
);

export const SurveyFaces = () => (
  <Row width="90%" alignSelf="center" justifyContent="space-between">
    {[1, 2, 3, 4].map((face) => (
      <MoneyEyes key={face} />
    ))}
    <Snooze />
  </Row>
);
