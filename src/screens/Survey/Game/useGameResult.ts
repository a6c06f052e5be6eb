// What both modals of the game do when the user asks for her result.
import {useRef} from 'react';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {closeModal} from '@/components/modals/closeModal';
import {EXERCISE} from '@/config/constants/practices';
import type {ScreenProps} from '@/navigation';
import {isLogin, showLogin} from '@/navigation/guards';
import {Screens} from '@/navigation/Screens';
import {showWhenFree} from '@/navigation/showWhenFree';
import {host} from '@/platform/navigation';
import {leave, showNotRecorded, submitExercise} from '../submission';
import {useSurvey} from '../useSurvey';

export type GameModalProps = ScreenProps<typeof Screens.ModalGameSurvey>;

/** A refusal always leaves the user in the game; what no answer does is the modal's choice. */
export function useGameResult(
  {componentId, id, componentIdParent}: GameModalProps,
  {leavesWhenUnanswered}: {leavesWhenUnanswered: boolean},
) {
  const {exercise} = useSurvey(id);
  const assignment = {id, type: exercise?.type};
  const isSubmitted = useRef(false);
  // On a slow connection the exercise arrives after the tap.
  const nextExercise = useLatestCallback(() => exercise?.nextExercise);

  async function submit() {
    if (!isLogin()) return closeModal(componentId, showLogin);
    if (isSubmitted.current) return;
    isSubmitted.current = true;
    const opener = componentIdParent && host.openerOf(componentIdParent);
    const outcome = await submitExercise(assignment, '');
    await closeModal(componentId);
    if (outcome === 'unanswered' && leavesWhenUnanswered) await leave(componentIdParent);
    if (outcome !== 'recorded') return showNotRecorded();

    await leave(componentIdParent);
    const next = nextExercise();
    if (next?.id && next.type === EXERCISE.SurveyLinkZalo) {
      await showWhenFree(opener, Screens.ModalSurveyLinkZalo, {id: next.id, type: next.type});
    }
  }

  return {assignment, submit};
}
