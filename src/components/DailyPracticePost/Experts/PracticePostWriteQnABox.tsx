/*
 * Shows a row that resembles a comment field but takes no text, only presses. Whether onRegister
 * is given decides the form: with it the field and the picture are two separate targets, and
 * without it the whole row is one. The component does not look at the enrolment itself, so the
 * caller must pass onRegister just for those who lack the course.
 */
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {PressableScale} from '@/components/elements/PressableScale';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Avatar} from '@/components/images/Avatar';
import {isLogin} from '@/navigation/guards';
import {Storage} from '@/session/Storage';
import {Colors, Typography} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';

type PracticePostWriteQnABoxProps = {
  /** Opens the editor of a question. */
  onPress: () => void;
  /** For somebody without the course: the field leads here, and only the picture to the editor. */
  onRegister?: () => void;
  /**
   * Applied after the row's own style, so it can override the height or the padding.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** Looks like a comment field, and leads to the editor of a question or to the course. */
export function PracticePostWriteQnABox({
  onPress,
  onRegister,
  containerStyle,
}: PracticePostWriteQnABoxProps) {
  // Both hooks run before the branch, because React needs the same hooks in the same order on each
  // render, even if onRegister comes or goes.
  const press = usePressDebounce(onPress);
  const register = usePressDebounce(onRegister);
  // A guest gets the bundled picture, and Storage.user is read only after isLogin says yes.
  const source = isLogin()
    ? {uri: Storage.user?.avatar ?? ''}
    : require('@assets/icons/app/ic_default_user.webp');

  if (onRegister) {
    return (
      <View style={[styles.row, containerStyle]}>
        <Avatar aria-label="Đặt câu hỏi" source={source} size={32} onPress={onPress} />
        <Touchable onPress={() => register()} style={styles.field}>
          <Text style={styles.text}>Đăng ký ngay để hỏi đáp cùng bác sỹ</Text>
          <IconAssets.lock width={18} height={18} fill={Colors.ink400} />
        </Touchable>
      </View>
    );
  }
  // The avatar is disabled here so that a press on it counts for the whole row.
  return (
    <PressableScale onPress={() => press()} style={[styles.row, containerStyle]}>
      <Avatar source={source} size={32} disabled />
      <View style={styles.field}>
        <Text style={styles.text}>Viết bình luận...</Text>
        <FontIcon name="ic-camera" size={20} color={Colors.ink400} />
      </View>
    </PressableScale>
  );
}

/**
 * The row's 68 leaves 14 above and below the field of 40. The text takes the free width and so
 * pushes the icon to the right edge.
 */
const styles = StyleSheet.create({
  row: {height: 68, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 16},
  field: {
    flex: 1,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 14,
    borderRadius: 20,
    backgroundColor: Colors.gray6,
  },
  text: {...Typography['14r'], flex: 1, color: Colors.ink400},
});
