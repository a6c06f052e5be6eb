import {type GestureResponderEvent, type ScrollView, TextInput} from 'react-native';

/** What follows a field, such as its button, comes into view with it where there is room. */
const ROOM_BELOW = 88;

type View = NonNullable<ReturnType<typeof TextInput.State.currentlyFocusedInput>['parentElement']>;

const isScroller = (view: View): view is View & Pick<ScrollView, 'scrollTo'> =>
  'scrollTo' in view && view.scrollHeight > view.clientHeight;

/** What she has touched since the keyboard last moved a page, and how far below its top. */
let touched: {view?: unknown; y: number} = {y: 0};

export function noteTouch({target, nativeEvent}: GestureResponderEvent) {
  touched = {view: target, y: nativeEvent.locationY};
}

/**
 * Scrolls what holds the field that is written in, so that the keyboard, which now takes `room` and
 * took `roomBefore`, doesn't cover it. A field that she had scrolled out of sight stays there.
 */
export function showFocusedField(room: number, roomBefore = 0) {
  const grown = room - roomBefore;
  const field = TextInput.State.currentlyFocusedInput();
  let scroller = field?.parentElement;
  while (scroller && !isScroller(scroller)) scroller = scroller.parentElement;
  if (!scroller) return;
  const {top, bottom} = field.getBoundingClientRect();
  const shown = scroller.getBoundingClientRect();
  // The tap that opens the keyboard says which line she wants of a text that is longer than the room.
  const isLong = bottom - top > shown.bottom - shown.top;
  const isLineWanted = isLong && roomBefore === 0 && touched.view === field;
  const line = top + touched.y;
  touched = {y: 0};
  const place = isLineWanted ? {top: line, bottom: line} : {top, bottom};
  if (place.top > shown.bottom + grown) return;
  const hidden = place.bottom - shown.bottom;
  // In a text that is longer than the screen she may be writing further up than its last lines.
  const lastLines = hidden > grown ? 0 : hidden;
  const covered = Math.max(lastLines, Math.min(hidden + ROOM_BELOW, place.top - shown.top));
  if (covered > 0) scroller.scrollTo({x: scroller.scrollLeft, y: scroller.scrollTop + covered});
}
