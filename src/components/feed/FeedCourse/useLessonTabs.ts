import {useQueryClient} from '@tanstack/react-query';
import {useEffect, useState} from 'react';
import type {FeedCourseData} from '@/api/feed/records';
import {showToast} from '@/navigation';
import {feedCourseKeys, readFeedCourse} from './useFeedCourse';

type Shown = FeedCourseData | null | undefined;

type Choice = {
  /** The card in which the tab was pressed; once another arrives, the choice is void. */
  madeIn: Shown;
  tabIndex: number;
  shown: Shown;
  isLoading: boolean;
};

/** −1 when no lesson is today's. */
const todayOf = (data: Shown) => data?.lessons?.findIndex(({active}) => active) ?? 0;

/** The tab that is selected and what the card shows for it: today's lesson until another is pressed. */
export function useLessonTabs(today: Shown) {
  const queryClient = useQueryClient();
  const [choice, setChoice] = useState<Choice>();
  const current =
    choice?.madeIn === today && choice
      ? choice
      : {madeIn: today, tabIndex: todayOf(today), shown: today, isLoading: false};

  const lessonKey = (index: number) =>
    feedCourseKeys.lesson(today?.course?.id, today?.lessons?.[index]?.queryParam);

  // Today's tab needn't be asked for again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key follows from the data
  useEffect(() => {
    if (today) queryClient.setQueryData(lessonKey(todayOf(today)), today);
  }, [queryClient, today]);

  const selectTab = async (tabIndex: number) => {
    const pressed: Choice = {madeIn: today, tabIndex, shown: current.shown, isLoading: true};
    setChoice(pressed);
    const reading = queryClient.fetchQuery({
      queryKey: lessonKey(tabIndex),
      queryFn: () => readFeedCourse(today?.lessons?.[tabIndex]?.queryParam),
    });
    const read = await reading.then(
      shown => ({...pressed, shown, isLoading: false}),
      () => {
        showToast({message: 'Đã xảy ra lỗi, vui lòng thử lại sau!'});
        return {...current, isLoading: false};
      },
    );
    // Another tab may have been pressed meanwhile.
    setChoice(latest => (latest === pressed ? read : latest));
  };

  return {...current, selectTab};
}
