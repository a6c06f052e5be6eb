// Photos whole and videos in numbered parts. What was sent stays in memory and is served
// under the name that the answer gives.
import {randomUUID} from 'node:crypto';
import type {FastifyRequest} from 'fastify';
import sharp from 'sharp';
import {answer} from '../../envelope';
import {type Domain, uploadOriginOf} from '../../service';

/**
 * The type is the full media type, such as image/jpeg, and goes out as it is when the file is
 * served.
 */
type StoredFile = {type: string; bytes: Buffer};
/**
 * A video under way. The hashes are fixed by the metadata request, one for each part number, while
 * the parts fill up in whatever order they arrive.
 */
type Video = {hashes: Record<string, string>; parts: Map<string, Buffer>};

const IMAGE_PATH = '/api/light/v1/image/upload';
const VIDEO_PATH = '/api/light/v1/video/chunkedUpload';
const MOST_PARTS = 500;

/** The host answers with `isOk` in place of `status`. */
const accepted = (data: unknown) => ({isOk: 1, data, msg: ''});
const rejected = (msg: string) => ({isOk: 0, data: null, msg});

export const addUploads: Domain = service => {
  const {api, upload} = service;
  // Both maps are keyed by the name given to the client. A video's name moves from videos to files
  // when its last part is in, so an unfinished one can't be fetched.
  const files = new Map<string, StoredFile>();
  const videos = new Map<string, Video>();

  api.get('/api/urlUploadFile', async request => {
    const origin = uploadOriginOf(request, service);
    return answer({image: origin + IMAGE_PATH, video: `${origin}${VIDEO_PATH}/partUpload`});
  });

  upload.post(IMAGE_PATH, async request => {
    const {file} = await readForm(request, 'image');
    // An empty file matches no signature, so it is refused like a missing one.
    const type = file && imageType(file);
    if (!file || !type) return rejected('Ảnh không hợp lệ');
    // An 800 by 600 JPEG gets a name ending in _800x600.jpeg. The ending comes from the detected
    // type, not from the name that was sent.
    const name = `${randomUUID()}${await sizeOf(file)}.${type}`;
    files.set(name, {type: `image/${type}`, bytes: file});
    const origin = uploadOriginOf(request, service);
    return accepted({image_name: name, image_src: `${origin}/files/${name}`});
  });

  upload.post<{Body: {cto?: number; ext?: string}}>(`${VIDEO_PATH}/metadata`, async ({body}) => {
    const count = Number(body.cto);
    if (!Number.isInteger(count) || count < 1 || count > MOST_PARTS || body.ext !== 'mp4') {
      return rejected('Video không hợp lệ');
    }
    // Part numbers start at 1 and are strings, as form fields are: a cto of 3 gives '1', '2' and
    // '3'.
    const numbers = Array.from({length: count}, (_, index) => String(index + 1));
    const hashes = Object.fromEntries(numbers.map(number => [number, randomUUID()]));
    const filename = `${randomUUID()}.mp4`;
    videos.set(filename, {hashes, parts: new Map()});
    return accepted({hashes, filename});
  });

  upload.post(`${VIDEO_PATH}/partUpload`, async request => {
    const {file, fields} = await readForm(request, 'data');
    const {filename = '', prt = '', hash = ''} = fields;
    const video = videos.get(filename);
    // A number outside the video finds no hash, and undefined never equals the string in hash.
    if (!file || !video || video.hashes[prt] !== hash) return rejected('Phần video không hợp lệ');
    // A part sent again replaces its earlier copy while others are still missing.
    video.parts.set(prt, file);
    // Integer keys of an object are listed in ascending order, so part 10 follows part 9 however
    // they arrived.
    const numbers = Object.keys(video.hashes);
    if (numbers.some(number => !video.parts.has(number))) return accepted({allUploaded: 0});
    const bytes = Buffer.concat(numbers.map(number => video.parts.get(number) ?? Buffer.alloc(0)));
    files.set(filename, {type: 'video/mp4', bytes});
    videos.delete(filename);
    return accepted({allUploaded: 1});
  });

  upload.get<{Params: {name: string}}>('/files/:name', async (request, reply) => {
    const file = files.get(request.params.name);
    if (!file) return reply.callNotFound();
    const {length} = file.bytes;
    // Only bytes=from-to and bytes=from- are understood. Any other form, such as bytes=-500, gets
    // the whole file with status 200.
    const range = /^bytes=(\d+)-(\d*)$/.exec(request.headers.range ?? '');
    const from = Number(range?.[1] ?? 0);
    // Of 1000 bytes, 900- and 900-5000 both end at 999. The || also covers the empty string that
    // an open end leaves.
    const to = Math.min(Number(range?.[2] || length - 1), length - 1);
    if (from > to) return reply.code(416).header('Content-Range', `bytes */${length}`).send('');
    if (range) reply.code(206).header('Content-Range', `bytes ${from}-${to}/${length}`);
    // The end of subarray is exclusive, while that of a range is inclusive, hence the 1.
    return reply
      .type(file.type)
      .header('Accept-Ranges', 'bytes')
      .send(file.bytes.subarray(from, to + 1));
  });
};

/**
 * Collects the text fields and the file sent under fileField, which stays undefined if none came;
 * of several, the last one counts. Other files are drained with resume, since the loop can't reach
 * the next part before the current one is consumed.
 */
export async function readForm(request: FastifyRequest, fileField: string) {
  const fields: Record<string, string> = {};
  let file: Buffer | undefined;
  for await (const part of request.parts()) {
    if (part.type === 'field') fields[part.fieldname] = String(part.value);
    else if (part.fieldname === fileField) file = await part.toBuffer();
    else part.file.resume();
  }
  return {fields, file};
}

/** A photo's name tells its size, so that whoever shows it can keep room for it. */
async function sizeOf(photo: Buffer): Promise<string> {
  // autoOrient holds the size after the photo's own rotation is applied, so a phone photo taken
  // upright counts as upright. If sharp can't read the file, the name just has no size.
  const {autoOrient} = await sharp(photo)
    .metadata()
    .catch(() => ({autoOrient: undefined}));
  return autoOrient ? `_${autoOrient.width}x${autoOrient.height}` : '';
}

/** By the first bytes, since the sent type follows the file's name only. */
function imageType(file: Buffer): string | undefined {
  if (file.subarray(0, 3).toString('hex') === 'ffd8ff') return 'jpeg';
  if (file.subarray(1, 4).toString() === 'PNG') return 'png';
  if (file.subarray(0, 3).toString() === 'GIF') return 'gif';
  // A WebP file starts with RIFF and a four-byte length, so its own mark stands at byte 8.
  if (file.subarray(8, 12).toString() === 'WEBP') return 'webp';
  if (/^ftyp(heic|heix|mif1)/.test(file.subarray(4, 12).toString())) return 'heic';
  return undefined;
}
