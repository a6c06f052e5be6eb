// Turns a wheel from the keyboard: by the arrows, or by typing the number.
import {useRef} from 'react';

type WheelKeys = {
  choices: number[];
  step: (by: number) => void;
  onChange: (value: number) => void;
};

/** Digits that follow each other faster than this make one number. */
const TYPING_PAUSE = 1000;
const STEPS: Record<string, number> = {ArrowUp: 1, ArrowDown: -1, PageUp: 10, PageDown: -10};

export function useWheelKeys({choices, step, onChange}: WheelKeys) {
  const typed = useRef({digits: '', at: 0});

  function type(digit: string) {
    const now = performance.now();
    const earlier = now - typed.current.at < TYPING_PAUSE ? typed.current.digits : '';
    typed.current = {digits: earlier + digit, at: now};
    const number = Number(typed.current.digits);
    if (choices.includes(number)) onChange(number);
  }

  return {
    tabIndex: 0 as const,
    onKeyDown(event: {key: string; preventDefault(): void}) {
      const by = STEPS[event.key];
      if (by) {
        event.preventDefault();
        step(by);
      } else if (/^\d$/.test(event.key)) {
        type(event.key);
      }
    },
  };
}
