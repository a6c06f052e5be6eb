import {closeModal} from '@/components/modals/closeModal';
import {Colors} from '@/theme';
import {MESSAGES} from '../Modals/messages';
import {SurveyDialog} from '../Modals/SurveyDialog';
import {leave} from '../submission';
import {type GameModalProps, useGameResult} from './useGameResult';

/** Offers the doctor's result to a user who is about to leave the game. */
export function ModalBackSurveyGame(props: GameModalProps) {
  const {componentId, componentIdParent} = props;
  const {submit} = useGameResult(props, {leavesWhenUnanswered: true});
  return (
    <SurveyDialog
      message={MESSAGES.result}
      highlightColor={Colors.primaryA700}
      onDone={submit}
      onBack={() => closeModal(componentId, () => leave(componentIdParent))}
      onPressBackdrop={() => closeModal(componentId)}
    />
  );
}
