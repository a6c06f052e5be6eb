import {useEffect, useState} from 'react';

const PAUSE = 500;

type State = {
  text: string;
  /** The text that suggestions are loaded for. It follows `text` when the user pauses. */
  suggestedFor: string;
  showsSuggestions: boolean;
};

const EMPTY: State = {text: '', suggestedFor: '', showsSuggestions: false};

/** The text of the search bar, and when to suggest topics for it. */
export function useSearchText() {
  const [state, setState] = useState(EMPTY);
  const {text, showsSuggestions} = state;
  useEffect(() => {
    if (!showsSuggestions) return;
    const pause = setTimeout(() => setState(now => ({...now, suggestedFor: text})), PAUSE);
    return () => clearTimeout(pause);
  }, [text, showsSuggestions]);

  return {
    ...state,
    type: (typed: string) =>
      setState(now => (typed ? {...now, text: typed, showsSuggestions: true} : EMPTY)),
    clear: () => setState(EMPTY),
    /** Suggestions stay only if they are those of the submitted text: none are asked for any more. */
    submit: (submitted: string) =>
      setState(now =>
        now.suggestedFor === submitted ? {...now, text: submitted} : {...EMPTY, text: submitted},
      ),
  };
}
