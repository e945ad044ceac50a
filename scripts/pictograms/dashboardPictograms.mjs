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

const scissors = (p) =>
  p
    .rod('M44 42L63 61')
    .rod('M44 62L63 43')
    .accent(circle(66, 40, 6))
    .accent(circle(66, 64, 6))
    .dot(54, 52, 1.2);

/** Limbs first, so that the body covers their ends. */
const dancer =
  (limbs, trunk, [x, y]) =>
  (p) => {
    for (const limb of limbs) p.rod(limb, 'white', 6);
    return p.rod(trunk, 'panel', 14).accent(circle(x, y, 7));
  };

export const offerPictograms = {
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
  dancer: dancer(
    ['M36 31L25 25L19 12', 'M44 31L55 25L61 12', 'M37 48L30 58L27 70', 'M43 48L50 58L53 70'],
    'M40 32V45',
    [40, 15],
  ),
  dancer2: dancer(
    ['M38 32L24 37L31 46', 'M45 30L55 21L65 11', 'M36 48L33 59L25 70', 'M41 48L51 56L48 70'],
    'M42 32L38 45',
    [41, 15],
  ),
  dancer3: dancer(
    ['M32 32L20 30L11 21', 'M40 31L52 31L60 22', 'M38 48L36 59L37 70', 'M43 46L56 48L68 55'],
    'M35 32L40 45',
    [33, 15],
  ),
  dancer4: dancer(
    ['M37 31L25 21L31 10', 'M46 33L58 39L69 33', 'M36 47L23 54L14 47', 'M42 48L48 59L43 70'],
    'M42 32L39 45',
    [45, 15],
  ),
  companion: (p) => draw.writing(draw.speechBubble(p), 18, 25, [30, 22]).badge(badge.star),
  payday: (p) => draw.banknote(p).badge(badge.clock),
  watchlist: (p) => draw.writing(draw.clipboard(p), 22, 30, [24, 17, 11]).badge(badge.magnifier),
};
