import type {ReactNode, Ref} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import type {ExerciseQuestion} from '@/api/exercises/records';
import {ContextComponent} from '../ContextComponent';

type QuestionPageProps = {
  question: ExerciseQuestion;
  scrollViewRef: Ref<ScrollView>;
  footer: ReactNode;
  children: ReactNode;
};

/** The task and its material, then what the kind of question adds, over a foot that stays. */
export const QuestionPage = ({question, scrollViewRef, footer, children}: QuestionPageProps) => (
  <View style={styles.page}>
    <ScrollView
      ref={scrollViewRef}
      bounces={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      <ContextComponent problem={question.problem ?? ''} context={question.context ?? null} />
      {children}
    </ScrollView>
    {footer}
  </View>
);

const styles = StyleSheet.create({page: {flex: 1}});
