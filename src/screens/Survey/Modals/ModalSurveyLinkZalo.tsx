import type {DoctorLink} from '@/api/survey/records';
import {closeModal} from '@/components/modals/closeModal';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {openDoctorChat} from '../links';
import {logAssignment} from '../submission';
import {useSurvey} from '../useSurvey';
import {MESSAGES} from './messages';
import {SurveyDialog} from './SurveyDialog';

/** The end of the trial: it leads to the doctor's chat. It is a modal, or a page of the host. */
export function ModalSurveyLinkZalo({
  componentId,
  id,
  type,
  link,
  callBackDismissModal,
}: ScreenProps<typeof Screens.ModalSurveyLinkZalo>) {
  const {exercise, content, isLoading} = useSurvey(link ? undefined : id);
  const close = callBackDismissModal ?? (() => closeModal(componentId));

  function connect() {
    logAssignment('assignment_submit', {id, type: type ?? exercise?.type});
    openDoctorChat(link || (content as DoctorLink | null)?.link);
    close();
  }

  return (
    <SurveyDialog
      message={MESSAGES.doctor}
      isLoading={isLoading && !link}
      onDone={connect}
      onPressBackdrop={close}
    />
  );
}
