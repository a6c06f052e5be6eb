// Five dots that wander from left to right: one grows, three step onward, the last one shrinks.
const COLORS = ['#FE5588', '#FFAB00', '#21A179', '#009FE0', '#8E6CEF'];

const CYCLE = 2.1;
const QUARTER = CYCLE / 4;
/** Inside a box of 200 points, drawn at half size. */
const STEP = 160 / 3;

const dots = COLORS.map((color, index) => {
  const isLast = index === COLORS.length - 1;
  const animation = isLast
    ? `shrink ${QUARTER}s infinite`
    : `wander ${CYCLE}s ${-index * QUARTER}s infinite`;
  return `<i style="background:${color};animation:${animation}"></i>`;
}).join('');

const at = (steps: number, size: number) =>
  `{transform:translateX(${steps * STEP}px) scale(${size})}`;

export const LOADING_PAGE = `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><title></title>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
body{margin:0;background:#fff}
div{position:relative;width:200px;height:200px;margin:24px auto -100px;transform:scale(.5);transform-origin:50% 0}
i{position:absolute;top:80px;left:0;width:40px;height:40px;border-radius:50%;animation-timing-function:cubic-bezier(0,.5,.5,1)!important}
@keyframes wander{0%${at(0, 0)}25%${at(0, 1)}50%${at(1, 1)}75%${at(2, 1)}100%${at(3, 1)}}
@keyframes shrink{0%${at(3, 1)}100%${at(3, 0)}}
</style></head>
<body><div>${dots}</div></body></html>`;
