import {closeModal} from '@/components/modals/closeModal';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {MESSAGES} from '../Modals/messages';
import {SurveyDialog} from '../Modals/SurveyDialog';
import {leave} from '../submission';

/** Asks before a survey is left. The answer just given is still sent. */
export function ModalBackSurveyQuestion({
  componentId,
  componentIdParent,
  callbackSubmitOneAnswer,
}: ScreenProps<typeof Screens.ModalBackSurveyQuestion>) {
  const stay = () => closeModal(componentId);

  function quit() {
    callbackSubmitOneAnswer?.();
    closeModal(componentId, () => leave(componentIdParent));
  }

  return (
    <SurveyDialog message={MESSAGES.gift} onDone={stay} onBack={quit} onPressBackdrop={stay} />
  );
}
