import {type Ref, useEffect, useImperativeHandle, useState} from 'react';
import {Modal} from 'react-native';
import type {Id} from '@/api/records';
import type {DoctorLink, TrialExerciseDetail} from '@/api/survey/records';
import {getSurvey} from '@/api/survey/requests';
import {openDoctorChat} from '../links';
import {logAssignment} from '../submission';
import {MESSAGES, type Message} from './messages';
import {SurveyDialog} from './SurveyDialog';

export const MODAL_SURVEY_TYPE = {
  MODAL_DONE: 'modalDone',
  MODAL_GIF: 'modalGift',
  MODAL_GAME: 'modalGame',
  MODAL_ANSWER: 'modalAnswer',
  MODAL_ZALO: 'modalZalo',
  MODAL_WELCOME: 'modalWelcome',
} as const;

export type ModalSurveyHandle = {
  /** `passed` tells the game's kind that the game was won. */
  toggleModalVisibility: (passed?: boolean) => void;
  /** Shows the modal, and loads the exercise whose link the doctor's kind follows. */
  showModalZalo: (exerciseId: Id) => void;
};

type ModalSurveyProps = {
  modalType: (typeof MODAL_SURVEY_TYPE)[keyof typeof MODAL_SURVEY_TYPE];
  onDone?: () => void;
  onBack?: () => void;
  ref: Ref<ModalSurveyHandle>;
};

const MESSAGE_OF: Record<ModalSurveyProps['modalType'], Message> = {
  modalDone: MESSAGES.done,
  modalGift: MESSAGES.gift,
  modalGame: MESSAGES.result,
  modalAnswer: MESSAGES.result,
  modalZalo: MESSAGES.doctor,
  modalWelcome: MESSAGES.welcome,
};

const FESTIVE: Message[] = [MESSAGES.gift, MESSAGES.doctor, MESSAGES.gamePassed];

const groundOf = (message: Message) =>
  FESTIVE.includes(message)
    ? require('@assets/imgs/survey/imageModal.webp')
    : require('@assets/imgs/survey/imageModalDone.webp');

/** A dialog that lives inside its screen, and is shown through its handle. */
export function ModalSurvey({modalType, onDone, onBack, ref}: ModalSurveyProps) {
  const [visible, setVisible] = useState(false);
  const [hasPassed, setHasPassed] = useState(false);
  const [detail, setDetail] = useState<TrialExerciseDetail | null>();
  const hide = () => setVisible(false);

  useImperativeHandle(ref, () => ({
    toggleModalVisibility(passed = false) {
      setVisible(shown => !shown);
      setHasPassed(passed);
    },
    showModalZalo(exerciseId) {
      setVisible(true);
      getSurvey(exerciseId)
        .then(({data}) => setDetail(data))
        .catch(() => {});
    },
  }));

  const isDoctor = modalType === MODAL_SURVEY_TYPE.MODAL_ZALO;
  const exercise = detail?.exercise;
  useEffect(() => {
    if (visible && isDoctor && exercise) logAssignment('assignment_view', exercise);
  }, [visible, isDoctor, exercise]);

  function connect() {
    logAssignment('assignment_submit', exercise ?? {});
    openDoctorChat((detail?.content as DoctorLink | null)?.link);
    hide();
  }

  const isWon = modalType === MODAL_SURVEY_TYPE.MODAL_GAME && hasPassed;
  const message = isWon ? MESSAGES.gamePassed : (MESSAGE_OF[modalType] ?? MESSAGES.result);
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="slide"
      visible={visible}
      onRequestClose={hide}
    >
      <SurveyDialog
        message={message}
        ground={groundOf(message)}
        onDone={isDoctor ? connect : onDone}
        onBack={onBack}
        onPressBackdrop={hide}
      />
    </Modal>
  );
}
