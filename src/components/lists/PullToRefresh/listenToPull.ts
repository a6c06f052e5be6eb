// Tells when a finger or the mouse pulls a list down from its top.

/** A shorter way may still become a tap or a swipe to the side. */
const DEAD_ZONE = 8;

type Pull = {x: number; y: number; distance: number; isPulling: boolean};

type Listeners = {
  onMove: (distance: number) => void;
  onRelease: (distance: number) => void;
};

/** No list between the touched element and the frame may have been scrolled. */
function isAtTop(touched: EventTarget | null, frame: HTMLElement) {
  for (let element = touched as Element | null; element && element !== frame; ) {
    if (element.scrollTop > 0) return false;
    element = element.parentElement;
  }
  return true;
}

/** Returns the way to stop listening. */
export function listenToPull(frame: HTMLElement, {onMove, onRelease}: Listeners): () => void {
  let pull: Pull | undefined;
  let hasJustPulled = false;

  const begin = ({clientX: x, clientY: y}: Touch | MouseEvent, touched: EventTarget | null) => {
    hasJustPulled = false;
    pull = isAtTop(touched, frame) ? {x, y, distance: 0, isPulling: false} : undefined;
  };
  /** True while the list follows. */
  const follow = ({clientX, clientY}: Touch | MouseEvent) => {
    if (!pull) return false;
    const across = Math.abs(clientX - pull.x);
    const down = clientY - pull.y;
    if (!pull.isPulling) {
      if (Math.max(across, Math.abs(down)) < DEAD_ZONE) return false;
      if (down <= across) {
        pull = undefined;
        return false;
      }
      pull.isPulling = true;
    }
    pull.distance = Math.max(down, 0);
    onMove(pull.distance);
    return true;
  };
  const end = () => {
    if (pull?.isPulling) {
      hasJustPulled = true;
      onRelease(pull.distance);
    }
    pull = undefined;
  };

  const listening = new AbortController();
  const {signal} = listening;
  frame.addEventListener(
    'touchstart',
    ({touches, target}) => {
      if (touches.length === 1 && touches[0]) begin(touches[0], target);
      else end();
    },
    {signal, passive: true},
  );
  frame.addEventListener(
    'touchmove',
    event => {
      if (event.touches[0] && follow(event.touches[0]) && event.cancelable) event.preventDefault();
    },
    {signal, passive: false},
  );
  frame.addEventListener('touchend', end, {signal});
  frame.addEventListener('touchcancel', end, {signal});

  frame.addEventListener(
    'mousedown',
    event => {
      if (event.button === 0) begin(event, event.target);
    },
    {signal},
  );
  window.addEventListener(
    'mousemove',
    event => {
      if (follow(event)) getSelection()?.removeAllRanges();
    },
    {signal},
  );
  window.addEventListener('mouseup', end, {signal});
  frame.addEventListener('dragstart', event => event.preventDefault(), {signal});
  // The mouse clicks what it pulled the list by.
  frame.addEventListener(
    'click',
    event => {
      if (hasJustPulled) event.stopPropagation();
      hasJustPulled = false;
    },
    {signal, capture: true},
  );
  return () => listening.abort();
}
