/*
 * Exports a map from pictogram names to functions that add shapes to a picture and return it. Each
 * entry draws its main object first, with a local or a shared helper, and adds the badge last so
 * that it stays in front.
 */
import * as badge from './badges.mjs';
import * as draw from './objects.mjs';
import { circle, polygon, rect } from './shapes.mjs';

/**
 * The roof overlaps the walls by two units and the base by one, so no gap shows between them.
 */
const bank = (p) =>
  p
    .solid(rect(13, 28, 44, 34, 1))
    .panel(rect(19, 34, 7, 22, 1))
    .panel(rect(32, 34, 7, 22, 1))
    .panel(rect(45, 34, 7, 22, 1))
    .solid(
      polygon([
        [7, 30],
        [35, 9],
        [63, 30],
      ]),
    )
    .solid(rect(8, 61, 54, 9, 3));

const shapes = (p) =>
  p
    .solid(rect(10, 12, 50, 56, 6))
    .panel(
      polygon(
        [
          [35, 19],
          [45, 36],
          [25, 36],
        ],
        2,
      ),
    )
    .panel(circle(25, 51, 8))
    .panel(rect(38, 43, 15, 15, 3));

export const organizePictograms = {
  bankPrimary: (p) => bank(p).badge(badge.dollar),
  createCategory: (p) => shapes(p).badge(badge.plus),
  createRule: (p) =>
    draw
      .writing(draw.receipt(p).panel(rect(22, 16, 24, 11, 3)), 22, 35, [22, 16, 10])
      .badge(badge.bolt),
  transactionExportSuccess: (p) => draw.envelope(p).badge(badge.check),
};
