// The props of the screens of children, pregnancy and their assistants.
import type {ChildRecord} from '@/api/family/records';
import type {Screens} from '../Screens';
import type {NoParams} from './shared';

export type FamilyParams = {
  [Screens.InfoBaby]: NoParams;
  [Screens.CreateNewChild]: {
    /** Asks only for a due date. */
    setBirthdayOnly?: boolean;
    /** Asks only for a child. */
    setChildrenOnly?: boolean;
    onSaveBirthdaySuccess?: () => void;
  };
  /** Takes the child, or the due date "DD-MM-YYYY" of the pregnancy. */
  [Screens.UpdateInfoChild]: {dataChild?: ChildRecord; dueDate?: string};
  [Screens.PregnantAssistant]: NoParams;
  [Screens.NewbornAssistant]: NoParams;
  [Screens.ModalInputDatetime]: {
    /** "DD-MM-YYYY"; empty when none is recorded. */
    dueDateNow?: string | null;
    /** Takes the topic of the week that follows from the new date. */
    onPressPickDay?: (topicId: number) => void;
  };
  [Screens.ModalPregnantFirstUpdateInfo]: NoParams;
  [Screens.ModalUpdateInfoBaby]: NoParams;
  [Screens.ModalInputDueDate]: {
    /** Takes the first day of the last period as "DD/MM/YYYY". */
    onComplete?: (date: string) => void;
    onBack?: () => void;
  };
};
