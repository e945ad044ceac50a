/*
 * Provides the building blocks of the pictograms: helpers that add shapes to a given picture and
 * return that same picture, so that calls can be chained or nested. Larger helpers call smaller
 * ones, and shapes go from back to front because a later one covers an earlier one. Coordinates
 * are absolute unless a helper takes a position. The picture is the only state, so the order of
 * the calls decides what stays visible.
 */
import { circle, polygon, rect, shape } from './shapes.mjs';

/**
 * Each function in this file adds an everyday object to a picture. The objects are left of the
 * center, because most pictures also have a badge at the lower right.
 */

const lines = (picture, x, y, widths, step = 7) =>
  picture.line(...widths.map((width, i) => `M${x} ${y + i * step}H${x + width}`));

/**
 * The lines share their left edge and move down by `step`. For x 18, y 25 and widths 30 and 22,
 * they lie at y 25 and 32 and end at x 48 and 40.
 */
export const writing = lines;

export const phone = (p) => p.solid(rect(16, 8, 38, 64, 6)).line('M31 13.500H39');

/**
 * The panel triangle shares the points (45, 8) and (58, 21) with the cut corner of the sheet, so
 * it looks like folded paper. Move these points in both polygons together.
 */
export const sheet = (p) =>
  p
    .solid(
      polygon(
        [
          [12, 8],
          [45, 8],
          [58, 21],
          [58, 72],
          [12, 72],
        ],
        [5, 1, 1, 5, 5],
      ),
    )
    .panel(
      polygon(
        [
          [45, 8],
          [58, 21],
          [45, 21],
        ],
        [1, 1, 4],
      ),
    );

/** Draws two sheets of paper, one partly hidden behind the other. */
export const sheets = (p) => p.panel(rect(22, 8, 40, 54, 5)).solid(rect(12, 16, 42, 56, 5));

export const clipboard = (p) => p.solid(rect(12, 12, 46, 60, 5)).panel(rect(25, 8, 20, 9, 3));

/**
 * Everything is an offset from the top left of a panel of 16 by 16, and the curve starts and ends
 * on its lower edge at y + 16.
 */
export const portrait = (p, x, y) =>
  p
    .panel(rect(x, y, 16, 16, 3))
    .line(
      `M${x + 3.5} ${y + 16}C${x + 3.5} ${y + 9.5} ${x + 12.5} ${y + 9.5} ${x + 12.5} ${y + 16}`,
    )
    .dot(x + 8, y + 6.5, 2.2);

export const form = (p) => {
  portrait(p.solid(rect(12, 8, 44, 64, 5)), 19, 15);
  // The `&&` only joins the calls. `lines` returns the picture, which is truthy, so the second
  // call runs too and its result is returned.
  return lines(p, 40, 19, [9, 6]) && lines(p, 19, 40, [30, 22, 14]);
};

export const paymentCard = (p) =>
  p
    .solid(rect(8, 18, 54, 38, 6))
    .tint(rect(9, 27, 52, 8, 0))
    .line('M8 27H62M8 35H62', 'M15 43H27M15 49H22');

export const identityCard = (p) => {
  portrait(p.solid(rect(8, 18, 54, 40, 6)), 15, 26);
  return lines(p, 38, 28, [17, 12], 7) && lines(p, 15, 50, [16]);
};

export const browser = (p) =>
  p
    .solid(rect(8, 14, 56, 48, 6))
    .line('M8 25H64')
    .dot(15, 19.5)
    .dot(21, 19.5)
    .dot(27, 19.5);

export const monitor = (p) =>
  p
    .panel(
      polygon(
        [
          [30, 56],
          [42, 56],
          [44, 68],
          [28, 68],
        ],
        1,
      ),
    )
    .rod('M23 69H49', 'panel')
    .solid(rect(8, 14, 56, 42, 5));

export const laptop = (p) =>
  p.solid(rect(13, 16, 46, 36, 5)).panel(
    polygon(
      [
        [8, 52],
        [64, 52],
        [64, 60],
        [8, 60],
      ],
      [1, 1, 5, 5],
    ),
  );

export const calendar = (p) =>
  p
    .solid(rect(10, 13, 48, 54, 6))
    .tint(
      polygon(
        [
          [11, 14],
          [57, 14],
          [57, 27],
          [11, 27],
        ],
        [5, 5, 0, 0],
      ),
    )
    .line('M10 27H58', 'M22 9V17M46 9V17');

/**
 * The dots fit between the line at y 27 and the lower edge at y 67 of `calendar`, which has to be
 * drawn first or it would cover them.
 */
export const days = (p) => {
  for (const y of [35, 44, 53]) for (const x of [20, 29, 38, 47]) p.dot(x, y, 1.6);
  return p;
};

export const envelope = (p, x = 8, y = 18) =>
  p.solid(rect(x, y, 52, 40, 5)).panel(
    polygon(
      [
        [x, y],
        [x + 52, y],
        [x + 26, y + 22],
      ],
      [4, 4, 3],
    ),
  );

export const folder = (p) =>
  p
    .panel(
      polygon(
        [
          [8, 14],
          [28, 14],
          [33, 21],
          [60, 21],
          [60, 62],
          [8, 62],
        ],
        [4, 3, 2, 5, 5, 5],
      ),
    )
    .solid(rect(8, 28, 52, 36, 5));

export const openBook = (p) =>
  p
    .solid(shape('M35 20C29 15 20 14 8 15V60C20 59 29 60 35 65Z'))
    .solid(shape('M35 20C41 15 50 14 62 15V60C50 59 41 60 35 65Z'));

export const closedBook = (p) =>
  p.solid(rect(12, 8, 44, 62, 5)).panel(
    polygon(
      [
        [12, 8],
        [21, 8],
        [21, 70],
        [12, 70],
      ],
      [5, 0, 0, 5],
    ),
  );

/**
 * The tail has fixed offsets of 17 and 28 from the left edge, so `w` must be larger than 28. With
 * the defaults, its tip is at (25, 63).
 */
export const speechBubble = (p, x = 8, y = 12, w = 52, h = 40) =>
  p.solid(
    polygon(
      [
        [x, y],
        [x + w, y],
        [x + w, y + h],
        [x + 28, y + h],
        [x + 17, y + h + 11],
        [x + 17, y + h],
        [x, y + h],
      ],
      [7, 7, 7, 1, 1, 1, 7],
    ),
  );

/**
 * Adds a gauge with five sections. The first `level` sections are colored, and the needle points to
 * the last colored one.
 */
export const gauge = (p, level) => {
  const [x, y] = [36, 50];
  // `part` runs from 0 at the left end of the half circle to 1 at the right end. The sine is
  // subtracted because y grows downwards in SVG: at(22, 0.5) is the top, `36.00 28.00`.
  const at = (radius, part) => {
    const angle = Math.PI * (1 - part);
    return `${(x + radius * Math.cos(angle)).toFixed(2)} ${(y - radius * Math.sin(angle)).toFixed(2)}`;
  };
  p.solid(shape(`M8 50A28 28 0 0 1 64 50V55A3 3 0 0 1 61 58H11A3 3 0 0 1 8 55Z`));
  for (let i = 0; i < 5; i += 1) {
    const [from, to] = [i / 5, (i + 1) / 5];
    // The outer arc runs to the right and the inner one back to the left, hence the opposite sweep
    // flags 1 and 0.
    const field = `M${at(22, from)}A22 22 0 0 1 ${at(22, to)}L${at(13, to)}A13 13 0 0 0 ${at(13, from)}Z`;
    if (i < level) p.panel(shape(field));
    else p.solid(shape(field));
  }
  // Subtracting half a section aims the needle at the middle of the last colored one: level 4
  // gives 3.5 / 5 = 0.7. A level of 0 would give -0.1, which is outside the scale.
  return p.line(`M${x} ${y}L${at(15, (level - 0.5) / 5)}`).dot(x, y, 3);
};

export const door = (p, x, y, w = 9, h = 16) =>
  p.accent(
    polygon(
      [
        [x, y],
        [x + w, y],
        [x + w, y + h],
        [x, y + h],
      ],
      [2, 2, 0, 0],
    ),
  );

export const pane = (p, x, y, w = 8, h = 8) => p.panel(rect(x, y, w, h, 1));

export const house = (p, { chimney = false } = {}) => {
  // The chimney comes first so that the roof hides its lower end.
  if (chimney) p.panel(rect(44, 14, 8, 18, 1));
  p.solid(
    polygon(
      [
        [14, 34],
        [56, 34],
        [56, 68],
        [14, 68],
      ],
      [0, 0, 4, 4],
    ),
  );
  return p.panel(
    polygon(
      [
        [35, 10],
        [62, 35],
        [8, 35],
      ],
      [3, 3, 3],
    ),
  );
};

export const home = (p, options) => pane(door(house(p, options), 20, 50, 10, 18), 37, 44, 10, 10);

export const briefcase = (p) =>
  p
    .rod('M25 24V18A5 5 0 0 1 30 13H40A5 5 0 0 1 45 18V24')
    .solid(rect(8, 22, 54, 42, 6))
    .tint(
      polygon(
        [
          [9, 23],
          [61, 23],
          [61, 41],
          [9, 41],
        ],
        [5, 5, 0, 0],
      ),
    )
    .line('M8 41H62')
    .solid(rect(31, 37, 8, 9, 2));

export const bust = (p) =>
  p
    .panel(shape('M10 70C10 54 20 46 34 46S58 54 58 70A2 2 0 0 1 56 72H12A2 2 0 0 1 10 70Z'))
    .solid(circle(34, 26, 16));

export const coin = (p, x, y, r = 9) => {
  // The offsets of the sign are written for a radius of 13. The default radius of 9 scales them by
  // about 0.69, so the short strokes end about 5.5 from the center instead of 8.
  const s = r / 13;
  p.solid(circle(x, y, r), 'accent');
  return p.line(
    `M${x + 4 * s} ${y - 3.5 * s}C${x + 3 * s} ${y - 5 * s} ${x + 1.5 * s} ${y - 5.5 * s} ${x} ${y - 5.5 * s}C${x - 5 * s} ${y - 5.5 * s} ${x - 5 * s} ${y - 0.5 * s} ${x} ${y}C${x + 5 * s} ${y + 0.5 * s} ${x + 5 * s} ${y + 5.5 * s} ${x} ${y + 5.5 * s}C${x - 1.5 * s} ${y + 5.5 * s} ${x - 3 * s} ${y + 5 * s} ${x - 4 * s} ${y + 3.5 * s}`,
    `M${x} ${y - 8 * s}V${y - 5.5 * s}M${x} ${y + 5.5 * s}V${y + 8 * s}`,
  );
};

export const banknote = (p, x = 8, y = 20) =>
  p
    .solid(rect(x, y, 54, 34, 5))
    .panel(circle(x + 27, y + 17, 8))
    .dot(x + 9, y + 17, 1.8)
    .dot(x + 45, y + 17, 1.8);

/**
 * The lower edge zigzags between y 71 and 66 in six steps of about 6.7, from x 54 back to x 14.
 */
export const receipt = (p) =>
  p.solid(
    polygon(
      [
        [14, 8],
        [54, 8],
        [54, 71],
        [47.3, 66],
        [40.7, 71],
        [34, 66],
        [27.3, 71],
        [20.7, 66],
        [14, 71],
      ],
      [5, 5, 1, 1, 1, 1, 1, 1, 1],
    ),
  );

export const mapSheet = (p) =>
  p
    .solid(
      polygon(
        [
          [8, 18],
          [26, 12],
          [26, 60],
          [8, 66],
        ],
        [3, 0, 0, 3],
      ),
    )
    .panel(
      polygon(
        [
          [26, 12],
          [44, 18],
          [44, 66],
          [26, 60],
        ],
        0,
      ),
    )
    .solid(
      polygon(
        [
          [44, 18],
          [62, 12],
          [62, 60],
          [44, 66],
        ],
        [0, 3, 3, 0],
      ),
    );

/**
 * The tip lies 1.75 times the radius below the center, at y 32 + 38.5 = 70.5 with the defaults, so
 * a larger radius also makes the pin longer.
 */
export const mapPin = (p, x = 35, y = 32, r = 22) =>
  p
    .solid(
      shape(
        `M${x} ${y + r * 1.75}C${x - r * 0.75} ${y + r} ${x - r} ${y + r * 0.55} ${x - r} ${y}A${r} ${r} 0 0 1 ${x + r} ${y}C${x + r} ${y + r * 0.55} ${x + r * 0.75} ${y + r} ${x} ${y + r * 1.75}Z`,
      ),
    )
    .panel(circle(x, y, r * 0.42));
