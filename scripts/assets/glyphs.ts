// What each glyph of the icon fonts is drawn from: an icon of the Phosphor set ("name", or
// "name-fill" for the solid one), or a path of our own on its 256 grid. A glyph without a code gets
// the next free one.
type GlyphSource = {icon: string} | {path: string};
/**
 * `draw` in icon-font.ts looks for the key `path` to tell the two sources apart. It scales both
 * from 256 units to the font's 1024, so a path drawn on another grid would come out in the wrong
 * size.
 */
export type Glyph = GlyphSource & {name: string; code?: number};

/** A cross with round ends, as thick as the strokes of the set. */
function cross(x: number, y: number, arm: number): string {
  // 5.66 is 8 divided by the square root of 2, the share that half a stroke of 16 has in x and y
  // on a diagonal. With an arm of 18, the corners of an end lie at 12.34 and 23.66. They are 16
  // apart, so an arc of radius 8 makes a half circle. The arm must be longer than 5.66, or `near`
  // turns negative and the outline crosses itself.
  const [near, far] = [arm - 5.66, arm + 5.66];
  // The outline starts at the lower right end and goes clockwise. The points at 11.32, twice 5.66,
  // are the inner corners where the edges of two arms meet.
  return `M${x + far},${y + near}A8,8,0,0,1,${x + near},${y + far}L${x},${y + 11.32}
    L${x - near},${y + far}A8,8,0,0,1,${x - far},${y + near}L${x - 11.32},${y}
    L${x - far},${y - near}A8,8,0,0,1,${x - near},${y - far}L${x},${y - 11.32}
    L${x + near},${y - far}A8,8,0,0,1,${x + far},${y - near}L${x + 11.32},${y}Z`;
}

/**
 * The figure is centred on x = 108 instead of 128, which leaves room for the sign: `cross(224,
 * 136, 18)` spans 198 to 250 in x. The inner circle of the head runs against the outer one, so it
 * stays a hole when the font is filled.
 */
const personBesideSign =
  'M198.13,194.85a8,8,0,0,1-12.26,10.3C165.75,181.19,138.09,168,108,168s-57.75,13.19-77.87,37.15a8,8,0,0,1-12.25-10.3c14.94-17.78,33.52-30.41,54.17-37.17a68,68,0,1,1,71.9,0C164.6,164.44,183.18,177.07,198.13,194.85ZM108,152a52,52,0,1,0-52-52A52.06,52.06,0,0,0,108,152Z';

/** Bathroom scales seen from above: the plate, and the dial with its needle. */
const scales = `M208,32H48A16,16,0,0,0,32,48V208a16,16,0,0,0,16,16H208a16,16,0,0,0,16-16V48A16,16,0,0,0,208,32Z
  m0,176H48V48H208V208Z
  M128,64a60,60,0,0,0-60,60,8,8,0,0,0,8,8H180a8,8,0,0,0,8-8A60,60,0,0,0,128,64Z
  m-43.3,52A44,44,0,0,1,128,80a44,44,0,0,1,43.3,36H138l11-20.5a7,7,0,0,0-12.4-6.6L122,116Z`;

/**
 * In icomoon.json this is no icon of its own: `selectionOf` adds it to `ic-cake` as the second
 * layer. The generated table still lists its code.
 */
const cakeSurface =
  'M104,48c0-24,24-40,24-40s24,16,24,40a24,24,0,0,1-48,0ZM208,96H48a16,16,0,0,0-16,16v23.33c0,17.44,13.67,32.18,31.1,32.66A32,32,0,0,0,96,136a32,32,0,0,0,64,0,32,32,0,0,0,32.9,32c17.43-.48,31.1-15.22,31.1-32.66V112A16,16,0,0,0,208,96Z';

/**
 * The order decides the codes of glyphs that have none: `eye-off` gets 0xe904, `filter` 0xe905 and
 * `ic-align` 0xe90e, the next that isn't taken. A new one without a code belongs at the end, since
 * further up it would shift those after it. Names must be unique, because the generated table
 * holds one code for each name.
 */
export const icomoon: Glyph[] = [
  {name: 'ic-alert-circle', icon: 'warning-circle', code: 0xe903},
  {name: 'ic-alert-octagon', icon: 'warning-octagon', code: 0xe906},
  {name: 'ic-alarm', icon: 'alarm', code: 0xe907},
  {name: 'ic-alert-triangle', icon: 'warning', code: 0xe908},
  {name: 'ic-question-circle', icon: 'question', code: 0xe909},
  {name: 'ic-cake', icon: 'cake', code: 0xe90a},
  {name: 'ic-cake-surface', path: cakeSurface, code: 0xe90b},
  {name: 'ic-weight', path: scales, code: 0xe90c},
  {name: 'ic-ruler', icon: 'ruler', code: 0xe90d},
  {name: 'ic-pencil-edit', icon: 'pencil-line', code: 0xe90f},
  {name: 'ic-heart-fill', icon: 'heart-fill', code: 0xe910},
  {name: 'ic-caution1', icon: 'warning-diamond', code: 0xe911},
  {name: 'ic-player-play-circle', icon: 'play-circle', code: 0xe912},
  {name: 'ic-book-open', icon: 'book-open', code: 0xe913},
  {name: 'ic-share', icon: 'share-network', code: 0xe916},
  {name: 'tag-location', icon: 'map-pin', code: 0xe948},
  {name: 'tag-product', icon: 'package', code: 0xe949},
  {name: 'tag-topic', icon: 'hash', code: 0xe959},

  {name: 'eye-off', icon: 'eye-slash'},
  {name: 'filter', icon: 'funnel'},
  {name: 'ic-align', icon: 'text-align-left'},
  {name: 'ic-bag', icon: 'bag'},
  {name: 'ic-book', icon: 'book'},
  {name: 'ic-box-checked', icon: 'check-square'},
  {name: 'ic-bunus', icon: 'plus'},
  {name: 'ic-camera', icon: 'camera'},
  {name: 'ic-caution', icon: 'warning-circle'},
  {name: 'ic-chat', icon: 'chat-circle-dots'},
  {name: 'ic-check-list', icon: 'clipboard-text'},
  {name: 'ic-chevron-down', icon: 'caret-down'},
  {name: 'ic-chevron-left', icon: 'caret-left'},
  {name: 'ic-chevron-right', icon: 'caret-right'},
  {name: 'ic-chevron-up', icon: 'caret-up'},
  {name: 'ic-chevrons-left', icon: 'caret-double-left'},
  {name: 'ic-chevrons-right', icon: 'caret-double-right'},
  {name: 'ic-close', icon: 'x'},
  {name: 'ic-delete', icon: 'trash'},
  {name: 'ic-download', icon: 'download-simple'},
  {name: 'ic-dropdown', icon: 'caret-down-fill'},
  {name: 'ic-dropup', icon: 'caret-up-fill'},
  {name: 'ic-edit', icon: 'pencil-simple'},
  {name: 'ic-eye', icon: 'eye'},
  {name: 'ic-eye-off', icon: 'eye-slash'},
  {name: 'ic-fly', icon: 'paper-plane-tilt'},
  {name: 'ic-likehand', icon: 'thumbs-up'},
  {name: 'ic-link', icon: 'link'},
  {name: 'ic-more-sit', icon: 'dots-three-bold'},
  {name: 'ic-pause', icon: 'pause-fill'},
  {name: 'ic-picture', icon: 'image'},
  {name: 'ic-play', icon: 'play-fill'},
  {name: 'ic-reload', icon: 'arrow-clockwise'},
  {name: 'ic-repeat', icon: 'repeat'},
  {name: 'ic-search', icon: 'magnifying-glass'},
  {name: 'ic-setting', icon: 'gear-six'},
  {name: 'ic-shop', icon: 'storefront'},
  {name: 'ic-star', icon: 'star-fill'},
  {name: 'ic-tag', icon: 'tag'},
  {name: 'ic-time', icon: 'clock'},
  {name: 'ic-topic', icon: 'article'},
  {name: 'ic-tranport', icon: 'truck'},
  {name: 'ic-upload', icon: 'upload-simple'},
  {name: 'ic-user-minus', icon: 'user-minus'},
  {name: 'ic-user-plus', icon: 'user-plus'},
  {name: 'ic-user-x', path: cross(224, 136, 18) + personBesideSign},
  {name: 'ic-warnning', icon: 'warning'},
  {name: 'tag-user', icon: 'user'},
];

/** The glyphs that the top bar takes from the Ionicons font. */
export const ionicons = [
  'ios-close',
  'ios-menu',
  'ios-more',
  'ios-share',
  'md-arrow-back',
  'md-close',
  'md-menu',
];
