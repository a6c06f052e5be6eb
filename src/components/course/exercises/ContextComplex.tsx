import {Fragment, memo, type ReactNode} from 'react';
import type {QuestionContext} from '@/api/exercises/records';
import {listOf} from '@/api/records';
import {useGradualCount} from '@/components/hooks/useGradualCount';
import {renderContext} from './renderContext';

const PAUSE = 20;

type ContextComplexProps = {
  content?: readonly QuestionContext[] | null;
  /** The review of an attempt draws the entries in forms of its own. */
  renderEntry?: (entry: QuestionContext) => ReactNode;
};

/** Several contexts, one below the other. */
export const ContextComplex = memo(function ContextComplex({
  content,
  renderEntry = renderContext,
}: ContextComplexProps) {
  const entries = listOf(content);
  const count = useGradualCount(entries.length, PAUSE);
  return entries.slice(0, count).map((entry, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: an entry is its place in the list
    <Fragment key={index}>{renderEntry(entry)}</Fragment>
  ));
});
