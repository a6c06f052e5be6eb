import {StyleSheet, Text, View} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {TapArea} from '@/components/elements/TapArea';
import {ListAvatarUser} from '@/components/people/ListAvatarUser';
import {Colors, Typography, theme} from '@/theme';
import {useQuestionBox} from './useQuestionBox';
import type {QuestionProps} from './useResourceComponent';

/** Under the solution of a question: the way to ask about it, and to what others have asked. */
export function CommentsResource(props: QuestionProps) {
  const {isLoading, canAsk, numberPost, numberUser, users, ask, openList} = useQuestionBox(props);
  if (isLoading) return <ProgressBar style={styles.loading} />;
  if (!canAsk) return null;
  return (
    <View>
      <View style={styles.panel}>
        <TapArea onPress={ask} style={styles.field}>
          <Text style={styles.invitation}>Để lại câu hỏi nếu bạn chưa hiểu đáp án</Text>
        </TapArea>
        <View style={styles.askers}>
          <ListAvatarUser data={users} numberAvatar={3} size={24} />
          <Text style={styles.count}>{numberUser} người đã hỏi đáp</Text>
        </View>
      </View>
      <TapArea onPress={openList} style={styles.link}>
        <Text style={styles.linkText}>Hỏi đáp ({numberPost})</Text>
        <FontIcon name="ic-chevrons-right" size={14} style={styles.downwards} />
      </TapArea>
    </View>
  );
}

const styles = StyleSheet.create({
  loading: {height: 114},
  panel: {
    gap: 10,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 6,
    backgroundColor: theme.BACKGROUND_COLOR_BLUE,
  },
  field: {padding: 12, borderRadius: 6, backgroundColor: Colors.white500},
  invitation: {...Typography['14r'], color: theme.SECONDARY_TEXT_COLOR},
  askers: {flexDirection: 'row', alignItems: 'center', gap: 8},
  count: {...Typography['12r'], color: theme.SECONDARY_TEXT_COLOR},
  link: {height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4},
  linkText: {...Typography['14b'], color: Colors.ink900},
  downwards: {transform: [{rotate: '90deg'}]},
});
