import {type ScrollView, TextInput} from 'react-native';

/** What follows a field, such as its button, comes into view with it where there is room. */
const ROOM_BELOW = 88;

type View = NonNullable<ReturnType<typeof TextInput.State.currentlyFocusedInput>['parentElement']>;

const isScroller = (view: View): view is View & Pick<ScrollView, 'scrollTo'> =>
  'scrollTo' in view && view.scrollHeight > view.clientHeight;

/**
 * Scrolls what holds the field that is written in, so that the keyboard, which has just grown by so
 * much, doesn't cover it. A field that she had scrolled out of sight stays there.
 */
export function showFocusedField(grown: number) {
  const field = TextInput.State.currentlyFocusedInput();
  let scroller = field?.parentElement;
  while (scroller && !isScroller(scroller)) scroller = scroller.parentElement;
  if (!scroller) return;
  const place = field.getBoundingClientRect();
  const shown = scroller.getBoundingClientRect();
  if (place.top > shown.bottom + grown) return;
  const hidden = place.bottom - shown.bottom;
  // In a text that is longer than the screen she may be writing further up than its last lines.
  const lastLines = hidden > grown ? 0 : hidden;
  const covered = Math.max(lastLines, Math.min(hidden + ROOM_BELOW, place.top - shown.top));
  if (covered > 0) scroller.scrollTo({x: scroller.scrollLeft, y: scroller.scrollTop + covered});
}
