import {useState} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {logUserInfo} from '@/analytics/events';
import type {PracticeDetailRecord} from '@/api/practice/records';
import {listOf} from '@/api/records';
import {TapArea} from '@/components/elements/TapArea';
import {useLoaded} from '@/components/hooks/useLoaded';
import {Image} from '@/components/images/Image';
import {requestConfigPregnantLectureAds} from '@/config/remoteConfig';
import {isChatLink} from '@/navigation/addresses';
import {followOutsideLink} from '@/navigation/outsideLinks';
import type {CoursePractice} from '@/navigation/params/shared';
import {showWebview} from '@/navigation/pushes';
import {Dimens} from '@/utils/scaling';
import {InViewPort} from './InViewPort';

export type OpenedFrom = Pick<CoursePractice, 'currentWeek' | 'pregDate' | 'pregDateActive'>;

type LectureAdsBannerProps = OpenedFrom & {
  practiceData?: PracticeDetailRecord;
  disable?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The advertisement for the week of pregnancy from which a practice was opened. */
export function LectureAdsBanner({
  currentWeek,
  pregDate,
  pregDateActive,
  practiceData,
  disable = false,
  style,
}: LectureAdsBannerProps) {
  const {data} = useLoaded(requestConfigPregnantLectureAds);
  const [isSeen, setIsSeen] = useState(false);
  const ad = listOf(data).find(entry =>
    listOf(entry?.weekApply).some(week => week === currentWeek),
  );
  if (disable || !ad) return null;

  const traits = {
    practice_id: String(practiceData?.id ?? ''),
    preg_date: pregDate?.title ?? '',
    practice_date: pregDateActive?.title ?? '',
    course_id: String(practiceData?.practicable?.data?.courseId ?? ''),
  };

  function onChange(isVisible: boolean) {
    if (!isVisible || isSeen) return;
    setIsSeen(true);
    logUserInfo('practice_qna_banner_ad_impression', traits);
  }

  function follow(url: string) {
    logUserInfo('practice_qna_banner_ad_click', traits);
    if (isChatLink(url)) followOutsideLink(url);
    else if (url) showWebview(url);
  }

  return (
    <InViewPort onChange={onChange} disabled={isSeen} style={[styles.block, style]}>
      <TapArea aria-label="Quảng cáo trong tuần" activeOpacity={1} onPress={() => follow(ad.url)}>
        <Image source={ad.banner} style={styles.picture} />
      </TapArea>
    </InViewPort>
  );
}

const styles = StyleSheet.create({
  block: {marginHorizontal: 12, marginBottom: 20},
  picture: {height: 0.5641 * (Dimens.width - 24), borderRadius: 10},
});
