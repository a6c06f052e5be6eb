// The few parts of the JSON vector-animation format that our animations use. They are drawn on a
// field of 100 x 100, at 30 frames a second.

type Pair = [number, number];
type Value = number | Pair;
/** The value at a frame; between two frames it eases over. */
export type Keyframes = [frame: number, value: Value][];
type Animated = Value | Keyframes;

const isKeyframes = (value: Animated): value is Keyframes =>
  Array.isArray(value) && Array.isArray(value[0]);

function property(value: Animated) {
  if (!isKeyframes(value)) return {a: 0, k: value};
  const k = value.map(([frame, at]) => ({
    t: frame,
    s: [at].flat(),
    i: {x: [0.6], y: [1]},
    o: {x: [0.4], y: [0]},
  }));
  return {a: 1, k};
}

/** A steady pace, for what turns without an end. */
const steady = (from: number, to: number, frames: number) => ({
  a: 1,
  k: [
    {t: 0, s: [from], i: {x: [1], y: [1]}, o: {x: [0], y: [0]}},
    {t: frames, s: [to]},
  ],
});

type Transform = {at?: Animated; scale?: Animated; turn?: Animated; opacity?: Animated};

const transform = ({at = [0, 0], scale = [100, 100], turn = 0, opacity = 100}: Transform) => ({
  p: property(at),
  a: property([0, 0]),
  s: property(scale),
  r: property(turn),
  o: property(opacity),
});

function rgb(color: string) {
  return [1, 3, 5].map(at =>
    Number((Number.parseInt(color.slice(at, at + 2), 16) / 255).toFixed(3)),
  );
}

export const fill = (color: string) => ({
  ty: 'fl',
  c: {a: 0, k: [...rgb(color), 1]},
  o: {a: 0, k: 100},
});
export const stroke = (color: string, width: number) => ({
  ty: 'st',
  c: {a: 0, k: [...rgb(color), 1]},
  o: {a: 0, k: 100},
  w: {a: 0, k: width},
  lc: 2,
  lj: 2,
});
export const ellipse = (at: Pair, size: Pair) => ({ty: 'el', p: property(at), s: property(size)});
export const box = (at: Pair, size: Pair, radius: number) => ({
  ty: 'rc',
  p: property(at),
  s: property(size),
  r: property(radius),
});

type Point = {at: Pair; in?: Pair; out?: Pair};

export const outline = (points: Point[], {isClosed}: {isClosed: boolean}) => ({
  ty: 'sh',
  ks: {
    a: 0,
    k: {
      c: isClosed,
      v: points.map(point => point.at),
      i: points.map(point => point.in ?? [0, 0]),
      o: points.map(point => point.out ?? [0, 0]),
    },
  },
});

/** Shows only a part of the outlines before it, given in percent of their length. */
export const part = (from: Animated, to: Animated) => ({
  ty: 'tm',
  s: property(from),
  e: property(to),
  o: property(0),
  m: 1,
});

export const group = (items: object[], place: Transform = {}) => ({
  ty: 'gr',
  it: [...items, {ty: 'tr', ...transform(place)}],
});

/** Layers and groups are listed from front to back. */
export function animation(frames: number, layers: object[][], spin?: {turns: number}) {
  return {
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: frames,
    w: 100,
    h: 100,
    ddd: 0,
    assets: [],
    layers: layers.map((shapes, index) => ({
      ty: 4,
      ind: index + 1,
      ip: 0,
      op: frames,
      st: 0,
      ks: {
        ...transform({at: [50, 50]}),
        ...(spin && {r: steady(0, 360 * spin.turns, frames)}),
      },
      shapes,
    })),
  };
}
