// The banners of campaigns: their records, and their pictures with the title written on them.
import {join} from 'node:path';
import sharp from 'sharp';
import type {Domain} from '../../service';
import {
  type Campaign,
  expertCampaign,
  findLandingPage,
  flashSaleCampaign,
  type LandingPage,
  TARGET,
} from './data/campaigns';
import {WEEK_SALE} from './data/promotions';

/**
 * Sizes in pixels. The keys are also part of the banners' addresses, so renaming one breaks
 * addresses already given out.
 */
const SHAPES = {
  strip: {width: 1080, height: 360},
  cover: {width: 1080, height: 540},
  tile: {width: 360, height: 330},
  wideTile: {width: 495, height: 330},
};
type BannerShape = keyof typeof SHAPES;

/**
 * A day in seconds. A picture that has changed may therefore show in its old form for that long.
 */
const CACHED = 'public, max-age=86400';
const FLASH_SALE = 'flash-sale';
const EXPERTS = 'experts';
/** Those that lead to no landing page. */
const CAMPAIGNS = new Map([
  [FLASH_SALE, flashSaleCampaign],
  [EXPERTS, expertCampaign],
]);
/**
 * The path starts from the folder of the running module, so moving the module or the font breaks
 * it.
 */
const FONT = join(__dirname, '../../../assets/fonts/Roboto-Bold.ttf');

/** Without a page, it is the banner of the flash sale. */
export const bannerUrl = (origin: string, shape: BannerShape, page?: LandingPage) =>
  `${origin}/banners/${shape}/${page?.id ?? FLASH_SALE}.webp`;

export const expertBannerUrl = (origin: string) => `${origin}/banners/cover/${EXPERTS}.webp`;

const WATER_MARK = '/banners/water-mark.webp';
export const waterMarkUrl = (origin: string) => origin + WATER_MARK;

/**
 * Without a page the record is that of the flash sale, with id 700. A page with id 3 gets 703.
 */
export const bannerRecord = (origin: string, shape: BannerShape, page?: LandingPage) => ({
  id: 700 + (page?.id ?? 0),
  name: (page ?? flashSaleCampaign).title,
  image: bannerUrl(origin, shape, page),
  endPointType: page ? TARGET.landingPage : TARGET.flashSale,
  endPointId: page?.id ?? 0,
  endPointUrl: '',
});

/**
 * The text is read as markup, which gives it its colour, so a title with & or < would have to be
 * escaped. The width is where lines wrap. The result carries the real size beside the data, which
 * the caller needs to place it.
 */
const lettering = (text: string, size: number, width: number) =>
  sharp({
    text: {
      text: `<span color="white">${text}</span>`,
      font: `Roboto Bold ${size}`,
      fontfile: FONT,
      width,
      rgba: true,
    },
  })
    .png()
    .toBuffer({resolveWithObject: true});

/**
 * Only the width is set, and the caller centres with half of it in both directions, which suits
 * square pictures.
 */
const figure = (icon: string, size: number) =>
  sharp(join(__dirname, '../../data/media/icons', `${icon}.webp`))
    .resize(size)
    .toBuffer();

/** The centre and the size of each small picture, in parts of the width, height and height. */
const FIGURES = {
  wide: [
    [0.8, 0.5, 0.62],
    [0.66, 0.76, 0.3],
    [0.92, 0.22, 0.26],
  ],
  tile: [[0.5, 0.58, 0.52]],
} as const;

/**
 * Draws from back to front: the ground with its circles, then the small pictures, then the words,
 * which thus stay on top where they overlap.
 */
async function drawBanner({title, text, icons, colours}: Campaign, shape: BannerShape) {
  const {width, height} = SHAPES[shape];
  const isTile = shape === 'tile' || shape === 'wideTile';
  const places = isTile ? FIGURES.tile : FIGURES.wide;
  // Turns a centre into the top left corner that sharp expects, rounded because it takes whole
  // pixels only. On a strip the first picture is 223 wide (0.62 of 360), its centre lies at 864
  // and 180, and its corner at 753 and 69. A missing icon becomes a star.
  const figures = places.map(async ([x, y, part], index) => {
    const size = Math.round(part * height);
    const input = await figure(icons[index] ?? 'star', size);
    return {input, left: Math.round(x * width - size / 2), top: Math.round(y * height - size / 2)};
  });
  const heading = await lettering(title, isTile ? 42 : 72, isTile ? width : 620);
  // On a tile the heading is centred by its real width. On the wide shapes it is placed by its
  // foot, 6 pixels below the middle, so that a second line grows upwards and never into the text,
  // which starts 30 below the middle.
  const texts = isTile
    ? [{input: heading.data, left: Math.round((width - heading.info.width) / 2), top: 32}]
    : [
        {input: heading.data, left: 60, top: height / 2 + 6 - heading.info.height},
        {input: (await lettering(text, 36, 600)).data, left: 60, top: height / 2 + 30},
      ];
  // The first place is that of the largest picture. The pale disc behind it has a radius of 0.62
  // of its side, more than half, so it shows around the edges.
  const [[x, y, part]] = places;
  const ground = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <linearGradient id="g"><stop stop-color="${colours[0]}"/><stop offset="1" stop-color="${colours[1]}"/></linearGradient>
    <rect width="100%" height="100%" fill="url(#g)"/>
    <circle cx="${x * width}" cy="${y * height}" r="${part * height * 0.62}" fill="#fff" opacity=".35"/>
    <circle cx="0" cy="${height}" r="${height * 0.3}" fill="#fff" opacity=".12"/>
  </svg>`;
  return sharp(Buffer.from(ground))
    .composite([...(await Promise.all(figures)), ...texts])
    .webp({quality: 82, effort: 1})
    .toBuffer();
}

/** The strip that lies across the foot of a product's picture. */
async function drawWaterMark() {
  // Without an offset sharp puts the lettering in the centre. It has to fit into the strip, as
  // sharp refuses to lay a larger picture on a smaller one.
  const {data} = await lettering(WEEK_SALE, 46, 500);
  return sharp({create: {width: 500, height: 80, channels: 3, background: '#D93A6C'}})
    .composite([{input: data}])
    .webp()
    .toBuffer();
}

/**
 * Holds promises instead of finished pictures, so that requests arriving while one is being drawn
 * wait for the same drawing.
 */
const drawn = new Map<string, Promise<Buffer>>();

export const addBanners: Domain = ({api}) => {
  api.get(WATER_MARK, async (_request, reply) =>
    reply
      .type('image/webp')
      .header('Cache-Control', CACHED)
      .send(await drawWaterMark()),
  );
  api.get<{Params: {shape: BannerShape; name: string}}>(
    '/banners/:shape/:name.webp',
    async ({params: {shape, name}}, reply) => {
      // The fixed names are tried first, and any other is looked up as a landing page.
      const campaign = CAMPAIGNS.get(name) ?? findLandingPage(name);
      // The declared type of shape does not bind what a request sends. hasOwn also turns away
      // names that every object inherits, such as "constructor".
      if (!campaign || !Object.hasOwn(SHAPES, shape)) return reply.callNotFound();
      // The title stands for the campaign here, so campaigns with different pictures need
      // different titles.
      const key = `${shape}/${campaign.title}`;
      const picture = drawn.get(key) ?? drawBanner(campaign, shape);
      drawn.set(key, picture);
      return reply
        .type('image/webp')
        .header('Cache-Control', CACHED)
        .send(await picture);
    },
  );
};
