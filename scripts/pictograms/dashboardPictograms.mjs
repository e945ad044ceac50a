/*
 * Builds small pictures by chaining calls on a picture that is passed in as `p`, and exports two
 * maps from a pictogram name to its drawing function. Later calls cover earlier ones, so the
 * drawings go from back to front. Every drawing function returns the picture, which lets helpers
 * nest and lets the generator ask the result for its layers. Four entries come from one factory
 * that takes path data, and the others are built from shapes, shared objects and badges.
 */
import * as badge from './badges.mjs';
import * as draw from './objects.mjs';
import { circle, rect, shape } from './shapes.mjs';

const piggyBank = (p) =>
  draw
    .coin(p, 34, 16, 8)
    .panel(rect(18, 56, 9, 14, 3))
    .panel(rect(38, 56, 9, 14, 3))
    .panel(shape('M17 33L16 21L28 27Z'))
    .solid(rect(12, 26, 50, 37, 18))
    .panel(rect(7, 39, 9, 12, 4))
    .line('M30 33H42');

/**
 * The rods cross at (54, 52), because one follows y = x - 2 and the other y = 106 - x. The dot
 * marks that point, and the circles come later so that they cover the right ends of the rods.
 */
const scissors = (p) =>
  p
    .rod('M44 42L63 61')
    .rod('M44 62L63 43')
    .accent(circle(66, 40, 6))
    .accent(circle(66, 64, 6))
    .dot(54, 52, 1.2);

/** Returns the path data of a dancer's hair. The center of the head is at `x`. */
const hair = (x) =>
  `M${x - 7.5} 18.500C${x - 9} 10 ${x - 3.5} 7.500 ${x + 0.5} 7.500C${x + 6} 7.500 ${x + 9.5} 12 ${x + 7.5} 18.500C${x + 5} 14.500 ${x + 2} 13.500 ${x - 1.5} 14C${x - 4} 14.500 ${x - 6} 16 ${x - 7.5} 18.500Z`;

/**
 * Returns a function that draws a dancer. The clothes cover the ends of the arms and legs, which
 * would otherwise look like sticks.
 */
const dancer =
  ({ arms, legs, shoes, clothes, head, ponytail, bun, colours = {} }) =>
  (p) => {
    // The aliases keep the name `hair` free for the path function that is called below. Without a
    // `legs` color, `rod` gets undefined, as if the argument were left out.
    const { hair: ofHair = 'accent', clothes: ofClothes = 'panel', legs: ofLegs } = colours;
    p.rod(arms, 'white', 6.5).rod(legs, ofLegs, 8.5);
    for (const shoe of shoes) p.accent(shape(shoe));
    // The neck starts at y 23, inside the head circle that reaches down to 24.5, and ends at y 31
    // under the clothes.
    p.rod(`M${head} 23V31`, 'white', 6).solid(shape(clothes), ofClothes);
    if (ponytail) p.rod(ponytail, ofHair, 6);
    if (bun) p.solid(circle(...bun, 3.5), ofHair);
    // Head and hair come last because they cover the near ends of the neck, the ponytail and the
    // bun.
    return p.solid(circle(head, 17, 7.5)).solid(shape(hair(head)), ofHair);
  };

export const offerPictograms = {
  // The three text lines end at x 40, 35 and 31, which leaves room for the rods that start at x
  // 44.
  billLower: (p) =>
    scissors(draw.writing(draw.receipt(p).panel(rect(22, 16, 24, 11, 3)), 22, 35, [18, 13, 9])),
  energyGreen: (p) =>
    p
      .solid(shape('M14 60C6 30 26 10 60 10C62 44 46 66 14 60Z'))
      .rod('M10 70C16 52 28 36 46 24', 'panel')
      .badge(badge.bolt),
  savePiggyBank: (p) => piggyBank(p).badge(badge.plus),
};

export const dashboardPictograms = {
  dancer: dancer({
    arms: 'M34 33Q25 30 20 13M46 33Q55 30 60 13',
    legs: 'M37 47Q33 56 26 60.500M43 47Q52 51 52 65',
    shoes: [
      'M27.500 62.500L23 68.500C19 71 15 69.500 14.500 66.500L20.500 59.500Z',
      'M47.500 64.500H56.500L61 67.500C62 71 59.500 72 56 72H47.500Z',
    ],
    clothes:
      'M36.500 29Q40 32 43.500 29L50.500 24L56 31.500L48 39.500L47.500 51Q40 53 32.500 51L32 39.500L24 31.500L29.500 24Z',
    head: 40,
  }),
  dancer2: dancer({
    arms: 'M34 35Q26 39 17 48M47 32Q56 28 64 12',
    legs: 'M37 49Q34 58 28 63.500M42 49Q53 54 49 66',
    shoes: [
      'M30 67L26 72H14.500Q14.500 67.500 19 66.500L22.500 63Z',
      'M44.500 65.500H53.500L58 68Q59 72 56 72H44.500Z',
    ],
    clothes:
      'M38 29Q42 32 45.500 29L52 24L58 31L49 39.500L46.500 52Q39 53.500 32.500 51L34 41.500L29.500 45L23.500 37.500L34 29.500Z',
    head: 42.5,
    colours: { hair: 'panel', clothes: 'white', legs: 'panel' },
  }),
  dancer3: dancer({
    arms: 'M35 32Q24 36 12 26M42 32Q54 36 63 24',
    legs: 'M38 50Q36 59 37 66M43 49Q54 50 65 56',
    shoes: [
      'M32.500 65.500H41.500L46 68.500Q46.500 72 43 72H32.500Z',
      'M65.500 52L71.500 55L70.500 63Q68 64.500 66.500 62L61 60Z',
    ],
    clothes: 'M32 29Q37.500 32 43 29L45 38.500L59 51.500Q42 59.500 22 56L32.500 38.500Z',
    head: 37,
    ponytail: 'M32 13Q23 11 20.500 18',
  }),
  dancer4: dancer({
    arms: 'M36 33Q25 32 27 15M47 34Q55 44 65 36',
    legs: 'M38 48Q27 47 24 58M43 48Q48 57 45 66',
    shoes: [
      'M19.500 57H28.500V64H15.500Q14.500 60.500 18 59.500Z',
      'M40.500 65.500H49.500L54 68Q55 72 52 72H40.500Z',
    ],
    clothes:
      'M39 29Q43.500 32 47 29L54.500 33L51.500 42L48 41.500L47 52Q40 53 33.500 50.500L35 39.500L27 33L32 26Z',
    head: 43.5,
    bun: [50.5, 10.5],
    colours: { hair: 'white' },
  }),
  companion: (p) => draw.writing(draw.speechBubble(p), 18, 25, [30, 22]).badge(badge.star),
  payday: (p) => draw.banknote(p).badge(badge.clock),
  watchlist: (p) => draw.writing(draw.clipboard(p), 22, 30, [24, 17, 11]).badge(badge.magnifier),
};
