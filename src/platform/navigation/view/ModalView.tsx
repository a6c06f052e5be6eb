/*
 * Draws one modal as a fading layer with its whole stack of screens inside. The options merged
 * here serve the fade alone, since the stack view gets the bare defaults and merges for itself.
 * The end of the fade is reported under the modal's key.
 */
import {memo, useMemo} from 'react';
import {settleNode} from '../shownTree';
import {mergeOptions} from '../state/options';
import type {Presence} from '../state/presence';
import type {StackNode} from '../state/tree';
import type {ScreenOptions} from '../types';
import {Layer} from './Layer';
import {fadeFor} from './motion';
import {StackView} from './StackView';

type Props = {modal: StackNode; presence: Presence; defaults: ScreenOptions};

export const ModalView = memo(function ModalView({modal, presence, defaults}: Props) {
  // Undefined for a modal without screens.
  const first = modal.screens[0]?.options;
  const options = useMemo(
    () => mergeOptions(defaults, modal.options, first),
    [defaults, modal.options, first],
  );
  return (
    <Layer
      effect="fade"
      presence={presence}
      motion={fadeFor(modal.moving, options)}
      onMoved={() => settleNode(modal.key)}
    >
      <StackView stack={modal} below={defaults} />
    </Layer>
  );
});
