import type {ReactNode, Ref} from 'react';
import {ScrollView, type ScrollViewProps, StyleSheet, View} from 'react-native';
import type {ExerciseQuestion} from '@/api/exercises/records';
import {ContextComponent} from '../ContextComponent';

type QuestionPageProps = {
  question: ExerciseQuestion;
  scrollViewRef: Ref<ScrollView>;
  /** The room that the content scrolls in has changed. */
  onLayout?: ScrollViewProps['onLayout'];
  footer: ReactNode;
  children: ReactNode;
};

/** The task and its material, then what the kind of question adds, over a foot that stays. */
export const QuestionPage = ({
  question,
  scrollViewRef,
  onLayout,
  footer,
  children,
}: QuestionPageProps) => (
  <View style={styles.page}>
    <ScrollView
      ref={scrollViewRef}
      onLayout={onLayout}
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
