/*
 * Maps names to functions that draw on the given `p` when called and add the badge last.
 */
import * as badge from './badges.mjs';
import * as draw from './objects.mjs';

export const recurringPictograms = {
  nothingDue: (p) => draw.days(draw.calendar(p)).badge(badge.check),
  paydayView: (p) => draw.days(draw.calendar(p)).badge(badge.dollar),
  recurringTip: (p) => draw.writing(draw.speechBubble(p), 17, 24, [32, 24, 14]).badge(badge.bulb),
};
