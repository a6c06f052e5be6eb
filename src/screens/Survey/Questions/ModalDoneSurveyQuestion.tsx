import {closeModal} from '@/components/modals/closeModal';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {MESSAGES} from '../Modals/messages';
import {SurveyDialog} from '../Modals/SurveyDialog';

/** The step before a survey is handed in. */
export const ModalDoneSurveyQuestion = ({
  componentId,
  callbackSubmitSurveyAnswer,
}: ScreenProps<typeof Screens.ModalDoneSurveyQuestion>) => (
  <SurveyDialog
    message={MESSAGES.done}
    onDone={() => closeModal(componentId, callbackSubmitSurveyAnswer)}
    onPressBackdrop={() => closeModal(componentId)}
  />
);
