import {StyleSheet, Text, TextInput} from 'react-native';
import {useDispatch} from 'react-redux';
import {readableText} from '@/components/comments/mentions/markup';
import {useDraft} from '@/components/hooks/useDraft';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import type {AppDispatch} from '@/store';
import {reportUserPost} from '@/store/users/actions';
import {Colors, Typography} from '@/theme';
import {bareInput} from '@/theme/presets';

/** Reports a post or a comment to the service, with a note of the user. */
export function ReportUserPost({
  componentId,
  id = 0,
  type,
  title,
  onReportSuccess,
}: ScreenProps<typeof Screens.Report>) {
  const dispatch = useDispatch<AppDispatch>();
  const draft = useDraft({
    form: `report ${type} ${id}`,
    shape: '',
    blank: '',
    isFree: note => note === '',
    isBrief: true,
  });
  const note = draft.content;
  const hasTitle = title && !(type === 'question' && title === 'none');
  const close = () => closeModal(componentId);
  function send() {
    close();
    if (id <= 0) return;
    draft.keep();
    const onTaken = () => {
      draft.forget(note);
      onReportSuccess?.();
    };
    dispatch(reportUserPost(type, id, note, onTaken));
  }

  return (
    <Dialog
      label="Báo cáo vi phạm"
      buttons={[
        {title: 'Bỏ qua', isSecondary: true, onPress: close},
        {title: 'Gửi đi', onPress: send},
      ]}
    >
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
        onChangeText={note => draft.change(() => note)}
        placeholder="Viết mô tả thêm lỗi"
        placeholderTextColor={Colors.ink400}
        aria-label="Mô tả thêm"
        style={styles.field}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  text: {...Typography['14r'], color: Colors.ink900},
  title: {...Typography['14m'], color: Colors.ink900},
  field: {
    ...Typography['14r'],
    ...bareInput,
    height: 64,
    padding: 8,
    borderWidth: 1,
    borderColor: Colors.ink100,
    borderRadius: 8,
    textAlignVertical: 'top',
  },
});
