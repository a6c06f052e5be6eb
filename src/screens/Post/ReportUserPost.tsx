import {useState} from 'react';
import {StyleSheet, Text, TextInput, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {readableText} from '@/components/comments/mentions';
import {ActionButton} from '@/components/elements/ActionButton';
import {Navigation} from '@/navigation/Navigation';
import type {AppDispatch} from '@/store';
import {reportUserPost} from '@/store/users/actions';
import {Colors, Typography} from '@/theme';

type ReportUserPostProps = {
  componentId: string;
  /** Of the post or the comment. */
  id?: number;
  type: 'question' | 'comment';
  /** Tells the user what is reported. */
  title?: string;
  onReportSuccess?: () => void;
};

/** Reports a post or a comment to the service, with a note of the user. */
export function ReportUserPost({
  componentId,
  id = 0,
  type,
  title,
  onReportSuccess,
}: ReportUserPostProps) {
  const dispatch = useDispatch<AppDispatch>();
  const [note, setNote] = useState('');
  const hasTitle = title && !(type === 'question' && title === 'none');
  const close = () => {
    Navigation.dismissModal(componentId).catch(() => {});
  };
  const send = () => {
    if (id > 0) dispatch(reportUserPost(type, id, note, onReportSuccess));
    close();
  };

  return (
    <View style={styles.screen}>
      <View role="dialog" aria-label="Báo cáo vi phạm" style={styles.card}>
        <Text style={styles.text}>
          {`Báo cáo vi phạm của ${type === 'question' ? 'bài viết' : 'bình luận'}:`}
        </Text>
        {hasTitle ? (
          <Text numberOfLines={4} style={styles.title}>
            {readableText(title)}
          </Text>
        ) : null}
        <Text style={styles.text}>Mô tả thêm:</Text>
        <TextInput
          multiline
          submitBehavior="blurAndSubmit"
          value={note}
          onChangeText={setNote}
          placeholder="Viết mô tả thêm lỗi"
          placeholderTextColor={Colors.ink400}
          aria-label="Mô tả thêm"
          style={styles.field}
        />
        <View style={styles.buttons}>
          <ActionButton
            title="Bỏ qua"
            enabledColor={Colors.ink300}
            onPress={close}
            style={styles.button}
          />
          <ActionButton title="Gửi đi" onPress={send} style={styles.button} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', padding: 16, backgroundColor: '#0000004D'},
  card: {padding: 16, borderRadius: 16, backgroundColor: Colors.white500},
  text: {...Typography['14r'], color: Colors.ink900},
  title: {...Typography['14m'], color: Colors.ink900, marginVertical: 8},
  field: {
    ...Typography['14r'],
    height: 64,
    marginTop: 8,
    padding: 8,
    borderWidth: 1,
    borderColor: Colors.ink100,
    borderRadius: 8,
    color: Colors.ink900,
    textAlignVertical: 'top',
  },
  buttons: {flexDirection: 'row', gap: 12, marginTop: 16},
  button: {flex: 1, width: 'auto', marginTop: 0},
});
