import {Image} from 'expo-image';
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Touchable} from '@/components/Touchable';
import {FULL_PREGNANCY_COURSE_ID} from '@/config/constants/courses';
import {showWebview} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {Storage} from '@/session/Storage';
import {Colors, Typography} from '@/theme';
import {ownsNothing, textOf} from './reports';

type FeedCourseHeaderProps = {
  title: string;
  avatar?: string;
  description: string;
  courseId: number;
  courseStatus?: number;
  postId?: number | string;
};

/** Names the course, and invites those who don't own it to try it. */
export const FeedCourseHeader = memo(function FeedCourseHeader({
  title,
  avatar,
  description,
  courseId,
  courseStatus,
  postId = '',
}: FeedCourseHeaderProps) {
  const config = Storage.configFeedCourseButton;
  const register = usePressDebounce(() => {
    const {id, babies, userPregnancy} = Storage.user ?? {};
    logEvent('Feedcourse_trial_register_button_click', {
      User_ID: textOf(id),
      Course_id: textOf(courseId),
      post_id: textOf(postId),
      has_baby: Boolean(babies?.length),
      is_pregnant: Boolean(userPregnancy),
    });
    const [link, pageTitle] =
      courseId === FULL_PREGNANCY_COURSE_ID
        ? [config?.pregnant?.link, 'Đăng ký Khóa học thai giáo']
        : [config?.children?.link, 'Đăng ký Khóa học giáo dục sớm'];
    showWebview(link ?? '', pageTitle, Screens.WebViewRegisterTrialCourse);
  });

  return (
    <View style={styles.row}>
      <Image source={avatar} style={styles.avatar} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.description}>
          {description}
        </Text>
      </View>
      {config?.enable && ownsNothing(courseStatus) ? (
        <Touchable onPress={() => register()} style={styles.button}>
          <Text style={styles.buttonText}>Đăng ký học thử</Text>
        </Touchable>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    gap: 8,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.ink50,
  },
  avatar: {width: 40, height: 40, borderRadius: 20, backgroundColor: Colors.ink50},
  texts: {flex: 1},
  title: {...Typography['16b'], color: Colors.ink900},
  description: {...Typography['12r'], color: Colors.ink400},
  button: {
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Colors.primaryA500,
    justifyContent: 'center',
  },
  buttonText: {...Typography['12m'], color: Colors.white500},
});
