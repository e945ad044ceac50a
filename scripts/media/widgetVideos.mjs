/**
 * Creates the short videos that show how to add a widget:
 * `npx node scripts/media/widgetVideos.mjs [path of ffmpeg]`. Commit the files that it writes.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';

const FOLDER = 'service/domains/dashboard/videos';
const SIZE = 480;
const FPS = 24;
const SECONDS = 5;

const SCHEMES = {
  light: {
    page: 0xeeebdd,
    frame: 0x111111,
    screen: 0x0b4a26,
    icon: 0x5f8f72,
    card: 0xffffff,
    line: 0xd9d6c8,
    data: 0x0a1f9e,
  },
  dark: {
    page: 0x101814,
    frame: 0x87928b,
    screen: 0x0b3a20,
    icon: 0x3f6b51,
    card: 0x1c2722,
    line: 0x4a564f,
    data: 0x9db2ff,
  },
};

/**
 * Returns a value that rises smoothly from 0 to 1 between the times `from` and `to`, in seconds.
 */
function between(time, from, to) {
  const share = Math.min(1, Math.max(0, (time - from) / (to - from)));
  return share * share * (3 - 2 * share);
}

function drawFrame(colours, time) {
  const pixels = Buffer.alloc(SIZE * SIZE * 3);
  const box = (centreX, centreY, width, height, radius, colour, opacity = 1) => {
    for (let y = 0; y < SIZE; y += 1) {
      const dy = Math.abs(y - centreY) - height / 2 + radius;
      if (dy > radius + 1) continue;
      for (let x = 0; x < SIZE; x += 1) {
        const dx = Math.abs(x - centreX) - width / 2 + radius;
        const distance = Math.hypot(Math.max(dx, 0), Math.max(dy, 0)) - radius;
        const cover = opacity * Math.min(1, Math.max(0, 0.5 - distance));
        for (let channel = 0; cover > 0 && channel < 3; channel += 1) {
          const at = (y * SIZE + x) * 3 + channel;
          pixels[at] += (((colour >> (16 - 8 * channel)) & 255) - pixels[at]) * cover;
        }
      }
    }
  };

  box(240, 240, 500, 500, 1, colours.page);
  box(240, 300, 300, 540, 44, colours.frame);
  box(240, 300, 284, 524, 36, colours.screen);
  for (const y of [290, 356, 422])
    for (const x of [141, 207, 273, 339]) box(x, y, 46, 46, 12, colours.icon);

  // Shows the widget in the first frame, because this frame serves as the video's preview.
  const shown = 1 - between(time, 0.8, 1.2) + between(time, 3, 3.6);
  const held = between(time, 1.4, 1.7) - between(time, 2.8, 3.1);
  const ring = 44 + 50 * between(time, 1.7, 2.8);
  box(240, 160, ring, ring, ring / 2, 0xffffff, 0.25 * held);
  box(240, 160, 40, 40, 20, 0xffffff, 0.8 * held);
  const y = 160 + 24 * (1 - shown);
  box(240, y, 244, 140, 22, colours.card, shown);
  box(188, y - 40, 100, 10, 5, colours.line, shown);
  box(206, y - 6, 136, 26, 8, colours.data, shown);
  box(240, y + 38, 204, 12, 6, colours.line, shown);
  box(206, y + 38, 136, 12, 6, colours.data, shown);
  return pixels;
}

mkdirSync(FOLDER, { recursive: true });
for (const [scheme, colours] of Object.entries(SCHEMES)) {
  const frames = Array.from({ length: FPS * SECONDS }, (_, frame) =>
    drawFrame(colours, frame / FPS),
  );
  const input = `-v error -y -f rawvideo -pix_fmt rgb24 -s ${SIZE}x${SIZE} -r ${FPS} -i -`;
  // Uses the VP9 codec, because browsers without licensed codecs can play it, too.
  const output = '-c:v libvpx-vp9 -crf 32 -b:v 0 -pix_fmt yuv420p -movflags +faststart';
  execFileSync(
    process.argv[2] ?? 'ffmpeg',
    [...`${input} ${output}`.split(' '), `${FOLDER}/add-widgets-${scheme}.mp4`],
    {
      input: Buffer.concat(frames),
    },
  );
}
