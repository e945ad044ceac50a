// Creates the video of the learning library: `npx node scripts/media/libraryVideo.mjs`. Needs
// `ffmpeg`, and `flite` for the voice.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { video } from '../../service/domains/learning/library/video.ts';
import { disc, FILES, groundOf, openEasel } from './easel.mjs';

const PAUSE_SECONDS = 1;
const FADE_SECONDS = 0.4;

const run = (command, ...values) => execFileSync(command, values, { encoding: 'utf8' });
/**
 * `csv=p=0` leaves out the section name, so that the output is a bare number of seconds.
 */
const lengthOf = (file) =>
  Number(run('ffprobe', '-v', 'error', '-show_entries', 'format=duration', '-of', 'csv=p=0', file));

const folder = mkdtempSync(path.join(tmpdir(), 'video-'));
const easel = await openEasel();
const inputs = [];
const filters = [];
for (const [index, { picture, headline, speech }] of video.scenes.entries()) {
  const [still, voice] = ['png', 'wav'].map((kind) => path.join(folder, `${index}.${kind}`));
  await easel.paint(
    still,
    [540, 720],
    'background:#023719;flex-direction:column;gap:48px',
    `${disc(picture, 340, groundOf(index)[0])}<div style="width:460px;height:110px;color:#F4F3EA;font-size:44px;text-align:center">${headline}</div>`,
  );
  run('flite', '-voice', 'slt', '-t', speech, '-o', voice);
  // The voice sets the length of the scene. A voice of 5 seconds gives 6 seconds: 0.4 of silence
  // from `adelay`, the speech, and 0.6 of silence.
  const seconds = lengthOf(voice) + PAUSE_SECONDS;
  // `-loop 1` repeats the still without end, so `-t` has to limit it. Each scene adds exactly two
  // inputs, and the filters below rely on this to number them.
  inputs.push('-loop', '1', '-framerate', '15', '-t', String(seconds), '-i', still, '-i', voice);
  // The fade starts from the background color, so only the disc and the headline seem to appear.
  // The first scene has no fade and shows its picture from the first frame.
  const fadeIn = index > 0 ? `fade=in:d=${FADE_SECONDS}:c=0x023719,` : '';
  // Scene 1 reads the inputs 2 and 3 and names its results `[v1]` and `[a1]`. `apad` stretches the
  // sound to the length of the still, which keeps both in step when the scenes are joined.
  filters.push(
    `[${2 * index}]${fadeIn}format=yuv420p[v${index}]`,
    `[${2 * index + 1}]adelay=400,apad=whole_dur=${seconds}[a${index}]`,
  );
}
await easel.close();

const file = path.join(FILES, `${video.slug}.webm`);
/**
 * Two scenes give `[v0][a0][v1][a1]concat=n=2:v=1:a=1`. The result has no label, so ffmpeg puts it
 * into the output file by itself.
 */
const joined = `${video.scenes.map((_, index) => `[v${index}][a${index}]`).join('')}concat=n=${video.scenes.length}:v=1:a=1`;
const encoding = '-c:v libvpx-vp9 -crf 40 -b:v 0 -g 45 -cpu-used 4 -c:a libopus -b:a 24k'.split(
  ' ',
);
run(
  'ffmpeg',
  '-y',
  '-v',
  'error',
  ...inputs,
  '-filter_complex',
  [...filters, joined].join(';'),
  ...encoding,
  file,
);
rmSync(folder, { recursive: true });
console.log(`${path.basename(file)}: ${Math.round(lengthOf(file))} seconds`);
