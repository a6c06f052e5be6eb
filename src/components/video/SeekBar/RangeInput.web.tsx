import {type CSSProperties, type SyntheticEvent, useEffect, useRef} from 'react';
import {type RangeInputProps, THUMB_RADIUS} from './types';

/**
 * The browser's own slider, unseen over the drawn one: it knows touch, mouse, keyboard and screen
 * readers, and its place also when the player lies on its side.
 */
export function RangeInput(props: RangeInputProps) {
  const {value, maximum, step = 'any', label, valueText, reach, onStart, onChange, onFocus} = props;
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });

  function startDrag() {
    onStart();
    // The finger may be let go anywhere, even after the slider is gone.
    const end = () => {
      removeEventListener('pointerup', end);
      removeEventListener('pointercancel', end);
      latest.current.onEnd();
    };
    addEventListener('pointerup', end);
    addEventListener('pointercancel', end);
  }

  return (
    <input
      type="range"
      aria-label={label}
      aria-valuetext={valueText}
      min={0}
      max={maximum}
      step={step}
      value={value}
      disabled={maximum <= 0}
      onPointerDown={startDrag}
      onMouseDown={keepFromScreen}
      onTouchStart={keepFromScreen}
      onChange={event => onChange(Number(event.currentTarget.value))}
      onFocus={event => onFocus(event.currentTarget.matches(':focus-visible'))}
      onBlur={() => onFocus(false)}
      style={{...area, top: -reach.top, bottom: -reach.bottom}}
    />
  );
}

/** A drag that begins at the edge of the screen would take the whole screen along. */
const keepFromScreen = (event: SyntheticEvent) => event.stopPropagation();

const area: CSSProperties = {
  position: 'absolute',
  left: -THUMB_RADIUS,
  width: `calc(100% + ${2 * THUMB_RADIUS}px)`,
  height: 'auto',
  margin: 0,
  opacity: 0,
  cursor: 'pointer',
  touchAction: 'none',
  // When the player lies on its side, the browser takes a drag along the slider for a scroll. A slider
  // with a turn of its own follows every finger.
  transform: 'rotate(0deg)',
};
