/*
 * Holds the drawings of the people at the campfire, keyed by the names that the scene uses to show
 * or hide them. Most are built from one seated figure that takes colours, hair, an arm and held
 * things; the man in the centre is drawn on his own because he faces the viewer. Later shapes
 * cover earlier ones, so the order of elements decides what is in front.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path } from 'react-native-svg';
import { ACCENT, At, INK, PANEL, WHITE } from '~/components/pictures/ink';

type Fill = typeof ACCENT | typeof PANEL | typeof WHITE;

/** An arm, a leg or a stick: one bent line with an outline. */
export const Limb = ({
  d,
  width = 7,
  fill = WHITE,
}: {
  d: string;
  /**
   * The line is drawn twice, first wider and then narrower on top. The default 7 gives strokes of
   * 9 and 5, which leaves an outline of 2 on each side. At 2 or less the inner line would
   * disappear.
   */
  width?: number;
  fill?: Fill;
}) => (
  <>
    <Path d={d} strokeWidth={width + 2} />
    <Path d={d} stroke={fill} strokeWidth={width - 2} />
  </>
);

/**
 * The height of the ground in the scene. Inside `Seated` this is y = 0 and up is negative, so the
 * centre of the head at -60 lands at 130.
 */
const GROUND = 190;

interface SeatedProps {
  x: number;
  /**
   * Mirrors the whole group around `x`, including hair, arm and held things, so write all their
   * paths as if the person faced right. For a person at 250, a point at 40 is then drawn at 210.
   */
  facesLeft?: boolean;
  shirt: Fill;
  trousers: Fill;
  shoes?: Fill;
  hair: Fill;
  /**
   * Path of the hair, drawn over the head, whose centre is at (1, -60).
   */
  hairLine?: string;
  /**
   * Drawn last, so that the arm lies over the things held.
   */
  arm?: string;
  /**
   * Drawn first, so that the body covers it, as with hair tied at the back of the head.
   */
  behind?: ReactNode;
  /** The things that the person holds. */
  children?: ReactNode;
}

const SHORT_HAIR =
  'M-9 -59C-10 -68 -5 -71 1 -71C7 -71 11 -67 9 -60C7 -63 4 -64 1 -63.5C-1 -60 -4 -58 -9 -59Z';
/**
 * Reaches down to -47, where the shirt begins, while the short hair ends at about -59.
 */
const LONG_HAIR =
  'M-10 -47C-12 -60 -10 -71 1 -71C7 -71 11 -67 9 -60C7 -63 4 -64 1 -63.5C-1 -58 -1 -53 -3 -47Z';

/** A person who sits on a log, seen from the side. */
const Seated = ({
  x,
  facesLeft = false,
  shirt,
  trousers,
  shoes = WHITE,
  hair,
  hairLine = SHORT_HAIR,
  arm = 'M0 -41L7 -29L19 -31',
  behind,
  children,
}: SeatedProps) => (
  <G transform={`translate(${x} ${GROUND}) scale(${facesLeft ? -1 : 1} 1)`}>
    {behind}
    <Limb d="M1 -48V-52" width={6} />
    <Limb d="M0 -21H19L20 -6" width={10} fill={trousers} />
    <Path d="M15 0V-6H25Q31 -5 31 0Z" fill={shoes} />
    <Path d="M-9 -17L-8 -40Q-7 -47 0 -47Q8 -47 8 -39V-17Z" fill={shirt} />
    <Circle cx={1} cy={-60} r={8} fill={WHITE} />
    <Path d={hairLine} fill={hair} />
    {children}
    <Limb d={arm} fill={shirt} />
  </G>
);

/**
 * Uses the coordinates of the seated player and is passed as a child, so it covers his body but
 * not the arm from `arm`. His other arm is drawn after `Seated`, so it lies over the guitar's
 * neck.
 */
const Guitar = () => (
  <>
    <Limb d="M10 -28L33 -45" width={4} />
    <Limb d="M31 -43.5L36 -47" width={6} />
    <Path
      d="M13 -33C18 -30 17 -25 14 -24C15 -18 7 -13 1 -17C-6 -21 -4 -30 2 -30C4 -34 9 -36 13 -33Z"
      fill={ACCENT}
    />
    <Circle cx={6} cy={-25} r={2.5} fill={WHITE} />
  </>
);

/**
 * Stands beside `Seated` and not inside it, so the mirroring of its owner does not turn the dog
 * around.
 */
const Dog = () => (
  <At x={337} y={GROUND}>
    <Limb d="M10 -4Q17 -5 17 -13" width={4} />
    <Path d="M-6 -20C2 -22 12 -15 12 -5Q12 0 8 0H-7Z" fill={WHITE} />
    <Path d="M-2 0V-8" />
    <Path
      d="M-15 -24Q-12 -26 -10 -31H-2Q3 -29 2 -22Q0 -17 -6 -18H-12Q-16 -19 -15 -24Z"
      fill={WHITE}
    />
    <Path d="M-3 -31Q4 -30 4 -21Q-1 -20 -3 -31Z" fill={PANEL} />
    <Circle cx={-14.5} cy={-23} r={1} fill={INK} />
    <Circle cx={-8} cy={-26} r={0.5} fill={INK} />
  </At>
);

/** The people who can join the campfire, from left to right. */
export const PEOPLE = {
  leftWoman: (
    <Seated
      x={54}
      shirt={WHITE}
      trousers={PANEL}
      hair={ACCENT}
      behind={<Path d="M-7 -64C-15 -67 -18 -60 -16 -51C-12 -51 -10 -55 -8 -60Z" fill={ACCENT} />}
    >
      <Path d="M17 -37H27V-27H17ZM27 -35H31V-30H27" fill={ACCENT} />
    </Seated>
  ),
  guitarBoi: (
    <>
      <Seated
        x={112}
        shirt={PANEL}
        trousers={WHITE}
        shoes={ACCENT}
        hair={WHITE}
        arm="M-2 -41L-5 -29L6 -23"
      >
        <Guitar />
      </Seated>
      <At x={112} y={GROUND}>
        <Limb d="M5 -41L20 -32L25 -39" width={6} fill={PANEL} />
      </At>
    </>
  ),
  centralMan: (
    <At x={180} y={168}>
      <Limb d="M-4 -20L-24 -6L2 -3" width={10} />
      <Limb d="M4 -20L24 -6L-2 -3" width={10} />
      <Limb d="M0 -46V-52" width={6} />
      <Limb d="M-7 -42L-18 -31L-21 -16" fill={PANEL} />
      <Limb d="M7 -42L18 -33L24 -48" fill={PANEL} />
      <Path d="M-11 -17L-10.5 -38Q-9.5 -47 0 -47Q9.5 -47 10.5 -38L11 -17Z" fill={PANEL} />
      <Circle cy={-60} r={8} fill={WHITE} />
      <Path d="M-9 -61Q-9 -71 0 -71Q9 -71 9 -61Z" fill={ACCENT} />
      <Circle cy={-72} r={2.5} fill={WHITE} />
    </At>
  ),
  sausageGuy: (
    <Seated x={250} facesLeft shirt={ACCENT} trousers={PANEL} hair={PANEL}>
      <Path d="M22 -31L40 -40" />
      <Limb d="M36 -38L45 -42.5" fill={ACCENT} />
    </Seated>
  ),
  dogWoman: (
    <>
      <Seated
        x={304}
        facesLeft
        shirt={WHITE}
        trousers={ACCENT}
        hair={PANEL}
        hairLine={LONG_HAIR}
        arm="M0 -41L6 -30L16 -26"
      />
      <Dog />
    </>
  ),
};
