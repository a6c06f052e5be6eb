import {useEffect, useState} from 'react';

const PAUSE = 500;

type State = {
  /** What the bar shows: her own text, or the name of the row that she has tapped. */
  text: string;
  typed: string;
  /** The text that suggestions are loaded for. It follows `typed` when the user pauses. */
  suggestedFor: string;
};

const EMPTY: State = {text: '', typed: '', suggestedFor: ''};

/** The text of the search bar, and when to suggest topics for it. */
export function useSearchText() {
  const [state, setState] = useState(EMPTY);
  const {text, typed, suggestedFor} = state;
  useEffect(() => {
    if (!typed) return;
    const pause = setTimeout(() => setState(now => ({...now, suggestedFor: typed})), PAUSE);
    return () => clearTimeout(pause);
  }, [typed]);

  return {
    text,
    suggestedFor,
    showsSuggestions: typed !== '',
    type: (entered: string) =>
      setState(now => (entered ? {...now, text: entered, typed: entered} : EMPTY)),
    clear: () => setState(EMPTY),
    /** The suggestions stay as they are: none are asked for any more. */
    submit: (submitted: string) =>
      setState(now => {
        const isUnanswered = submitted === now.typed && now.typed !== now.suggestedFor;
        const kept = isUnanswered ? '' : now.suggestedFor;
        return {text: submitted, typed: kept, suggestedFor: kept};
      }),
  };
}
