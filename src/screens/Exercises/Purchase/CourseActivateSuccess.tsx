import {StyleSheet, Text} from 'react-native';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import {APP_BOTTOM_TAB_INDEX} from '@/config/constants/navigation';
import {Navigation} from '@/navigation';
import type {ScreenProps} from '@/navigation/params';
import {openTabAnew} from '@/navigation/routing/openTabAnew';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';

/** Congratulates on a new course, and offers the way to it. */
export function CourseActivateSuccess({
  componentId,
  title = 'Kích hoạt thành công!',
  desc = 'Chúc mừng bạn đã kích hoạt khoá học thành công.',
  textContinue = 'Tiếp tục mua sắm',
  callback,
  componentIdProductDetail,
}: ScreenProps<typeof Screens.CourseActivateSuccess>) {
  const onPressBack = () => closeModal(componentId, callback);

  const onPressToMyCourses = () =>
    closeModal(componentId, () => {
      if (componentIdProductDetail) Navigation.popToRoot(componentIdProductDetail).catch(() => {});
      openTabAnew(APP_BOTTOM_TAB_INDEX.study);
    });

  return (
    <Dialog
      label={title}
      picture={require('@assets/imgs/app/course_activate_success.webp')}
      pictureStyle={styles.picture}
      onPressClose={onPressBack}
      cardStyle={styles.card}
      stacksButtons
      buttons={[
        {title: 'Đến khoá học của tôi', onPress: onPressToMyCourses, style: styles.pill},
        {
          title: textContinue,
          onPress: onPressBack,
          enabledColor: 'transparent',
          textStyle: styles.plain,
        },
      ]}
    >
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.desc}>{desc}</Text>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: {width: scale(351), alignSelf: 'center'},
  picture: {width: 155, height: 108, marginTop: 16},
  title: {...Typography['24r'], textAlign: 'center', color: Colors.primaryB300},
  desc: {...Typography['14r'], marginHorizontal: 12, textAlign: 'center', color: Colors.ink900},
  pill: {height: 48, borderRadius: 24},
  plain: {...Typography['14m'], color: Colors.ink400},
});
