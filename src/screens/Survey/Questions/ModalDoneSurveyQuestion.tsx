import {closeModal} from '@/components/modals/closeModal';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {MESSAGES} from '../Modals/messages';
import {SurveyDialog} from '../Modals/SurveyDialog';

/** Says that the survey has been handed in. */
export function ModalDoneSurveyQuestion({
  componentId,
}: ScreenProps<typeof Screens.ModalDoneSurveyQuestion>) {
  const close = () => closeModal(componentId);
  return <SurveyDialog message={MESSAGES.done} onDone={close} onPressBackdrop={close} />;
}
