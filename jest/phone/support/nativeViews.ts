// Does the native side's part after each of React's commits: it refuses what a phone can't draw,
// and tells new views their size, and that their picture, film or page has come.
import {ROW_HEIGHT, WINDOW} from '../standIns/display';
import {network} from '../standIns/network';
import {reportFault} from './faults';
import {styleFaults} from './styleFaults';

/** As much of React's own record of an element as is read here. */
type Fiber = {
  tag: number;
  type: string | {displayName?: string; name?: string} | null;
  memoizedProps: {style?: unknown; source?: {uri?: string} | {uri?: string}[]} & Record<
    `on${string}`,
    ((event: object) => void) | undefined
  >;
  alternate: Fiber | null;
  return: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
};

const NATIVE_VIEW = 5;
const TEXT = 6;
const HOLDS_TEXT = /^(Text|TextInput|RCTText|RCTVirtualText)$/;

/** The nearest components above an element. */
export function placeOf(fiber: Fiber) {
  const names: string[] = [];
  for (let above = fiber.return; above && names.length < 4; above = above.return) {
    const name = typeof above.type === 'string' ? '' : above.type?.displayName || above.type?.name;
    if (name && !/^(View|Text|Animated)/.test(name)) names.push(name);
  }
  return names.join(' < ');
}

const report = (fault: string, fiber: Fiber) => reportFault('%s', `${fault}, in ${placeOf(fiber)}`);

function layOut({type, memoizedProps: {onLayout}}: Fiber) {
  const height = /Scroll/.test(String(type)) ? WINDOW.height : ROW_HEIGHT;
  const layout = {x: 0, y: 0, width: WINDOW.width, height};
  if (onLayout) setTimeout(() => onLayout({persist() {}, nativeEvent: {layout}}));
}

type Source = Fiber['memoizedProps']['source'];
const addressOf = (source: Source) => [source].flat()[0]?.uri ?? '';

/** What each kind of view reports while it loads, in order. */
const LOAD_EVENTS: [view: RegExp, events: `on${string}`[]][] = [
  [/WebView/, ['onLoadingStart', 'onLoadingFinish']],
  [/Video/, ['onFirstFrameRender']],
  [/Image/, ['onLoadStart', 'onLoad', 'onLoadEnd']],
];

function load({type, memoizedProps: props, alternate: before}: Fiber) {
  const url = addressOf(props.source);
  const isPicture = /Image/.test(String(type));
  // A picture that has failed is loaded again only for another source.
  if (before && !(isPicture && url && url !== addressOf(before.memoizedProps.source))) return;
  const isLost = isPicture && url.startsWith('http') && network.condition === 'is away';
  const [, events = []] = LOAD_EVENTS.find(([view]) => view.test(String(type))) ?? [];
  const nativeEvent = {url: url || 'about:blank', source: {width: 320, height: 240}};
  for (const event of events) {
    const name = isLost && event === 'onLoad' ? 'onError' : event;
    setTimeout(() => props[name]?.({persist() {}, nativeEvent}));
  }
}

function inspect(fiber: Fiber, isInText: boolean) {
  const {tag, type, memoizedProps: props, alternate: before} = fiber;
  const isView = tag === NATIVE_VIEW;
  if (tag === TEXT && !isInText) report(`The text "${props}" outside <Text>`, fiber);
  if (isView && props !== before?.memoizedProps) {
    if (/^[a-z]/.test(String(type))) report(`The browser's element <${type}>`, fiber);
    for (const fault of styleFaults(props.style)) report(fault, fiber);
    if (!before) layOut(fiber);
    load(fiber);
  }
  // React keeps the children of an element below which nothing has changed.
  if (fiber.child === before?.child) return;
  for (let child = fiber.child; child; child = child.sibling) {
    inspect(child, isView ? HOLDS_TEXT.test(String(type)) : isInText);
  }
}

let commits = 0;
export const commitCount = () => commits;

// React tells its developer tools of every commit. It looks for them when the renderer is loaded.
Object.assign(globalThis, {
  __REACT_DEVTOOLS_GLOBAL_HOOK__: {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot(_renderer: number, root: {current: Fiber}) {
      commits += 1;
      inspect(root.current, false);
    },
  },
});
