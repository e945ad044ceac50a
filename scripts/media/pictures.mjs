// Writes the pictures of the learning library, the campaigns and the to-do cards:
// `npx node scripts/media/pictures.mjs`.
import path from 'node:path';
import { BANNERS } from '../../service/domains/campaigns/banners.ts';
import { PICTURES } from '../../service/domains/learning/library/pieces.ts';
import { disc, FILES, groundOf, openEasel } from './easel.mjs';

/**
 * Width and height in pixels. The keys become part of the file names, as in `logic.square.png`.
 */
const SHAPES = { square: [720, 720], landscape: [750, 600], wide: [1000, 400] };

/**
 * The position in this list picks the background, so a new entry in the middle changes the colors
 * of all pictures after it. The fixed names come last and would replace library entries of the
 * same name.
 */
const plain = Object.entries({
  ...Object.fromEntries(Object.keys(PICTURES).map((name) => [name, ['square', 'landscape']])),
  lowBalanceAlert: ['wide'],
  logic: ['square'],
});

const easel = await openEasel();
for (const [index, [name, shapes]] of plain.entries()) {
  const [ground, deeper] = groundOf(index);
  for (const shape of shapes) {
    // The disc is sized by the height, which is never more than the width here: a landscape
    // picture of 750 by 600 gets a disc of 468 pixels.
    const size = SHAPES[shape];
    await easel.paint(
      path.join(FILES, `${name}.${shape}.png`),
      size,
      `background:${ground}`,
      disc(name, size[1] * 0.78, deeper),
    );
  }
}
for (const [index, [name, { picture, headline, text }]] of Object.entries(BANNERS).entries()) {
  // Starts one pair later than the loop above, so the first banner gets the second pair of colors.
  const [ground, deeper] = groundOf(index + 1);
  await easel.paint(
    path.join(FILES, `${name}.wide.png`),
    SHAPES.wide,
    `background:${ground};gap:24px`,
    `<div style="width:580px;color:#111"><div style="font-size:62px;line-height:1.15">${headline}</div>
     <div style="margin-top:16px;font-size:38px;color:#444">${text}</div></div>${disc(picture, 290, deeper)}`,
  );
}
await easel.close();
