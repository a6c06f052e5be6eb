/*
 * Puts the problem of a question above its context. A context of the multiple type hands its list
 * to ContextComplex, and a single one goes straight to renderContext, which is also what that list
 * uses for its entries by default.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {QuestionContext} from '@/api/exercises/records';
import {CONTEXT_TYPE} from '@/config/constants/practices';
import {Colors, Typography} from '@/theme';
import {ContextComplex} from './ContextComplex';
import {renderContext} from './renderContext';

type ContextComponentProps = {problem: string; context: QuestionContext | null};

/** The head of a question: what is to be done, and what to read, see or hear before. */
export const ContextComponent = memo(function ContextComponent({
  problem,
  context,
}: ContextComponentProps) {
  // With a null context only the problem is drawn.
  return (
    <View style={styles.column}>
      <Text style={styles.problem}>{problem}</Text>
      {context?.type === CONTEXT_TYPE.multiple ? (
        <ContextComplex content={context.content} />
      ) : (
        context && renderContext(context)
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  column: {marginTop: 24},
  problem: {
    ...Typography['16m'],
    marginHorizontal: 16,
    marginBottom: 16,
    color: Colors.ink900,
  },
});
