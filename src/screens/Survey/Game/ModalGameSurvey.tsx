import {closeModal} from '@/components/modals/closeModal';
import {Colors} from '@/theme';
import {MESSAGES} from '../Modals/messages';
import {SurveyDialog} from '../Modals/SurveyDialog';
import {logAssignment} from '../submission';
import {type GameModalProps, useGameResult} from './useGameResult';

/** Congratulates on the game, and leads on to the doctor. */
export function ModalGameSurvey(props: GameModalProps) {
  const {assignment, submit} = useGameResult(props, {leavesWhenUnanswered: false});
  return (
    <SurveyDialog
      message={MESSAGES.gamePassed}
      highlightColor={Colors.primaryA500}
      onDone={() => {
        logAssignment('assignment_submit', assignment);
        submit();
      }}
      onPressBackdrop={() => closeModal(props.componentId)}
    />
  );
}
