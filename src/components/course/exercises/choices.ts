import {listOf} from '@/api/records';
import {theme} from '@/theme';

export type ChoicesProps = {
  /** Texts, or the addresses of pictures. */
  choices?: readonly string[] | null;
  /** -1 before anything is chosen. */
  indexChoice: number;
  /** -1 when it is not to be shown. */
  indexRightAnswer: number;
  /** The choices are then locked and coloured. */
  answerHasShow: boolean;
  onSelectAnswer?: (index: number) => void;
};

export type AnswerItemProps = {
  answer: string;
  index: number;
  isActive: boolean;
  isRightAnswer: boolean;
  disable: boolean;
  onPressAnswer?: (index: number, answer: string) => void;
};

export const RIGHT_COLOR = '#219653';
export const WRONG_COLOR = '#EB5757';

/** Red marks the right answer that was missed. */
export function borderColorOf({isActive, isRightAnswer, disable}: AnswerItemProps): string {
  if (disable && isRightAnswer) return isActive ? RIGHT_COLOR : WRONG_COLOR;
  return isActive ? theme.PRIMARY_COLOR : theme.BACKGROUND_COLOR;
}

export const answerItems = ({
  choices,
  indexChoice,
  indexRightAnswer,
  answerHasShow,
  onSelectAnswer,
}: ChoicesProps): AnswerItemProps[] =>
  listOf(choices).map((answer, index) => ({
    answer,
    index,
    isActive: index === indexChoice,
    isRightAnswer: index === indexRightAnswer,
    disable: answerHasShow,
    onPressAnswer: onSelectAnswer,
  }));
