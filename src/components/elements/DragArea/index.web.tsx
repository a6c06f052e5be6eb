import {useEffect, useEffectEvent, useRef} from 'react';
import {View} from 'react-native';
import type {DragAreaProps} from './types';

/** A shorter way is still a click. */
const DEAD_ZONE = 8;

/** A mouse would select the texts that it passes, and click the control that it has dragged by. */
export function DragArea({onTurnWheel, ...props}: DragAreaProps) {
  const view = useRef<View>(null);
  const turn = useEffectEvent((distance: number) => onTurnWheel?.(distance));
  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    element.style.userSelect = 'none';
    const listening = new AbortController();
    const options = {signal: listening.signal, capture: true};
    let start = {x: 0, y: 0};
    const remember = ({clientX, clientY}: PointerEvent) => {
      start = {x: clientX, y: clientY};
    };
    const dropAfterDrag = (event: MouseEvent) => {
      const isByKeyboard = event.detail === 0;
      const way = Math.hypot(event.clientX - start.x, event.clientY - start.y);
      if (!isByKeyboard && way > DEAD_ZONE) event.stopPropagation();
    };
    element.addEventListener('pointerdown', remember, options);
    element.addEventListener('click', dropAfterDrag, options);
    element.addEventListener('wheel', ({deltaY}) => turn(deltaY), {...options, passive: true});
    return () => listening.abort();
  }, []);
  return <View ref={view} {...props} />;
}
