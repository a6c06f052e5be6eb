import {closeModal} from '@/components/modals/closeModal';
import {pushModal, type ScreenProps} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {MESSAGES} from './messages';
import {SurveyDialog} from './SurveyDialog';

/** The first step of the guided tour. The tooltip follows it. */
export function ModalWelcomeSurvey({
  componentId,
  exercisesInfo,
}: ScreenProps<typeof Screens.ModalWelcomeSurvey>) {
  const goOn = () =>
    closeModal(componentId, () => pushModal(Screens.ModalTooltipSurvey, {exercisesInfo}));
  return <SurveyDialog message={MESSAGES.welcome} onDone={goOn} onPressBackdrop={goOn} />;
}
