// Speaks the words and dialogues of the English course into clips/english. Needs espeak-ng and ffmpeg.
// Run: npx tsx service/data/media/makeEnglishClips.ts
import {execFileSync} from 'node:child_process';
import {mkdirSync, mkdtempSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {dirname, join} from 'node:path';
import sharp from 'sharp';
import {type Session, SLOT, sessions} from '../../domains/english/data/sessions';
import {drawPicture} from '../../pictures';

const FOLDER = join(__dirname, 'clips/english');
/**
 * The partner speaks the lines without a prompt and the learner those with one.
 */
const VOICES = {partner: 'en-us+f3', learner: 'en-us+f5'};
/** espeak-ng gives 22,050 samples of two bytes a second, after a header. */
const [RATE, HEADER] = [22_050, 44];
/**
 * The sound has no header once `speak` has cut it off, so ffmpeg can't find out its format. These
 * options must stand before the `-i` of the sound.
 */
const SOUND = `-f s16le -ar ${RATE} -ac 1`;
const MOUTH = {side: 240, framesPerSecond: 10};

/**
 * Rounds to whole samples before doubling, so the result is always even and no cut splits a
 * sample: 0.4 s is 8,820 samples, or 17,640 bytes.
 */
const bytesOf = (seconds: number) => Math.round(seconds * RATE) * 2;

/**
 * Without the header, pieces can be joined or copied into a longer sound; left in, its bytes would
 * be heard as a click.
 */
const speak = (text: string, voice: string) =>
  execFileSync('espeak-ng', ['-v', voice, '-s', '140', '--stdout', text]).subarray(HEADER);

function writeAudio(name: string, sound: Buffer) {
  // Split at spaces, so no option may contain one. The path is added afterwards, since a folder's
  // name may.
  const options = `-v error -y ${SOUND} -i - -b:a 32k`.split(' ');
  execFileSync('ffmpeg', [...options, join(FOLDER, `${name}.mp3`)], {input: sound});
}

function writeVideo(name: string, frames: Buffer[], framesPerSecond: number, sound: Buffer) {
  // ffmpeg has a single standard input, and the frames take it. The sound goes through a file in a
  // folder of its own, which is removed at the end.
  const soundFile = join(mkdtempSync(join(tmpdir(), 'clip-')), 'sound');
  writeFileSync(soundFile, sound);
  const inputs = `-v error -y -f image2pipe -framerate ${framesPerSecond} -i - ${SOUND} -i`;
  const output = '-r 10 -g 40 -crf 30 -pix_fmt yuv420p -b:a 28k -movflags +faststart';
  execFileSync(
    'ffmpeg',
    [...inputs.split(' '), soundFile, ...output.split(' '), join(FOLDER, `${name}.mp4`)],
    {input: Buffer.concat(frames)},
  );
  rmSync(dirname(soundFile), {recursive: true});
}

/** `opening` goes from 0 to 1. */
function drawMouth(opening: number) {
  // Half the width, the rise and the drop of the lips. At 0 they are 74, 0 and 0, at 1 they are
  // 62, 34 and 62: the mouth gets narrower as it opens.
  const [half, up, down] = [74 - opening * 12, opening * 34, opening * 62];
  const lens = (reach: number, above: number, below: number) =>
    `M${120 - reach},130Q120,${130 - above} ${120 + reach},130Q120,${130 + below} ${120 - reach},130Z`;
  // Never quite shuts: at 0 the edges have their middle at 133 and 136, which leaves a thin dark
  // line between the lips.
  const inside = lens(half - 8, up - 6, down + 12);
  return sharp(
    Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${MOUTH.side}" height="${MOUTH.side}" viewBox="0 0 240 240">
      <rect width="240" height="240" fill="#FFDCC8"/>
      <path d="M98,40Q120,62 142,40" fill="none" stroke="#EDB69A" stroke-width="6" stroke-linecap="round"/>
      <path d="${lens(half, up + 36, down + 60)}" fill="#EF6C83"/>
      <clipPath id="inside"><path d="${inside}"/></clipPath><path d="${inside}" fill="#6D1B2F"/>
      <g clip-path="url(#inside)"><rect x="70" y="100" width="100" height="${30 - opening * 2}" fill="#FFF"/>
      <ellipse cx="120" cy="170" rx="32" ry="20" fill="#F48FA0"/></g></svg>`),
  );
}

/** A mouth that opens as far as the voice is loud. */
async function writeMouth(name: string, text: string) {
  const pause = Buffer.alloc(bytesOf(0.4));
  const sound = Buffer.concat([pause, speak(text, VOICES.partner), pause]);
  const step = bytesOf(1 / MOUTH.framesPerSecond);
  // One level for each tenth of a second: the sum of its samples, taken without their sign.
  // Rounding down drops an unfinished last step, which would be read beyond the end of the buffer.
  const levels = Array.from({length: Math.floor(sound.length / step)}, (_, frame) => {
    let sum = 0;
    for (let at = 0; at < step; at += 2) sum += Math.abs(sound.readInt16LE(frame * step + at));
    return sum;
  });
  // Levels are measured against the loudest moment of this text, so a quiet word opens the mouth
  // as wide as a loud one.
  const loudest = Math.max(...levels);
  const frames = await Promise.all(
    levels.map(level =>
      drawMouth(level / loudest)
        .png()
        .toBuffer(),
    ),
  );
  writeVideo(`mouth-${name}`, frames, MOUTH.framesPerSecond, sound);
}

async function drawScene(icons: string) {
  const picture = await drawPicture(icons, 'wide');
  if (!picture) throw new Error(`There is no picture "${icons}"`);
  return sharp(picture).resize(640, 360).png().toBuffer();
}

async function writeSession({name, partner, words, lines}: Session) {
  for (const [word] of words) await writeMouth(word, word);

  // The last slot is silent, so that the video doesn't end with its last line.
  const sound = Buffer.alloc(bytesOf((lines.length + 1) * SLOT.length));
  for (const [place, [text, , , prompt]] of lines.entries()) {
    const spoken = speak(text, prompt ? VOICES.learner : VOICES.partner);
    // A longer line would run into the next slot, so the run stops and the text has to be
    // shortened.
    if (spoken.length > bytesOf(SLOT.end - SLOT.start)) throw new Error(`"${text}" is too long`);
    spoken.copy(sound, bytesOf(place * SLOT.length + SLOT.start));
    // What the learner has to say gets a mouth to imitate, in the partner's voice; the partner's
    // own lines get sound alone.
    if (prompt) await writeMouth(`${name}-${place}`, text);
    else writeAudio(`${name}-${place}`, spoken);
  }
  // One picture per line and a closing one for the silent slot. At a frame rate of one per slot, 6
  // lines give 7 pictures, just as long as the sound.
  const scenes = [...lines.map(([, , icons]) => icons), `${partner}+party-popper`];
  writeVideo(name, await Promise.all(scenes.map(drawScene)), 1 / SLOT.length, sound);
}

async function writeAll() {
  mkdirSync(FOLDER, {recursive: true});
  await drawMouth(0.7).toFile(join(FOLDER, 'mouth.webp'));
  for (const session of sessions) await writeSession(session);
}

writeAll();
