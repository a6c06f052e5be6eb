/*
 * Adapts DailyPracticeListing to the sales page by giving it a card border, a handler for locked
 * practices and, for two course types, a strip of days as its header. Everything but `strip` and
 * `url` goes on to the listing as it came. A press on a locked practice comes back here, is
 * logged, and then leads to the web page.
 */
import {StyleSheet} from 'react-native';
import {logUserInfo} from '@/analytics/events';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {COURSE_TYPE} from '@/config/constants/courses';
import {showWebview} from '@/navigation/pushes';
import {Colors} from '@/theme';
import {DailyPracticeListing, type DailyPracticeListingProps} from './DailyPracticeListing';
import {DailyPracticeTab, type DailyPracticeTabProps} from './DailyPracticeTab';

type DailyPracticeListingV2Props = DailyPracticeListingProps & {
  strip: DailyPracticeTabProps;
  /** The web page that sells the course. */
  url?: string | null;
};

const WITH_STRIP: unknown[] = [COURSE_TYPE.pregnancyPractice, COURSE_TYPE.earlyChildhood];

/** The listing of the sales page: it holds the days, and its locked practices lead to the offer. */
export function DailyPracticeListingV2({strip, url, ...listing}: DailyPracticeListingV2Props) {
  const openOffer = useLatestCallback((practiceId: number) => {
    logUserInfo('Practice_item_click_trial_user', {
      Course_id: Number(listing.courseId),
      practice_id: practiceId,
    });
    // Without an address the press is still logged, but nothing opens.
    if (url) showWebview(url);
  });
  // The spread stands first, so the three props after it win over values of the same name. The key
  // mounts the strip anew when today's index changes.
  return (
    <DailyPracticeListing
      {...listing}
      onPressLocked={openOffer}
      style={styles.card}
      header={
        WITH_STRIP.includes(listing.courseType) && (
          <DailyPracticeTab key={strip.currentActiveDateIndex} {...strip} isOutlined />
        )
      }
    />
  );
}

const styles = StyleSheet.create({card: {borderWidth: 1, borderColor: Colors.ink50}});
