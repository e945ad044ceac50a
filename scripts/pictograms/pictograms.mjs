/**
 * The content of each pictogram: an object such as a phone, and usually a badge such as a check
 * mark.
 */
import * as badge from './badges.mjs';
import { dashboardPictograms, offerPictograms } from './dashboardPictograms.mjs';
import * as draw from './objects.mjs';
import { organizePictograms } from './organizePictograms.mjs';
import { recurringPictograms } from './recurringPictograms.mjs';
import { circle, polygon, rect, shape } from './shapes.mjs';

const { writing } = draw;

/**
 * Goes 2.5 to the right and down, then 4.5 to the right and 5 up. For example, tick(20, 34.5)
 * gives `M20 34.5L22.5 37L27 32`, which fits into a box of 9 by 9 that starts at (19, 30).
 */
const tick = (x, y) => `M${x} ${y}L${x + 2.5} ${y + 2.5}L${x + 7} ${y - 2.5}`;

/**
 * Takes the badge first and returns the drawing function, so entries can share a drawing and
 * differ in the badge. The text lines lie at y 40, 47 and 54, below the panel that ends at y 33.
 */
const phoneWith = (symbol) => (p) =>
  writing(draw.phone(p).panel(rect(23, 20, 24, 13, 2.5)), 24, 40, [22, 15, 10]).badge(symbol);

const subscription = (p) => {
  // The result can be ignored because the helpers change the picture in place.
  draw.portrait(draw.sheets(p), 19, 23);
  // The short lines start at x 40, to the right of the portrait that ends at x 35, and the long
  // ones at y 47, below its edge at y 39. Both calls return the picture, so `&&` runs them in
  // turn.
  return writing(p, 40, 27, [8, 5]) && writing(p, 19, 47, [28, 20, 12]);
};

/**
 * The level sets only the gauge, from 1 to 5 in the entries below. The badge is chosen separately,
 * so several entries can share level 4.
 */
const credit = (level, symbol) => (p) => draw.gauge(p, level).badge(symbol);

const formWith = (symbol) => (p) => draw.form(p).badge(symbol);
const cardWith = (symbol) => (p) => draw.paymentCard(p).badge(symbol);
/**
 * Without options, undefined passes through `home` to `house`, where the default applies and
 * leaves out the chimney.
 */
const homeWith = (symbol, options) => (p) => draw.home(p, options).badge(symbol);

/**
 * Fills a grid with panes, starting at the top left. `step` is the distance between their starts,
 * so panes of 7 leave gaps of 5 with the default. For x 23, y 16 and three columns and rows, they
 * start at x 23, 35 and 47 and at y 16, 28 and 40. Zero rows or columns add nothing.
 */
const storeys = (p, x, y, columns, rows, step = 12) => {
  for (let row = 0; row < rows; row += 1) {
    for (let column = 0; column < columns; column += 1)
      draw.pane(p, x + column * step, y + row * step, 7, 7);
  }
  return p;
};

/**
 * The panel comes first, so the front shape hides its left part. The handle is drawn last and
 * starts inside the front at y 34. Its arc has a radius of 8, half the distance between x 20 and
 * 36.
 */
const bag = (p) =>
  p
    .panel(
      polygon(
        [
          [26, 22],
          [56, 22],
          [60, 62],
          [26, 62],
        ],
        [3, 3, 5, 0],
      ),
    )
    .solid(
      polygon(
        [
          [12, 26],
          [44, 26],
          [48, 70],
          [8, 70],
        ],
        [3, 3, 5, 5],
      ),
    )
    .rod('M20 34V22A8 8 0 0 1 36 22V34');

/**
 * The glass ends at y 53 and so covers the upper edge of the panel at y 52. The last line is drawn
 * on top of the glass.
 */
const bulb = (p) =>
  p
    .panel(
      polygon(
        [
          [27, 52],
          [43, 52],
          [43, 66],
          [27, 66],
        ],
        [0, 0, 5, 5],
      ),
    )
    .line('M27 59H43')
    .solid(shape('M27 53C27 46 15 42 15 28A20 20 0 0 1 55 28C55 42 43 46 43 53Z'))
    .line('M30 53V36L35 40L40 36V53');

const thumb = (p) =>
  p
    .solid(shape('M24 36L34 12C35 9 42 10 42 16V30H57A6 6 0 0 1 63 37L59 60A6 6 0 0 1 53 65H24Z'))
    .panel(rect(10, 34, 15, 33, 4));

/**
 * Mirrors `thumb` by replacing each y with 80 - y, such as 36 with 44 and 12 with 68. Mirroring
 * also reverses the arcs, so their sweep flag is 0 instead of 1. A change to one of the two
 * drawings needs the mirrored change in the other.
 */
const thumbDown = (p) =>
  p
    .solid(shape('M24 44L34 68C35 71 42 70 42 64V50H57A6 6 0 0 0 63 43L59 20A6 6 0 0 0 53 15H24Z'))
    .panel(rect(10, 13, 15, 33, 4));

/**
 * The hands scale with the radius: for 27, one goes up by 12.96 and the other goes 9.72 to the
 * right and 5.4 down. The ring has a fixed width of 7, so `r` must be larger than that.
 */
const clockFace = (p, x = 34, y = 38, r = 27) =>
  p
    .solid(circle(x, y, r))
    .panel(circle(x, y, r - 7))
    .line(`M${x} ${y - r * 0.48}V${y}L${x + r * 0.36} ${y + r * 0.2}`);

/**
 * The two plates come last to cover the ends of the glass: the upper one reaches y 15 where the
 * glass starts at 14, and the lower one starts at 65 where the glass ends at 66. The tint holds
 * two closed areas in one path.
 */
const hourglass = (p) =>
  p
    .solid(
      shape(
        'M18 14H50V22C50 32 40 35 38 40C40 45 50 48 50 58V66H18V58C18 48 28 45 30 40C28 35 18 32 18 22Z',
      ),
    )
    .tint(
      shape(
        'M22 26H46C44 31 38 34 36 38H32C30 34 24 31 22 26ZM20 65V60C22 55 29 53 34 52C39 53 46 55 48 60V65Z',
      ),
    )
    .panel(rect(13, 8, 42, 7, 3))
    .panel(rect(13, 65, 42, 7, 3));

/**
 * The panel and the lines end on the rim of the circle: 38 minus and plus 27 gives y 11 and 65,
 * and 34 minus and plus 27 gives x 7 and 61. A new radius therefore changes all of these numbers.
 */
const globe = (p) =>
  p
    .solid(circle(34, 38, 27))
    .panel(shape('M34 11C24 20 20 28 20 38S24 56 34 65C44 56 48 48 48 38S44 20 34 11Z'))
    .line('M7 38H61M34 11V65');

/**
 * Expects the corners in the order top left, top right, bottom right, bottom left. The lines join
 * points on opposite sides, so another order would make them cross the panel wrongly.
 */
const solarCells = (p, [a, b, c, d]) => {
  // Interpolates between two points and returns strings with two decimals for the path. From (20,
  // 14) to (50, 14), a part of 1 / 3 gives `30.00` and `14.00`.
  const mix = (from, to, part) =>
    from.map((value, i) => (value + (to[i] - value) * part).toFixed(2));
  p.panel(polygon([a, b, c, d], 2));
  // These two lines make three columns and the last line makes two rows. Using the same part on
  // the upper and the lower edge spreads the columns when the lower edge is wider.
  for (const part of [1 / 3, 2 / 3])
    p.line(`M${mix(a, b, part).join(' ')}L${mix(d, c, part).join(' ')}`);
  return p.line(`M${mix(a, d, 0.5).join(' ')}L${mix(b, c, 0.5).join(' ')}`);
};

/**
 * The cord comes first and starts at y 30, where the board later covers its upper end. The dot at
 * y 50 covers the lower end at y 48.
 */
const cap = (p) =>
  p
    .line('M58 30V48')
    .solid(
      polygon(
        [
          [18, 34],
          [52, 34],
          [52, 52],
          [35, 59],
          [18, 52],
        ],
        [0, 0, 5, 8, 5],
      ),
    )
    .panel(
      polygon(
        [
          [35, 14],
          [64, 29],
          [35, 44],
          [6, 29],
        ],
        2,
      ),
    )
    .dot(58, 50, 2.5);

/**
 * The handles and the stem come first so that the cup hides their inner ends: the handles start at
 * x 20 and 50, and the cup spans 19 to 51. The stem ends at y 60, under the base that starts at
 * 58.
 */
const trophy = (p) =>
  p
    .rod('M20 16H10C10 29 14 34 24 35M50 16H60C60 29 56 34 46 35')
    .rod('M35 46V60', 'white', 6)
    .solid(shape('M19 10H51V28C51 40 44 48 35 48S19 40 19 28Z'))
    .panel(rect(21, 58, 28, 12, 3))
    .accent(
      polygon(
        [
          [35, 17],
          [38, 24],
          [45, 24.5],
          [39.5, 29],
          [41.5, 36],
          [35, 32],
          [28.5, 36],
          [30.5, 29],
          [25, 24.5],
          [32, 24],
        ],
        0.5,
      ),
    );

/**
 * The loops meet at (35, 26), just below the upper edge of the lid at y 25, so the lid hides where
 * they join. The lid also covers the ribbon on the box, which is why a second piece of ribbon with
 * the height of the lid follows it.
 */
const gift = (p) =>
  p
    .accent(shape('M35 26C22 26 18 19 22 14S34 13 35 26Z'))
    .accent(shape('M35 26C48 26 52 19 48 14S36 13 35 26Z'))
    .solid(rect(12, 34, 46, 36, 5))
    .panel(rect(29, 34, 12, 36, 0))
    .solid(rect(8, 25, 54, 12, 4))
    .panel(rect(29, 25, 12, 12, 0));

/**
 * Each entry takes a new picture and must return it, because the generator calls `layers()` on the
 * result. A block body without a `return` would make that call fail. Some drawings are also named
 * elsewhere: `offerPictures.mjs` reads `Car` and `LowerBills`, among others, so renaming such an
 * entry needs a change there too.
 */
export const groups = {
  organizePictograms,
  actionPictograms: {
    // Each circle sits on one of the three lines, at y 34, 43 and 52, so a line and its circle
    // have to move together.
    customize: (p) =>
      draw
        .browser(p)
        .line('M16 34H44M16 43H44M16 52H44')
        .panel(circle(35, 34, 3.5))
        .panel(circle(23, 43, 3.5))
        .panel(circle(31, 52, 3.5))
        .badge(badge.pencil),
    // The text starts at x 36, to the right of the panel that ends at x 30, and its lines at y 38
    // and 45 stay within the panel's height.
    distribute: (p) =>
      writing(draw.folder(p).panel(rect(15, 36, 15, 13, 3)), 36, 38, [16, 11]).badge(badge.right),
    // The tint starts at y 44, the height of the first line, so both set the level of the liquid.
    // Two dots lie below that level and one above it.
    experimenting: (p) =>
      p
        .solid(shape('M27 12H43V30L57 60A6 6 0 0 1 52 69H18A6 6 0 0 1 13 60L27 30Z'))
        .tint(shape('M22.500 44H47.500L55.500 61A4 4 0 0 1 52 68H18A4 4 0 0 1 14.500 61Z'))
        .line('M22 44H48', 'M23 11H47')
        .dot(30, 54, 2)
        .dot(38, 61, 2)
        .dot(37, 37, 1.6)
        .badge(badge.bulb),
    manageSubscriptions: (p) => {
      p.solid(rect(10, 10, 46, 60, 6));
      // Adding 5 puts each line at the middle of its panel, which is 10 high: y 23, 39 and 55.
      for (const y of [18, 34, 50]) p.panel(rect(17, y, 10, 10, 3)).line(`M33 ${y + 5}H48`);
      return p.badge(badge.gear);
    },
    reviewApplication: formWith(badge.magnifier),
    // The curve and the bar come first so that the markers cover them. The panels are centered on
    // points of the curve: (19, 48) is the middle of the first and (35, 22) the middle of the
    // second.
    vectors: (p) =>
      p
        .solid(rect(10, 10, 50, 50, 5))
        .line('M19 48C19 26 28 22 35 22S51 26 51 48', 'M21 22H49')
        .panel(rect(15, 44, 8, 8, 1))
        .panel(rect(31, 18, 8, 8, 1))
        .dot(20, 22, 2.5)
        .dot(50, 22, 2.5)
        .badge(badge.pencil),
    verifyID: (p) => {
      // An x of 27 centers the portrait, which is 16 wide, on the middle of the phone at x 35.
      draw.portrait(draw.phone(p), 27, 21);
      return writing(p, 24, 44, [22, 15, 10]).badge(badge.check);
    },
  },
  alertPictograms: {
    applyOnlineBankRewards: (p) =>
      draw
        .laptop(p)
        .panel(rect(22, 25, 28, 18, 3))
        .line('M22 31H50')
        .badge(badge.star),
    // The dots split the distance from x 27 to 43 into three gaps of about 5.3, and the line below
    // has the same two ends.
    authentication: (p) =>
      draw
        .phone(p)
        .panel(rect(21, 28, 28, 12, 3))
        .dot(27, 34)
        .dot(32.3, 34)
        .dot(37.7, 34)
        .dot(43, 34)
        .line('M27 48H43')
        .badge(badge.key),
    // The columns run from y 32 to 60. The roof ends at 32 and the base starts at 60, so both
    // touch the columns and hide the upper and lower edges of the wall.
    bankAlertTriangle: (p) => {
      p.solid(rect(12, 28, 44, 34, 1));
      for (const x of [16, 31, 46]) p.panel(rect(x, 32, 6, 28, 0));
      return p
        .solid(rect(8, 60, 52, 9, 3))
        .solid(
          polygon(
            [
              [34, 9],
              [60, 24],
              [60, 32],
              [8, 32],
              [8, 24],
            ],
            [3, 2, 2, 2, 2],
          ),
        )
        .dot(34, 22, 2.2)
        .warning();
    },
    idVerification: (p) => draw.identityCard(p).badge(badge.check),
    // The circle ends at x 25, so the text beside it starts at x 31. The third line goes back to x
    // 16 because it lies below the circle.
    issue: (p) =>
      writing(draw.speechBubble(p).panel(circle(20, 26, 5)), 31, 23, [20, 14])
        .line('M16 40H38')
        .warning(),
    // The slanted panel comes first, so the front covers it from y 22 down and only its upper edge
    // sticks out.
    lowBalanceAlert: (p) =>
      p
        .panel(
          polygon(
            [
              [14, 18],
              [50, 12],
              [52, 30],
              [14, 30],
            ],
            3,
          ),
        )
        .solid(rect(8, 22, 52, 44, 6))
        .panel(rect(42, 36, 20, 15, 5))
        .dot(50, 43.5, 2)
        .line('M16 32H30')
        .warning(),
    // The generator lists this key among the drawings that load with the app, so a new name has to
    // be entered there as well.
    networkError: (p) =>
      writing(draw.phone(p).panel(rect(23, 19, 24, 14, 2.5)), 24, 41, [22, 14, 9]).warning(),
    // `subscription` returns the picture, which is truthy, so the part after `&&` runs and its
    // result is returned.
    newSubscription: (p) => subscription(p) && p.badge(badge.plus),
    subscriptionIncrease: (p) => subscription(p) && p.badge(badge.up),
    timeUp: (p) => hourglass(p).badge(badge.exclamation),
    // The lower panel ends on the edge of the outer shape at y 66, so its lower corners have the
    // value 0 and only its upper ones are rounded.
    unsavedChanges: (p) =>
      p
        .solid(
          polygon(
            [
              [10, 12],
              [50, 12],
              [60, 22],
              [60, 66],
              [10, 66],
            ],
            [5, 2, 2, 5, 5],
          ),
        )
        .panel(rect(22, 12, 24, 17, 0))
        .line('M39 17V24')
        .panel(
          polygon(
            [
              [18, 40],
              [52, 40],
              [52, 66],
              [18, 66],
            ],
            [4, 4, 0, 0],
          ),
        )
        .line('M25 48H43M25 55H36')
        .badge(badge.cross),
  },
  dashboardPictograms,
  recurringPictograms,
  offerPictograms,
  creditPictograms: {
    creditProfileAverage: credit(3, badge.minus),
    creditProfileBelowAverage: credit(2, badge.down),
    creditProfileExcellent: credit(5, badge.star),
    creditProfileGood: credit(4, badge.check),
    creditProfilePoor: credit(1, badge.exclamation),
    creditScore: credit(4, badge.card),
    scoreIncrease: credit(4, badge.up),
  },
  supportPictograms: {
    // Has the same sheet and text as `research`. Only the badge differs.
    documentationSupport: (p) =>
      writing(draw.sheet(p).panel(rect(19, 17, 18, 14, 3)), 19, 39, [30, 21, 12]).badge(
        badge.question,
      ),
    // Shares the bubble and the text with `targetedFeedback` and `waitObjection`, so a change to
    // the text should be made in all three.
    feedback: (p) => writing(draw.speechBubble(p), 17, 24, [34, 26, 16]).badge(badge.star),
    // The band runs over the head from x 16 to 52 and ends at y 27 on both sides. The two side
    // panels come later and cover these ends.
    speakWithExpert: (p) =>
      draw
        .bust(p)
        .rod('M16 27C16 5 52 5 52 27', 'panel')
        .panel(rect(12, 22, 8, 13, 3.5))
        .panel(rect(48, 22, 8, 13, 3.5))
        .badge(badge.speech),
    targetedFeedback: (p) =>
      writing(draw.speechBubble(p), 17, 24, [34, 26, 16]).badge(badge.target),
  },
  cardPictograms: {
    cardAction: cardWith(badge.exclamation),
    cardAlert: (p) => draw.paymentCard(p).warning(),
    // The line at y 28 spans the full width of the panel, from x 19 to 45. The text starts at y
    // 47, below the panel that ends at y 39.
    cardApplication: (p) =>
      writing(
        draw
          .sheet(p)
          .panel(rect(19, 22, 26, 17, 3))
          .line('M19 28H45'),
        19,
        47,
        [30, 20, 12],
      ).badge(badge.pencil),
    cardConfirmation: cardWith(badge.check),
    cardSecurity: cardWith(badge.padlock),
    cashBackPurchases: (p) => bag(p).badge(badge.dollar),
    declinedPurchase: cardWith(badge.cross),
    paymentFlexibility: cardWith(badge.clockwise),
    reviewCardApplication: (p) =>
      writing(
        draw
          .sheet(p)
          .panel(rect(19, 22, 26, 17, 3))
          .line('M19 28H45'),
        19,
        47,
        [30, 20, 12],
      ).badge(badge.magnifier),
    // Resembles `paymentCard`, but the stripe is two units higher, at y 25 to 33. That leaves more
    // room for the curve, which starts at y 46.
    signatureCard: (p) =>
      p
        .solid(rect(8, 18, 54, 38, 6))
        .tint(rect(9, 25, 52, 8, 0))
        .line('M8 25H62M8 33H62', 'M15 46C18 38 22 38 21 43S18 50 23 46S28 42 30 45S34 46 38 44')
        .badge(badge.pencil),
  },
  devicePictograms: {
    // The details stay on the screen of `monitor`, which spans x 8 to 64 and y 14 to 56. The
    // accent fills its lower right, where other drawings have a badge.
    desktop: (p) =>
      writing(draw.monitor(p).panel(rect(16, 22, 18, 14, 3)), 40, 25, [16, 10])
        .line('M16 44H46')
        .accent(rect(40, 38, 16, 10, 3)),
    manageAnywhere: phoneWith(badge.pin),
    phoneLocked: phoneWith(badge.padlock),
    refurbishedDevices: (p) =>
      draw
        .laptop(p)
        .panel(rect(21, 24, 30, 20, 3))
        .badge(badge.clockwise),
  },
  documentPictograms: {
    application: formWith(badge.pencil),
    applicationDenied: formWith(badge.cross),
    // The step of 16 equals the distance between the two boxes, so each line lies at the middle of
    // its box, at y 34.5 and 50.5. Only the first box gets a tick.
    conditionallyApproved: (p) =>
      writing(
        draw
          .sheet(p)
          .panel(rect(19, 30, 9, 9, 2))
          .line(tick(20, 34.5))
          .solid(rect(19, 46, 9, 9, 2)),
        34,
        34.5,
        [16, 10],
        16,
      )
        .line('M19 18H36')
        .badge(badge.check),
    // JavaScript evaluates the argument first, so both sheets, the fold and the panel are drawn
    // before the text. The fold shares (42, 16) and (52, 26) with the cut corner. The step of 6
    // puts the text at y 52, 58 and 64, above the lower edge at 72.
    documents: (p) =>
      writing(
        p
          .panel(rect(24, 8, 38, 52, 5))
          .solid(
            polygon(
              [
                [14, 16],
                [42, 16],
                [52, 26],
                [52, 72],
                [14, 72],
              ],
              [5, 1, 1, 5, 5],
            ),
          )
          .panel(
            polygon(
              [
                [42, 16],
                [52, 26],
                [42, 26],
              ],
              [1, 1, 3],
            ),
          )
          .panel(rect(21, 32, 24, 13, 3)),
        21,
        52,
        [24, 17, 10],
        6,
      ),
    // The tints come first so that the grid lines stay on top. The accent spans x 26 to 40, one
    // unit inside the column between the lines at x 25 and 41.
    excelTemplates: (p) =>
      p
        .panel(rect(22, 8, 42, 50, 5))
        .solid(rect(10, 18, 46, 52, 5))
        .tint(
          polygon(
            [
              [11, 19],
              [55, 19],
              [55, 30],
              [11, 30],
            ],
            [4, 4, 0, 0],
          ),
        )
        .tint(rect(26, 31, 14, 38, 0), 'accent')
        .line('M10 30H56M10 43H56M10 56H56M25 18V70M41 18V70'),
    // The circles come after the path and sit on it: one at its start (23, 60), one over its end
    // near (23, 24), and one at (36, 44), halfway along the upright part from y 50 to 38.
    futurePlan: (p) =>
      draw
        .sheet(p)
        .line('M23 60V50H36V38H23V26')
        .panel(circle(23, 60, 4))
        .panel(circle(36, 44, 4))
        .panel(circle(23, 24, 4))
        .badge(badge.flag),
    // The text lines dip towards the middle like the upper edge of the left page, so straight
    // lines would not fit here.
    guide: (p) =>
      draw
        .openBook(p)
        .line('M15 26C20 26 25 27 29 29M15 34C20 34 25 35 29 37M15 42C19 42 22 42.500 25 43.500')
        .panel(rect(42, 24, 13, 12, 2))
        .badge(badge.sheet),
    // The circle and the line beside it share y 16, the middle of the header that runs from y 8 to
    // 24.
    letterhead: (p) =>
      writing(
        p.solid(rect(14, 8, 46, 64, 5)).panel(
          polygon(
            [
              [14, 8],
              [60, 8],
              [60, 24],
              [14, 24],
            ],
            [5, 5, 0, 0],
          ),
        ),
        22,
        44,
        [30, 24, 14],
        7,
      )
        .accent(circle(24, 16, 4))
        .line('M34 16H50', 'M22 34H36'),
    // The three strokes cross the upper edge at y 13, from 9 to 17. The text below uses a step of
    // 8 and lies at y 34, 42 and 50.
    notes: (p) =>
      writing(
        p
          .solid(rect(12, 13, 44, 58, 5))
          .panel(
            polygon(
              [
                [12, 13],
                [56, 13],
                [56, 25],
                [12, 25],
              ],
              [5, 5, 0, 0],
            ),
          )
          .line('M22 9V17M34 9V17M46 9V17'),
        20,
        34,
        [28, 21, 13],
        8,
      ).badge(badge.pencil),
    report: (p) => {
      draw.clipboard(p);
      [25, 39, 53].forEach((y, i) => {
        // `H` takes an absolute x, so 50, 46 and 42 are where the lines end, not their lengths.
        // Adding 4.5 centers each line on its box, which is 9 high.
        p.panel(rect(20, y, 9, 9, 2)).line(`M35 ${y + 4.5}H${[50, 46, 42][i]}`);
        // The third box stays empty, so the list looks partly done.
        if (i < 2) p.line(tick(21, y + 4.5));
      });
      return p;
    },
    research: (p) =>
      writing(draw.sheet(p).panel(rect(19, 17, 18, 14, 3)), 19, 39, [30, 21, 12]).badge(
        badge.magnifier,
      ),
    resultsPresented: (p) =>
      draw
        .sheet(p)
        .panel(rect(19, 28, 32, 24, 3))
        .line('M24 45L31 38L37 42L46 34', 'M19 19H36', 'M19 60H32')
        .badge(badge.check),
    // Two lines of text, at y 34 and 41, leave the lower part of the sheet free for the curve
    // between y 49 and 61.
    signedOffer: (p) =>
      writing(draw.sheet(p).panel(rect(19, 17, 18, 9, 3)), 19, 34, [30, 21])
        .line('M19 59C22 50 27 49 26 55S23 61 28 57S32 55 36 57')
        .badge(badge.check),
    // The bars share a base at y 62, from 46 + 16, 38 + 24 and 32 + 30. A bar grows only if its y
    // goes down by as much as its height goes up.
    spendingInsights: (p) =>
      draw
        .sheet(p)
        .line('M19 18H36M19 25H31')
        .panel(rect(20, 46, 7, 16, 0))
        .panel(rect(31, 38, 7, 24, 0))
        .panel(rect(42, 32, 7, 30, 0))
        .badge(badge.bulb),
    spendReport: (p) => {
      // The portrait ends at y 31, above the bars, which stand on y 62 as in `spendingInsights`.
      draw.portrait(draw.sheet(p), 19, 15);
      return p
        .panel(rect(20, 47, 7, 15, 0))
        .panel(rect(31, 40, 7, 22, 0))
        .line('M42 34H50')
        .badge(badge.dollar);
    },
    studentLoanPayment: (p) => cap(p).badge(badge.dollar),
    task: (p) => {
      p.solid(rect(12, 8, 44, 64, 5));
      // Draws the list of `report` one unit further left and with rows 15 apart instead of 14. The
      // indexes again choose where a line ends and which boxes get a tick.
      [17, 32, 47].forEach((y, i) => {
        p.panel(rect(19, y, 9, 9, 2)).line(`M34 ${y + 4.5}H${[49, 45, 41][i]}`);
        if (i < 2) p.line(tick(20, y + 4.5));
      });
      return p.badge(badge.clock);
    },
    // The drawing has no badge and uses the width up to x 72. The tall accent and the two small
    // tiles end at the same height: 30 + 31 and 50 + 11 both give 61.
    templates: (p) =>
      p
        .solid(rect(8, 12, 64, 56, 6))
        .line('M8 23H72')
        .dot(15, 17.5)
        .dot(21, 17.5)
        .dot(27, 17.5)
        .panel(rect(15, 30, 22, 14, 3))
        .accent(rect(43, 30, 22, 31, 3))
        .accent(rect(15, 50, 9, 11, 2))
        .panel(rect(28, 50, 9, 11, 2)),
  },
  featurePictograms: {
    // The three bars end at y 46, from 34 + 12, 25 + 21 and 30 + 16, and the text starts below
    // them at y 55.
    budgetPlan: (p) => {
      draw
        .clipboard(p)
        .panel(rect(19, 34, 8, 12, 1))
        .accent(rect(31, 25, 8, 21, 1))
        .panel(rect(43, 30, 8, 16, 1));
      return writing(p, 19, 55, [20, 13]).badge(badge.dollar);
    },
    closerLook: (p) => draw.banknote(p, 8, 20).badge(badge.magnifier),
    missingBills: (p) =>
      writing(draw.receipt(p).panel(rect(21, 16, 26, 10, 2.5)), 21, 35, [26, 19, 12]).badge(
        badge.question,
      ),
    // `calendar` is the inner call, so the dots come after the sheet. `recurring` and
    // `appointment` use the same drawing with other badges.
    monthlyEarnings: (p) => draw.days(draw.calendar(p)).badge(badge.dollar),
    // Both slices start from the center (34, 36) and follow the rim with a radius of 27. The first
    // runs clockwise from the top to (59.7, 44.3), about 108 degrees or 30 percent, and the second
    // continues from that point. The small circle comes last and turns the pie into a ring.
    budgeting: (p) =>
      p
        .solid(circle(34, 36, 27))
        .panel(shape('M34 36V9A27 27 0 0 1 59.700 44.300Z'))
        .accent(shape('M34 36L59.700 44.300A27 27 0 0 1 24 61Z'))
        .solid(circle(34, 36, 10))
        .badge(badge.dollar),
    cancelForMe: (p) => subscription(p) && p.badge(badge.cross),
    // The rear square comes first and shows only at the top and right. The triangle is centered on
    // the circle's height: 38.5 and 47.5 lie 4.5 above and below y 43.
    duplicateSubscription: (p) =>
      p
        .panel(rect(24, 10, 36, 36, 6))
        .solid(rect(10, 24, 38, 38, 6))
        .panel(circle(29, 43, 10))
        .line('M26.500 38.500L33 43L26.500 47.500Z')
        .badge(badge.equal),
    earnRewards: (p) => gift(p).badge(badge.plus),
    // The slab at y 38 to 56 comes after the sheet and the posts. It hides the lower edge of the
    // sheet at y 42 and the tops of the posts at y 52.
    eliminateDebt: (p) => {
      p.solid(rect(17, 8, 38, 34, 4));
      draw.coin(p, 36, 23, 9);
      for (const x of [14, 26, 38, 50]) p.panel(rect(x, 52, 8, 20, 1));
      return p
        .solid(rect(9, 38, 54, 18, 6))
        .line('M17 47H46')
        .dot(54, 47, 2);
    },
    lowerBills: (p) =>
      writing(draw.receipt(p).panel(rect(22, 16, 24, 11, 3)), 22, 35, [24, 17, 11]).badge(
        badge.down,
      ),
    // The rear bubble comes first, so the front one covers its lower left. The front one lists its
    // own points because its tail starts 10 and 20 from the left edge, while `speechBubble` has
    // fixed offsets of 17 and 28.
    negotiation: (p) =>
      writing(
        p
          .panel(
            polygon(
              [
                [28, 10],
                [66, 10],
                [66, 38],
                [28, 38],
              ],
              6,
            ),
          )
          .solid(
            polygon(
              [
                [8, 22],
                [50, 22],
                [50, 52],
                [28, 52],
                [18, 62],
                [18, 52],
                [8, 52],
              ],
              [6, 6, 6, 1, 1, 1, 6],
            ),
          ),
        16,
        31,
        [26, 19, 12],
      ).badge(badge.dollar),
    // The bars rise to the right from a shared base at y 55: 42 + 13, 36 + 19 and 28 + 27. The
    // line above stays clear of them, as its last point is at y 18 and the last bar starts at 28.
    netWorth: (p) =>
      p
        .solid(rect(8, 12, 54, 50, 6))
        .panel(rect(16, 42, 8, 13, 1))
        .panel(rect(28, 36, 8, 19, 1))
        .panel(rect(40, 28, 8, 27, 1))
        .line('M16 32L27 24L34 27L48 18')
        .badge(badge.dollar),
    protectWithHoldfast: (p) =>
      draw
        .laptop(p)
        .panel(shape('M36 22L46 26V33C46 39 42 43 36 45.500C30 43 26 39 26 33V26Z'))
        .badge(badge.padlock),
    recurring: (p) => draw.days(draw.calendar(p)).badge(badge.clockwise),
  },
  homePictograms: {
    // The door is 11 wide, so x 33.5 centers it on the building's middle at x 39. It ends at y 70,
    // like the building: 54 + 16 and 8 + 62.
    apartment: (p) =>
      draw.door(storeys(p.solid(rect(16, 8, 46, 62, 4)), 23, 16, 3, 3), 33.5, 54, 11, 16),
    // The rim at y 37 to 45 comes after the pipe and the tub, so it hides the end of the pipe at y
    // 40 and the upper edge of the tub at y 41. The feet start at y 64, behind the tub that ends
    // at 65.
    bathroomReno: (p) =>
      p
        .rod('M20 40V18A7 7 0 0 1 34 18V21')
        .rod('M18 64V69M52 64V69')
        .panel(rect(28, 21, 12, 6, 2))
        .solid(
          polygon(
            [
              [11, 41],
              [59, 41],
              [57, 65],
              [13, 65],
            ],
            [1, 1, 12, 12],
          ),
        )
        .panel(rect(8, 37, 54, 8, 4))
        .badge(badge.wrench),
    cashBackMortgage: (p) => {
      // The coin reaches down to y 28, so it floats two units above the roof at y 30.
      draw.coin(p, 35, 18, 10);
      p.solid(
        polygon(
          [
            [14, 44],
            [56, 44],
            [56, 72],
            [14, 72],
          ],
          [0, 0, 4, 4],
        ),
      );
      // The roof ends at y 46 and so covers the upper edge of the walls at y 44.
      p.panel(
        polygon(
          [
            [23, 30],
            [47, 30],
            [62, 46],
            [8, 46],
          ],
          [2, 2, 3, 3],
        ),
      ).line('M27 37H43');
      return draw.door(draw.pane(p, 37, 54, 9, 9), 21, 55, 10, 17);
    },
    cashTowardHome: (p) => draw.banknote(p).badge(badge.house),
    condominium: (p) => {
      // The rear building has to come first. The front one later covers it up to x 46, so its
      // single column of windows starts at x 53.
      storeys(p.panel(rect(36, 24, 30, 46, 4)), 53, 32, 1, 3);
      return draw.door(storeys(p.solid(rect(12, 8, 34, 62, 4)), 19, 16, 2, 3), 23, 54, 12, 16);
    },
    confirmAddress: (p) => draw.mapPin(p).badge(badge.check),
    digitalMortgageExperience: (p) =>
      draw
        .laptop(p)
        .solid(rect(28, 33, 16, 12, 1))
        .panel(
          polygon(
            [
              [36, 22],
              [49, 34],
              [23, 34],
            ],
            1.5,
          ),
        )
        .badge(badge.check),
    favHomes: homeWith(badge.heart),
    firstTimeHomeBuyerNo: homeWith(badge.cross),
    home: (p) => draw.home(p),
    homeBuyerGuide: (p) =>
      writing(draw.closedBook(p).panel(rect(28, 17, 21, 13, 3)), 28, 38, [21, 14]).badge(
        badge.house,
      ),
    homeChimney: (p) => draw.home(p, { chimney: true }),
    homeEquity: homeWith(badge.percent, { chimney: true }),
    homeRenovation: homeWith(badge.hammer),
    homeRepair: homeWith(badge.wrench),
    housePayment: homeWith(badge.dollar),
    investmentProperty: homeWith(badge.trendUp, { chimney: true }),
    // Places the pin at x 40 instead of the default 35, because there is no badge to leave room
    // for.
    location: (p) => draw.mapPin(p, 40, 31, 22),
    // The calls run from the inside out: supports, body and roof, then the panes at x 16 and 54,
    // then the door. The door ends on the lower edge of the body at y 62, from 42 + 20 and 30 +
    // 32.
    manufacturedHome: (p) =>
      draw.door(
        draw.pane(
          draw.pane(
            p
              .rod('M16 62V67M40 62V67M64 62V67', 'panel')
              .solid(rect(9, 30, 62, 32, 3))
              .panel(
                polygon(
                  [
                    [14, 18],
                    [66, 18],
                    [73, 31],
                    [7, 31],
                  ],
                  2,
                ),
              ),
            16,
            39,
            10,
            10,
          ),
          54,
          39,
          10,
          10,
        ),
        35,
        42,
        11,
        20,
      ),
    multiFamilyHouse: (p) => {
      p.solid(
        polygon(
          [
            [10, 34],
            [70, 34],
            [70, 68],
            [10, 68],
          ],
          [0, 0, 4, 4],
        ),
      );
      // The two roofs overlap between x 38 and 42 and cover the upper edge of the shared walls at
      // y 34. Their tips at x 24 and 56 are equally far from the middle at x 40.
      p.panel(
        polygon(
          [
            [24, 14],
            [42, 35],
            [6, 35],
          ],
          2,
        ),
      ).panel(
        polygon(
          [
            [56, 14],
            [74, 35],
            [38, 35],
          ],
          2,
        ),
      );
      // Doors and panes also mirror around x 40: the doors span 17 to 27 and 53 to 63, and the
      // panes 31 to 38 and 42 to 49. The line at the end marks that axis between the homes.
      for (const x of [17, 53]) draw.door(p, x, 50, 10, 18);
      for (const x of [31, 42]) draw.pane(p, x, 42, 7, 7);
      return p.line('M40 54V68');
    },
    primaryResidence: homeWith(badge.star),
    realEstateAgent: (p) => draw.bust(p).badge(badge.house),
    refi: homeWith(badge.clockwise),
    secondaryHome: homeWith(badge.sun),
    singleFamilyHouse: (p) => {
      // The low wing has to come before the main house. It starts at x 40, and the main walls
      // reach x 46, so they hide where the two parts meet.
      p.solid(
        polygon(
          [
            [40, 44],
            [70, 44],
            [70, 68],
            [40, 68],
          ],
          [0, 0, 4, 0],
        ),
      );
      p.panel(
        polygon(
          [
            [46, 32],
            [68, 32],
            [74, 46],
            [40, 46],
          ],
          2,
        ),
      );
      p.solid(
        polygon(
          [
            [14, 36],
            [46, 36],
            [46, 68],
            [14, 68],
          ],
          0,
        ),
      );
      p.panel(
        polygon(
          [
            [30, 14],
            [53, 38],
            [7, 38],
          ],
          3,
        ),
      );
      // The door stands in the main house and the pane in the wing. Both come last, or the walls
      // would cover them.
      return draw.pane(draw.door(p, 25, 50, 10, 18), 53, 52, 9, 8);
    },
    solar: (p) => {
      p.solid(
        polygon(
          [
            [14, 38],
            [56, 38],
            [56, 68],
            [14, 68],
          ],
          [0, 0, 4, 4],
        ),
      );
      // The panel serves as the roof, so it follows the walls and covers their upper edge at y 38.
      // The corners go clockwise from the top left, as `solarCells` expects.
      solarCells(p, [
        [20, 14],
        [50, 14],
        [62, 40],
        [8, 40],
      ]);
      return draw.door(p, 21, 50, 10, 18).badge(badge.sun);
    },
    townhouse: (p) => {
      // The houses are 21 wide and start 21 apart, so they touch: 9 to 30, 30 to 51 and 51 to 72.
      // Changing the width means changing these starts too.
      for (const x of [9, 30, 51]) {
        p.solid(
          polygon(
            [
              [x, 26],
              [x + 21, 26],
              [x + 21, 68],
              [x, 68],
            ],
            1,
          ),
        );
        p.panel(
          polygon(
            [
              [x + 4, 14],
              [x + 17, 14],
              [x + 21, 27],
              [x, 27],
            ],
            2,
          ),
        );
        // The offsets center both parts in the width of 21: 6.5 + 8 + 6.5 for the pane, and 6 + 9
        // + 6 for the door.
        draw.pane(p, x + 6.5, 35, 8, 8);
        draw.door(p, x + 6, 52, 9, 16);
      }
      return p;
    },
    // The two circles share their center, so the smaller one leaves a ring that is 6 wide.
    upgradeAppliance: (p) =>
      p
        .solid(rect(12, 8, 42, 62, 5))
        .panel(
          polygon(
            [
              [12, 8],
              [54, 8],
              [54, 22],
              [12, 22],
            ],
            [5, 5, 0, 0],
          ),
        )
        .line('M19 15H29')
        .dot(46, 15, 2)
        .panel(circle(33, 44, 14))
        .solid(circle(33, 44, 8))
        .badge(badge.up),
  },
  objectPictograms: {
    // The strip at the bottom starts at y 60, where the line at x 26 stops. The accent has a
    // notch: its middle point at y 27 is 5 above its two lower ends.
    book: (p) =>
      p
        .panel(
          polygon(
            [
              [18, 8],
              [62, 8],
              [62, 72],
              [18, 72],
            ],
            [5, 5, 5, 5],
          ),
        )
        .solid(
          polygon(
            [
              [18, 60],
              [62, 60],
              [62, 72],
              [18, 72],
            ],
            [5, 1, 1, 5],
          ),
        )
        .line('M26 8V60')
        .accent(
          polygon(
            [
              [42, 8],
              [54, 8],
              [54, 32],
              [48, 27],
              [42, 32],
            ],
            0.5,
          ),
        ),
    // The wheels and the cabin come before the lower body, which hides the top of the wheels from
    // y 56 to 61 and the lower edge of the cabin at y 38. The drawing mirrors around x 40, so a
    // change on one side needs its counterpart on the other.
    car: (p) =>
      p
        .panel(rect(13, 56, 11, 13, 3))
        .panel(rect(56, 56, 11, 13, 3))
        .solid(
          polygon(
            [
              [24, 16],
              [56, 16],
              [65, 38],
              [15, 38],
            ],
            [6, 6, 0, 0],
          ),
        )
        .panel(
          polygon(
            [
              [28, 21],
              [52, 21],
              [58, 36],
              [22, 36],
            ],
            2,
          ),
        )
        .solid(rect(8, 35, 64, 26, 7))
        .accent(circle(18, 46, 4))
        .accent(circle(62, 46, 4))
        .line('M31 45H49M31 52H49'),
    // A step of 6 places the lines at y 37, 43 and 49, inside the sheet that ends at y 58.
    certification: (p) =>
      writing(
        p.solid(rect(8, 14, 56, 44, 5)).panel(rect(15, 21, 20, 9, 3)),
        15,
        37,
        [32, 22, 14],
        6,
      ).badge(badge.star),
    // The zigzag starts and ends on the sides of the panel, at x 15 and 39, so it has to change
    // with the panel's width.
    digitalAssets: (p) =>
      draw
        .folder(p)
        .panel(rect(15, 36, 24, 20, 3))
        .line('M15 52L22 44L28 50L32 46L39 53')
        .dot(32, 41, 1.6)
        .badge(badge.download),
    // The letter is drawn inside the argument and thus before the envelope. The envelope starts at
    // y 22 and hides the letter's lower part, which reaches y 34.
    emails: (p) =>
      draw
        .envelope(
          p
            .solid(
              polygon(
                [
                  [16, 8],
                  [54, 8],
                  [54, 34],
                  [16, 34],
                ],
                [4, 4, 0, 0],
              ),
            )
            .line('M23 15H47'),
          8,
          22,
        )
        .badge(badge.right),
    // The rear envelope is a plain rectangle of the same size, 52 by 40, moved 12 to the right and
    // 14 up. It has no flap of its own.
    envelopes: (p) => draw.envelope(p.solid(rect(20, 12, 52, 40, 5)), 8, 26),
    // The three strips share the folds at x 30 and 50, and their upper edges alternate between y
    // 14 and 8. The accents follow the slope of their strips: 3 up over a width of 10, like 6 over
    // 20. A new slope therefore has to be applied to the strips, the accents and the lines.
    flyer: (p) =>
      p
        .solid(
          polygon(
            [
              [10, 14],
              [30, 8],
              [30, 66],
              [10, 72],
            ],
            [3, 0, 0, 3],
          ),
        )
        .panel(
          polygon(
            [
              [30, 8],
              [50, 14],
              [50, 72],
              [30, 66],
            ],
            0,
          ),
        )
        .solid(
          polygon(
            [
              [50, 14],
              [70, 8],
              [70, 66],
              [50, 72],
            ],
            [0, 3, 3, 0],
          ),
        )
        .accent(
          polygon(
            [
              [15, 22],
              [25, 19],
              [25, 33],
              [15, 36],
            ],
            1,
          ),
        )
        .line('M15 45L25 42M15 53L22 51')
        .accent(
          polygon(
            [
              [55, 22],
              [65, 19],
              [65, 33],
              [55, 36],
            ],
            1,
          ),
        )
        .line('M55 45L65 42M55 53L62 51'),
    // The handle ends at y 24 and the feet start at y 62, both just inside the body from y 23 to
    // 63. The body comes later and hides these ends.
    generator: (p) =>
      p
        .rod('M14 24V14H58V24')
        .rod('M18 62V68M54 62V68', 'panel')
        .solid(rect(8, 23, 56, 40, 6))
        .panel(rect(16, 31, 20, 24, 3))
        .line('M21 38H31M21 43H31M21 48H31')
        .panel(circle(50, 37, 5))
        .badge(badge.bolt),
    // The accent covers the lower edge of the sheet at y 62. Its corner radius of 6.5 is half its
    // height of 13, which makes the ends round.
    printCollateral: (p) =>
      writing(
        p
          .solid(
            polygon(
              [
                [18, 10],
                [60, 10],
                [60, 62],
                [18, 62],
              ],
              [3, 3, 0, 0],
            ),
          )
          .panel(rect(26, 18, 26, 16, 3)),
        26,
        41,
        [26, 17],
      ).accent(rect(11, 57, 56, 13, 6.5)),
    // The posts start at y 48 and come first, so the board, which ends at y 50, hides their tops.
    signageAndAdvertisements: (p) =>
      writing(
        p
          .panel(rect(20, 48, 6, 22, 1))
          .panel(rect(54, 48, 6, 22, 1))
          .solid(rect(8, 12, 64, 38, 5))
          .accent(rect(15, 19, 22, 24, 3)),
        44,
        24,
        [20, 14, 9],
      ),
    // The stand is drawn while the arguments are evaluated, so it lies behind the panel. Its pole
    // starts at y 50, on the panel's lower edge.
    solarPanel: (p) =>
      solarCells(p.rod('M35 50V67').rod('M24 68H46', 'panel'), [
        [20, 16],
        [56, 16],
        [62, 50],
        [8, 50],
      ]).badge(badge.sun),
    zipPackage: (p) => {
      draw.folder(p);
      // The short strokes alternate left and right of the line at x 34, five units apart. The
      // accent is centered on that line and covers its end at y 50.
      return p.line('M34 29V50', 'M29 33H34M34 38H39M29 43H34').accent(rect(29, 48, 10, 11, 3));
    },
  },
  securityPictograms: {
    enableBiometrics: phoneWith(badge.fingerprint),
    // One path holds the four corner marks, which frame x 23 to 47 and y 23 to 51 with arcs of
    // radius 3. The frame and the figure inside it are centered on x 35, like the phone.
    enableFaceId: (p) =>
      draw
        .phone(p)
        .line(
          'M23 30V26A3 3 0 0 1 26 23H29M41 23H44A3 3 0 0 1 47 26V30M47 44V48A3 3 0 0 1 44 51H41M29 51H26A3 3 0 0 1 23 48V44',
        )
        .panel(shape('M28 46C28 41 31 39 35 39S42 41 42 46Z'))
        .panel(circle(35, 32.5, 4.5))
        .badge(badge.check),
    // The arches share the center line x 35: with radii of 15 and 8, they span x 20 to 50 and 27
    // to 43.
    enableTouchId: (p) =>
      p
        .solid(rect(10, 10, 50, 54, 12))
        .line('M20 44V34A15 15 0 0 1 50 34V38', 'M27 53V35A8 8 0 0 1 43 35V44', 'M35 35V54')
        .badge(badge.check),
    overdraftProtection: (p) => draw.banknote(p).badge(badge.shield),
    secureData: (p) => {
      // Each slab is 17 high and the starts are 19 apart, which leaves gaps of 2. Adding 8.5 gives
      // the middle of a slab for the circle and the line.
      for (const y of [12, 31, 50]) {
        p.solid(rect(10, y, 46, 17, 4))
          .panel(circle(19, y + 8.5, 3))
          .line(`M29 ${y + 8.5}H47`);
      }
      return p.badge(badge.padlock);
    },
    // Both outlines mirror around x 40, so a point such as 15 on the left has its counterpart 65
    // on the right.
    shield: (p) =>
      p
        .solid(shape('M40 8L65 17V38C65 54 55 66 40 72C25 66 15 54 15 38V17Z'))
        .panel(shape('M40 17L57 23V38C57 49 50 57 40 62C30 57 23 49 23 38V23Z'))
        .line('M31 40L38 47L50 34'),
  },
  reactionPictograms: {
    agree: (p) => thumb(p).badge(badge.check),
    basicNo: (p) => p.panel(circle(40, 40, 28)).line('M30 30L50 50M50 30L30 50'),
    basicYes: (p) => p.panel(circle(40, 40, 28)).line('M27 41L36 50L54 31'),
    // The corners of the band lie almost exactly on the two long sides of the cone, which meet at
    // (10, 70). For example, the side from (24, 26) has x of about 19.2 at y 41, and the band
    // starts at 19.5. Moving the cone means working out these points again.
    celebrate: (p) =>
      p
        .solid(
          polygon(
            [
              [24, 26],
              [54, 56],
              [10, 70],
            ],
            [4, 4, 3],
          ),
        )
        .panel(
          polygon(
            [
              [19.5, 41],
              [39, 60.7],
              [28, 64.2],
              [16, 52],
            ],
            0,
          ),
        )
        .rod('M41 27C46 22 44 15 39 10', 'accent')
        .rod('M53 39C58 34 65 36 70 41', 'accent')
        .rod('M48 32L57 23', 'panel')
        .accent(circle(56, 11, 3.5))
        .panel(circle(69, 24, 3.5))
        .panel(circle(24, 14, 3))
        .accent(circle(66, 57, 3)),
    // The inner heart has its own curves instead of a scaled copy, so the two paths have to be
    // edited separately. Both mirror around x 40.
    emotion: (p) =>
      p
        .solid(
          shape(
            'M40 70C16 54 8 42 8 29C8 18 16 11 25 11C32 11 37 14 40 20C43 14 48 11 55 11C64 11 72 18 72 29C72 42 64 54 40 70Z',
          ),
        )
        .panel(
          shape(
            'M40 59C24 48 18 39 18 30C18 24 22 20 27 20C33 20 38 24 40 31C42 24 47 20 53 20C58 20 62 24 62 30C62 39 56 48 40 59Z',
          ),
        ),
    employed: (p) => draw.briefcase(p).badge(badge.check),
    innovation: (p) => bulb(p).badge(badge.star),
    jobLoss: (p) => draw.briefcase(p).badge(badge.cross),
    // The connecting lines come first so that the boxes cover their ends. They run to the middle
    // of each box: x 40 for the upper one, and x 21 and 59 for the lower ones.
    logic: (p) =>
      p
        .rod('M40 26V40M21 52V40H59V52')
        .solid(rect(27, 9, 26, 18, 4))
        .panel(rect(9, 51, 24, 18, 4))
        .accent(rect(47, 51, 24, 18, 4))
        .line('M34 18H46'),
    // The canopy is a half circle, because its radius of 27 is half the distance from x 8 to 62.
    // It comes after the pole and hides the upper end at y 34, as its lower edge is at y 37.
    retirement: (p) =>
      p
        .rod('M35 34V66')
        .rod('M12 67H50', 'panel')
        .solid(shape('M8 37A27 27 0 0 1 62 37Z'))
        .panel(shape('M24 37C24 24 29 14 35 10C41 14 46 24 46 37Z'))
        .badge(badge.sun),
    rewards: (p) => trophy(p),
    // The tails start at y 44 and come first. The large circle reaches down to y 54 and covers
    // their upper ends.
    rewardsRibbon: (p) =>
      p
        .accent(
          polygon(
            [
              [26, 44],
              [40, 50],
              [33, 72],
              [26, 65],
              [17, 67],
            ],
            1,
          ),
        )
        .accent(
          polygon(
            [
              [54, 44],
              [63, 67],
              [54, 65],
              [47, 72],
              [40, 50],
            ],
            1,
          ),
        )
        .solid(circle(40, 31, 23))
        .panel(circle(40, 31, 14))
        .line('M34 31L38.500 35.500L46 27.500'),
    thumbsDown: (p) => thumbDown(p),
  },
  placePictograms: {
    appointment: (p) => draw.days(draw.calendar(p)).badge(badge.clock),
    map: (p) => draw.mapSheet(p).badge(badge.pin),
    saveTime: (p) => clockFace(p).badge(badge.bolt),
    // The text lies to the right of the panel, which ends at x 34, and its lines at y 36 and 43
    // stay within the panel's height.
    sessionExpired: (p) =>
      writing(draw.browser(p).panel(rect(16, 33, 18, 14, 3)), 40, 36, [16, 10]).badge(badge.clock),
    waitObjection: (p) => writing(draw.speechBubble(p), 17, 24, [34, 26, 16]).badge(badge.clock),
    worldEvent: (p) => globe(p).badge(badge.flag),
  },
};
