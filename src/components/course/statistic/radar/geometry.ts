// Where the parts of a radar chart stand. The y axis points down.
export type Point = {x: number; y: number};

/** How far from the centre a label stands, in lengths of a spoke. */
const LABEL_DISTANCE = 1.3;

/** Turns a point clockwise about a centre. The angle is in radians. */
export function figureOutPointWithRotations(point: Point, centre: Point, angle: number): Point {
  const [x, y] = [point.x - centre.x, point.y - centre.y];
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  return {x: x * cos - y * sin + centre.x, y: x * sin + y * cos + centre.y};
}

export const figureOutPointWithRatio = (centre: Point, point: Point, ratio: number): Point => ({
  x: centre.x + ratio * (point.x - centre.x),
  y: centre.y + ratio * (point.y - centre.y),
});

/** One spoke for each value: the first points up, and the others follow clockwise. */
export const spokesOf = (values: readonly number[], centre: Point, length: number) =>
  values.map((value, index) => {
    const angle = (index * 2 * Math.PI) / values.length;
    const end = figureOutPointWithRotations({x: centre.x, y: centre.y - length}, centre, angle);
    return {
      angle,
      end,
      corner: figureOutPointWithRatio(centre, end, value),
      label: figureOutPointWithRatio(centre, end, LABEL_DISTANCE),
    };
  });
