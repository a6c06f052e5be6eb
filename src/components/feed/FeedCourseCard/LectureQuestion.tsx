/*
 * Draws the latest question as an avatar beside a bubble, and the card's footer below it. With no
 * question the footer stands alone, so there is still a place to press. The question's text goes
 * through `readableText` before it is shown, and the name and the text are cut to one and two
 * lines.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {PracticeQuestion} from '@/api/courses/records';
import {readableText} from '@/components/comments/mentions/markup';
import {Avatar} from '@/components/images';
import {CardFooter} from '@/components/PostCards/CardFooter';
import {Colors, Typography} from '@/theme';

type LectureQuestionProps = {question: PracticeQuestion | null; onPress: () => void};

/** What somebody asked about the lecture last, and the place to ask more. */
export const LectureQuestion = ({question, onPress}: LectureQuestionProps) => (
  <>
    {question && (
      <View style={styles.row}>
        <Avatar
          owner={question.user?.avatar}
          source={{uri: question.user?.avatar ?? ''}}
          size={38}
          disabled
        />
        <View style={styles.bubble}>
          <Text numberOfLines={1} style={styles.name}>
            {question.user?.name}
          </Text>
          <Text numberOfLines={2} style={styles.text}>
            {readableText(question.content ?? '')}
          </Text>
        </View>
      </View>
    )}
    <CardFooter onPress={onPress} />
  </>
);

/**
 * Without `flexShrink` on the bubble, a long text would run past the edge of the row instead of
 * wrapping next to the avatar.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingTop: 12},
  bubble: {
    flexShrink: 1,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 16,
    backgroundColor: Colors.ink50,
  },
  name: {...Typography['14m'], color: Colors.ink900},
  text: {...Typography['14r'], color: Colors.ink900},
});
