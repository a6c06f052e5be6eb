import type {ComponentType} from 'react';
import type {ExerciseQuestion} from '@/api/exercises/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {RESOURCE_TYPE} from '@/config/constants/practices';
import {ResourceMultiChoice} from './ResourceMultiChoice';
import {ResourceTextInput} from './ResourceTextInput';
import {ResourceVoiceInput} from './ResourceVoiceInput';
import {SortingWords} from './SortingWords';
import type {QuestionProps} from './useResourceComponent';

const KINDS = new Map<unknown, ComponentType<QuestionProps>>([
  [RESOURCE_TYPE.multiChoice, ResourceMultiChoice],
  [RESOURCE_TYPE.multiChoiceImage, ResourceMultiChoice],
  [RESOURCE_TYPE.sortWord, SortingWords],
  [RESOURCE_TYPE.speaking, ResourceVoiceInput],
  [RESOURCE_TYPE.writing, ResourceTextInput],
]);

export const NoExercise = () => <EmptyList type="product" label="Không tìm thấy bài tập!" />;

export type ResourceProps = Omit<QuestionProps, 'question'> & {question?: ExerciseQuestion | null};

/** The page of one question, of whatever kind. */
export function Resource({question, ...props}: ResourceProps) {
  const Kind = KINDS.get(question?.type);
  return question && Kind ? <Kind {...props} question={question} /> : <NoExercise />;
}
