import {Fragment, memo} from 'react';
import type {QuestionContext} from '@/api/exercises/records';
import {useGradualCount} from '@/components/hooks/useGradualCount';
import {renderContext} from './renderContext';

const PAUSE = 20;

type ContextComplexProps = {content?: readonly QuestionContext[] | null};

/** Several contexts, one below the other. */
export const ContextComplex = memo(function ContextComplex({content}: ContextComplexProps) {
  const entries = content ?? [];
  const count = useGradualCount(entries.length, PAUSE);
  return entries.slice(0, count).map((entry, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: an entry is its place in the list
    <Fragment key={index}>{renderContext(entry)}</Fragment>
  ));
});
