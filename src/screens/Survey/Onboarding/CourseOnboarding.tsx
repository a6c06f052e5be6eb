import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {CourseGate} from '@/components/course/CourseGate';
import {CustomerServices} from '@/components/course/CustomerServices';
import {useBackKey} from '@/components/hooks/useBackKey';
import {Picture} from '@/components/images/Picture';
import {INFANCY_COURSE_IDS} from '@/config/constants/courses';
import {BUTTON_BACK_TRIAL_COURSE} from '@/config/constants/navigation';
import {KEY_SHOW_MODAL_TOOLTIP} from '@/config/constants/storedKeys';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import {useNavigationButtonPressed} from '@/navigation/hooks';
import type {Screens} from '@/navigation/Screens';
import {AsyncStore} from '@/platform/keyValueStore';
import type {RootState} from '@/store';
import {selectChildren, selectPregnancy} from '@/store/family/slices';
import {Colors} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';
import {CourseOnboardingHeader} from '../CourseOnboardingHeader';
import {MODAL_SURVEY_TYPE, ModalSurvey, type ModalSurveyHandle} from '../Modals/ModalSurvey';
import {HeroBanner} from './HeroBanner';
import {PremiumCourseContents} from './PremiumCourseContents';
import {TrialCourses} from './TrialCourses';

const TITLE = 'KHÓA HỌC THAI GIÁO VÀ CHĂM SÓC SỨC KHỎE';

/** The landing of a course for a user who doesn't own it: banners, trial lessons and contents. */
export function CourseOnboarding({
  componentId,
  courseId,
  enableHeader = false,
  offersGift = false,
}: ScreenProps<typeof Screens.CourseOnboarding>) {
  const dueDate = useSelector(selectPregnancy)?.dueDate;
  const hasChildren = useSelector(selectChildren).length > 0;
  const isForChildren = INFANCY_COURSE_IDS.includes(Number(courseId));
  const [enableTooltip, setEnableTooltip] = useState(false);
  const gift = useRef<ModalSurveyHandle>(null);
  const userId = useSelector(({app}: RootState) => app.user.id);
  const toggleGift = () => gift.current?.toggleModalVisibility();
  const close = () => goBack(componentId);

  /** What the top bar's button does. The gate has no gift to offer, and this is its only way out. */
  const askToStay = () => (gift.current ? toggleGift() : close());
  useNavigationButtonPressed(({buttonId}) => {
    if (buttonId === BUTTON_BACK_TRIAL_COURSE) askToStay();
  }, componentId);
  useBackKey(offersGift ? askToStay : undefined);

  /** The guided tour is given once on an installation. It speaks of the pregnancy's course. */
  async function startTour() {
    if (isForChildren || (await AsyncStore.getItem(KEY_SHOW_MODAL_TOOLTIP).catch(() => null)))
      return;
    setEnableTooltip(true);
    await AsyncStore.setItem(KEY_SHOW_MODAL_TOOLTIP, 'show').catch(() => {});
  }

  if (isForChildren ? !hasChildren : isNullOrEmpty(dueDate)) {
    const gate = isForChildren ? 'child' : 'dueDate';
    const onBack = enableHeader ? close : undefined;
    return <CourseGate gate={gate} title={TITLE} onBack={onBack} onSaved={startTour} />;
  }
  return (
    <View style={styles.screen}>
      <Picture
        source={require('@assets/imgs/survey/img_variant.webp')}
        contentFit="cover"
        style={styles.ground}
      />
      {enableHeader ? <CourseOnboardingHeader title={TITLE} onPressBack={close} /> : null}
      <ScrollView
        // The store forgets what a guest has loaded when she signs in.
        key={userId}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <HeroBanner courseId={courseId} />
        <TrialCourses componentId={componentId} courseId={courseId} enableTooltip={enableTooltip} />
        <PremiumCourseContents courseId={courseId} />
      </ScrollView>
      <CustomerServices styleSticker={styles.sticker} />
      <ModalSurvey
        ref={gift}
        modalType={MODAL_SURVEY_TYPE.MODAL_GIF}
        onDone={toggleGift}
        onBack={() => {
          close();
          toggleGift();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  ground: {position: 'absolute', width: '100%', height: '100%'},
  content: {flexGrow: 1},
  sticker: {bottom: 20},
});
