// Writes the vector animations of `assets/animations`.
// Run: npx tsx scripts/assets/animations.ts
import {writeFileSync} from 'node:fs';
import {
  animation,
  box,
  ellipse,
  fill,
  group,
  type Keyframes,
  outline,
  part,
  stroke,
} from './lottie';

const PINK = '#FE5588';
const GREEN = '#00C853';
const WHITE = '#FFFFFF';

/** An arc that grows and shrinks while it goes round. */
function circle(color: string) {
  // `from` and `to` bound the arc in percent of the outline. The end runs ahead and the start
  // follows, so the arc grows from 6 percent to 74 at frame 24, then shrinks to 6 again, now
  // between 68 and 74.
  const from: Keyframes = [
    [0, 0],
    [24, 0],
    [48, 68],
  ];
  const to: Keyframes = [
    [0, 6],
    [24, 74],
    [48, 74],
  ];
  return animation(48, [[group([ellipse([0, 0], [52, 52]), part(from, to), stroke(color, 6)])]], {
    // With the 68 percent that the arc has moved on, the last frame meets the first.
    turns: 1.32,
  });
}

/** Three dots that hop one after the other. */
function dots(colors: string[]) {
  // The dots stand 20 apart around the centre, three of them at -20, 0 and 20, and each starts 5
  // frames after the one before. A hop takes 16 frames, so a fifth dot would land exactly at frame
  // 36; a sixth would land at 41, after the last keyframe.
  const hops = colors.map((color, index) => {
    const x = (index - (colors.length - 1) / 2) * 20;
    const start = index * 5;
    return group([ellipse([0, 0], [12, 12]), fill(color)], {
      at: [
        [0, [x, 6]],
        [start, [x, 6]],
        [start + 8, [x, -10]],
        [start + 16, [x, 6]],
        [36, [x, 6]],
      ],
    });
  });
  return animation(36, [hops]);
}

/** A baby's face that rocks to sleep. */
function baby() {
  const skin = '#FFD3B8';
  // The handles `in` and `out` are relative to their point and y grows downwards, so the lid sags
  // in the middle like that of a closed eye.
  const eye = (x: number) =>
    group([
      outline(
        [
          {at: [x - 5, -1], out: [2, 4]},
          {at: [x + 5, -1], in: [-2, 4]},
        ],
        {isClosed: false},
      ),
      stroke('#5D4037', 2.4),
    ]);
  const smile = outline(
    [
      {at: [-7, 11], out: [3, 6]},
      {at: [7, 11], in: [-3, 6]},
    ],
    {isClosed: false},
  );
  const curl = outline(
    [
      {at: [-2, -28], out: [0, -9]},
      {at: [9, -32], in: [0, -6], out: [0, 4]},
      {at: [2, -30], in: [3, 2]},
    ],
    {isClosed: false},
  );
  // The features come before the face that they lie on. The ears come last, so that the face
  // covers their inner edges.
  const head = [
    eye(-12),
    eye(12),
    group([smile, stroke('#D8576F', 2.6)]),
    group([ellipse([-20, 8], [9, 6]), ellipse([20, 8], [9, 6]), fill('#FFAEB9')]),
    group([curl, stroke('#5D4037', 3)]),
    group([ellipse([0, 0], [60, 56]), fill(skin)]),
    group([ellipse([-30, 2], [12, 14]), ellipse([30, 2], [12, 14]), fill('#FFC3A3')]),
  ];
  // The head leans 9 degrees to each side and sinks by 2 there. Frame 60 repeats frame 0, so the
  // loop has no jump.
  return animation(60, [
    [
      group(head, {
        turn: [
          [0, -9],
          [30, 9],
          [60, -9],
        ],
        at: [
          [0, [-3, 2]],
          [15, [0, 0]],
          [30, [3, 2]],
          [45, [0, 0]],
          [60, [-3, 2]],
        ],
      }),
    ],
  ]);
}

/** A lotus that opens and closes with a calm breath. */
function lotus() {
  // A petal swings between 55 percent of its angle and all of it: the outermost from 37.4 to 68
  // degrees, while the middle one, at 0, stays upright.
  const petal = (turn: number, color: string) =>
    group(
      [
        outline(
          [
            {at: [0, 14], out: [-16, -10], in: [16, -10]},
            {at: [0, -30], in: [-10, 12], out: [10, 12]},
          ],
          {isClosed: true},
        ),
        fill(color),
      ],
      {
        at: [0, 10],
        turn: [
          [0, turn * 0.55],
          [45, turn],
          [90, turn * 0.55],
        ],
      },
    );
  const petals = [
    petal(0, '#FF8FB2'),
    petal(-34, '#FFA9C4'),
    petal(34, '#FFA9C4'),
    petal(-68, '#FFC4D6'),
    petal(68, '#FFC4D6'),
  ];
  return animation(90, [
    [
      group(petals, {
        scale: [
          [0, [92, 92]],
          [45, [108, 108]],
          [90, [92, 92]],
        ],
      }),
    ],
  ]);
}

/** Frames 0 to 15 turn the pause sign into the play sign, 30 to 50 turn it back. */
function playPause() {
  // The triangle begins to show at frame 4 and the bars are gone at 9, so the signs cross-fade. On
  // the way back they overlap from 36 to 42.
  const bars = group([box([-11, 0], [12, 44], 3), box([11, 0], [12, 44], 3), fill(WHITE)], {
    opacity: [
      [0, 100],
      [9, 0],
      [36, 0],
      [50, 100],
    ],
    scale: [
      [0, [100, 100]],
      [15, [50, 100]],
      [30, [50, 100]],
      [50, [100, 100]],
    ],
  });
  const triangle = group(
    [
      outline([{at: [-14, -22]}, {at: [22, 0]}, {at: [-14, 22]}], {isClosed: true}),
      stroke(WHITE, 5),
      fill(WHITE),
    ],
    {
      opacity: [
        [0, 0],
        [4, 0],
        [15, 100],
        [30, 100],
        [42, 0],
      ],
      scale: [
        [0, [50, 50]],
        [15, [94, 94]],
        [30, [94, 94]],
        [50, [50, 50]],
      ],
    },
  );
  // The end frame itself isn't drawn, so 51 lets the keyframes at 50 show.
  return animation(51, [[bars, triangle]]);
}

const animations = {
  'loading-circle': circle(WHITE),
  'loading-circle-green': circle(GREEN),
  'loading-pink': dots([PINK, '#F48FB1', '#F8BBD0']),
  'loading-baby': baby(),
  loading: dots(['#78909C', '#90A4AE', '#CFD8DC']),
  'play-pause': playPause(),
  'yoga-nature': lotus(),
};

for (const [name, content] of Object.entries(animations)) {
  // The path is relative to the working directory, so the script has to run from the root of the
  // project.
  writeFileSync(`assets/animations/${name}.json`, `${JSON.stringify(content)}\n`);
}
