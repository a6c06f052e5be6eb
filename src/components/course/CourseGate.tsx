import {StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {HeaderDailyPractice} from '@/components/course/HeaderDailyPractice';
import {ActionButton} from '@/components/elements/ActionButton';
import {Avatar} from '@/components/images/Avatar';
import {requireLogin} from '@/navigation/guards';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import {Colors, Typography} from '@/theme';

const GATES = {
  dueDate: {
    text: 'Vui lòng nhập ngày dự sinh của con bạn để tiếp tục. Vemalo sẽ lựa chọn bài học phù hợp nhất với tuần thai của bạn!',
    button: 'Nhập thông tin thai nhi',
    form: {setBirthdayOnly: true},
  },
  child: {
    text: 'Vui lòng nhập ngày sinh của con để tiếp tục. Vemalo sẽ lựa chọn bài học phù hợp nhất với tuổi của con!',
    button: 'Nhập thông tin con',
    form: {setChildrenOnly: true},
  },
};

type CourseGateProps = {
  gate: keyof typeof GATES;
  title: string;
  /** Without it there is no header: the screen has a top bar. */
  onBack?: () => void;
  onSaved: () => void;
};

/** Stands in place of a course's page until the due date, or a child, is known. */
export function CourseGate({gate, title, onBack, onSaved}: CourseGateProps) {
  const {top} = useSafeAreaInsets();
  const {text, button, form} = GATES[gate];
  const openForm = () =>
    requireLogin(() =>
      openTitled(Screens.CreateNewChild, 'Thông tin con', {
        ...form,
        onSaveBirthdaySuccess: onSaved,
      }),
    );
  return (
    <View style={[styles.screen, onBack && {paddingTop: top}]}>
      {onBack ? <HeaderDailyPractice title={title} onPressBack={onBack} /> : null}
      <View style={styles.content}>
        <Avatar source={{uri: Storage.user?.avatar ?? ''}} size={64} disabled />
        <Text style={styles.text}>{text}</Text>
        <ActionButton title={button} onPress={openForm} textStyle={Typography['16b']} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  content: {alignItems: 'center', gap: 16, paddingTop: 64, paddingHorizontal: 24},
  text: {...Typography['16r'], textAlign: 'center', color: Colors.ink900},
});
