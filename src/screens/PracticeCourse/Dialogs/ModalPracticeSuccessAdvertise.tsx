/*
 * Shows a course offer after a practice and lets the user register for it or dismiss it. The
 * impression, click and skip events share the same practice traits and source. Registering sends a
 * lead built from the offer, the family data in the store and the stored user. When the lead is
 * taken the modal closes and a thank-you screen follows; otherwise a toast appears and the modal
 * stays open for another try.
 */
import {Image} from 'expo-image';
import {useEffect, useEffectEvent, useRef} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import type {ApiResponse} from '@/api';
import {practiceTraits} from '@/components/course/coursePractice/rules';
import {sendOrderLead} from '@/components/course/enrolment/orderLead';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import {REGISTER_TRIAL_COURSE_SOURCE} from '@/config/constants/courses';
import type {ScreenProps} from '@/navigation';
import {showToast} from '@/navigation/modals';
import {Screens} from '@/navigation/Screens';
import {showWhenFree} from '@/navigation/showWhenFree';
import {logEvent} from '@/platform/analytics';
import {host} from '@/platform/navigation';
import {Storage} from '@/session/Storage';
import {selectChildren, selectPregnancyWeek} from '@/store/family/slices';
import {Colors, Typography} from '@/theme';
import {Dimens, scale} from '@/utils/scaling';

const source = REGISTER_TRIAL_COURSE_SOURCE.practiceSuccessPopup;
/**
 * Leaves 24 on each side of the card. On a window 360 wide the card is 312 wide, and its content
 * is 312 * 4 / 3 = 416 high.
 */
const WIDTH = Dimens.width - 48;

/** Offers the pregnancy course after a completed practice. */
export function ModalPracticeSuccessAdvertise({
  componentId,
  practiceId,
  courseId,
  courseName,
  courseStatus,
  vemaloProductId,
}: ScreenProps<typeof Screens.ModalPracticeSuccessAd>) {
  const week = useSelector(selectPregnancyWeek);
  // Only the first child counts; the age is undefined when there are no children or the first has
  // none recorded.
  const childAge = useSelector(selectChildren)[0]?.info?.age;
  // A ref changes at once, without waiting for a render, so a second press during the request
  // already sees it and sends no second lead.
  const isSending = useRef(false);

  const log = (event: string) =>
    logEvent(event, {...practiceTraits(practiceId, courseId, courseStatus), source});
  // The effect event reads the current props while the effect keeps an empty dependency list, so a
  // change of props does not log another impression.
  const logImpression = useEffectEvent(() => log('course_ad_impression'));
  useEffect(() => {
    logImpression();
  }, []);

  const skip = usePressDebounce(() => {
    log('course_ad_skip');
    closeModal(componentId);
  });

  const thank = (place?: string) =>
    showWhenFree(place, Screens.CourseActivateSuccess, {
      desc: `Cảm ơn mẹ đã đăng ký ${courseName ?? ''}.Vemalo sẽ liên hệ để tư vấn hỗ trợ mẹ học tập trong 30 phút tới. Riêng mẹ đăng ký sau 21h Vemalo sẽ liên hệ vào sáng hôm sau.`,
      textContinue: 'Quay lại',
    });

  async function register() {
    if (isSending.current) return;
    isSending.current = true;
    // The opener is looked up while this modal is still open, because the thank-you screen is
    // shown from there after the modal has closed.
    const opener = host.openerOf(componentId);
    log('course_ad_click');
    const contact = {name: Storage.user?.name ?? '', phone: Storage.user?.phone ?? ''};
    const offer = {courseId, courseStatus, vemaloProductId, source};
    // Reduces the outcome to a boolean: a rejected request or an answer with status 0 counts as
    // failed, and anything else as taken, even a missing answer, since undefined !== 0.
    const isTaken = await sendOrderLead(offer, {week, childAge}, contact).then(
      (answer?: ApiResponse) => answer?.status !== 0,
      () => false,
    );
    if (isTaken) await closeModal(componentId, () => thank(opener));
    else showToast({message: 'Đăng ký thất bại! Vui lòng thử lại sau'});
    // Released only after the close has been awaited, so presses while the modal goes away are
    // ignored too; after a failure it allows a new attempt.
    isSending.current = false;
  }

  return (
    <Dialog
      label="Ưu đãi khoá học"
      onPressBackdrop={() => skip()}
      onPressClose={() => skip()}
      cardStyle={styles.card}
      contentStyle={styles.content}
      buttons={[
        {title: 'ĐĂNG KÝ NGAY', enabledColor: '#1E88E5', onPress: register, style: styles.button},
        {title: 'ĐÓNG', enabledColor: '#26323899', onPress: () => skip(), style: styles.button},
      ]}
    >
      <Image
        source={require('@assets/imgs/practice/imgPracticeSuccessAd.webp')}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.words}>
        <Text style={styles.headline}>{'Thai giáo trọn vẹn\ncùng con mỗi ngày'}</Text>
        <Text style={styles.line}>Mở toàn bộ bài học và hỏi đáp cùng bác sĩ</Text>
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: {alignSelf: 'center', width: WIDTH},
  content: {height: (WIDTH * 4) / 3, padding: 18},
  words: {flex: 1, gap: 4, paddingTop: 20},
  headline: {
    ...Typography['24b'],
    fontSize: scale(22),
    lineHeight: scale(28),
    textAlign: 'center',
    color: Colors.primaryB500,
  },
  line: {...Typography['14r'], fontSize: scale(13), textAlign: 'center', color: Colors.ink900},
  button: {height: 40, paddingHorizontal: 0, borderRadius: 8},
});
