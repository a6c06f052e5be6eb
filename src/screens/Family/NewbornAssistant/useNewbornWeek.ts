import {useEffect, useRef, useState} from 'react';
import {useDispatch, useSelector, useStore} from 'react-redux';
import type {BabyInfo, NewbornTopic} from '@/api/family/records';
import type {PostRecord} from '@/api/posts/records';
import {listOf} from '@/api/records';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {useNewDay} from '@/components/hooks/useNewDay';
import {useRetryOnReturn} from '@/components/hooks/useRetryOnReturn';
import {showToast} from '@/navigation';
import {onSignedInAgain} from '@/session/endedSignIn';
import type {RootState} from '@/store';
import {fetchPostsKnowledge, getInfoBaby, getListTopic} from '@/store/family/actions';
import {listInto} from '../Assistant/posts';
import {useLatestTurn} from '../Assistant/useLatestTurn';

const selectTopics = (state: RootState) => state.newbornAssistantTopics.data;

/** The week in which the baby is; the first one when that is not known. */
const getCurrentActiveTabIndex = (topics: NewbornTopic[], {month, week}: BabyInfo) =>
  Math.max(
    topics.findIndex(topic => topic.month === month && topic.week === week),
    0,
  );

/** The week and day that the newborn assistant shows: the baby's own at first, then any other. */
export function useNewbornWeek() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const weekTopics = useSelector(selectTopics);
  const stored = useSelector((state: RootState) => state.newBornAssistant.data);
  const beginWeek = useLatestTurn();
  const beginDay = useLatestTurn();

  const [babyInfo, setBabyInfo] = useState(stored);
  const [isFirstLoading, setIsFirstLoading] = useState(weekTopics.length === 0);
  const [isLoadingInfo, setIsLoadingInfo] = useState(true);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [activeWeekIndex, setActiveWeekIndex] = useState(
    getCurrentActiveTabIndex(weekTopics, stored),
  );
  const [activeDayIndex, setActiveDayIndex] = useState(-1);
  const [knowledgePosts, setKnowledgePosts] = useState<PostRecord[] | null>();
  const shownDayId = useRef(0);
  const shownWeekIndex = useRef(-1);
  const [hasWeekFailed, setHasWeekFailed] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [clubId, setClubId] = useState(0);
  const seenBirthday = useRef(stored.birthday);

  // Answers come later than the drawing that asked for them, and need the topics stored since.
  const storedTopics = () => selectTopics(store.getState());
  const daysOf = (weekIndex: number) => listOf(storedTopics()[weekIndex]?.children);

  function onChangeDay(dayIndex: number, weekIndex = activeWeekIndex) {
    const ifLatest = beginDay();
    const topicId = daysOf(weekIndex)[dayIndex]?.id ?? 0;
    const isSameDay = topicId === shownDayId.current;
    const fail = () => setKnowledgePosts(posts => posts ?? null);
    shownDayId.current = topicId;
    setActiveDayIndex(dayIndex);
    // The posts of another day go at once.
    setKnowledgePosts(posts => (isSameDay && posts) || undefined);
    const keep = listInto(setKnowledgePosts);
    dispatch(fetchPostsKnowledge(topicId, false, ifLatest(keep), ifLatest(fail)));
  }

  /** In any week, the day is the one at which the baby stands in its own. */
  function selectWeek(weekIndex: number, {day}: BabyInfo) {
    setActiveWeekIndex(weekIndex);
    onChangeDay(
      daysOf(weekIndex).findIndex(topic => topic?.day === day),
      weekIndex,
    );
  }

  function endLoading() {
    setIsFirstLoading(false);
    setIsLoadingInfo(false);
    setIsRefreshing(false);
  }

  function showCard(info: BabyInfo, weekIndex: number) {
    shownWeekIndex.current = weekIndex;
    setHasWeekFailed(false);
    setBabyInfo(info);
  }

  function showOwnWeek(info: BabyInfo) {
    seenBirthday.current = info.birthday;
    setHasFailed(false);
    setClubId(info.assistance?.topic?.id ?? 0);
    const weekIndex = getCurrentActiveTabIndex(storedTopics(), info);
    showCard(info, weekIndex);
    selectWeek(weekIndex, info);
    endLoading();
  }

  function open() {
    const ifLatest = beginWeek();
    const fail = ifLatest(() => {
      endLoading();
      setHasFailed(true);
    });
    const readBaby = ifLatest(() => dispatch(getInfoBaby(undefined, ifLatest(showOwnWeek), fail)));
    if (storedTopics().length > 0) readBaby();
    else dispatch(getListTopic(readBaby, fail));
  }

  function changeWeek(topicId: number, weekIndex: number) {
    const ifLatest = beginWeek();
    const show = (info: BabyInfo) => {
      showCard(info, weekIndex);
      endLoading();
    };
    const fail = () => {
      endLoading();
      setHasWeekFailed(weekIndex !== shownWeekIndex.current);
      showToast({message: 'Đã xảy ra lỗi!'});
    };
    dispatch(getInfoBaby(topicId, ifLatest(show), ifLatest(fail)));
    selectWeek(weekIndex, stored);
  }

  function onChangeWeek(topicId: number, weekIndex: number) {
    setIsLoadingInfo(true);
    changeWeek(topicId, weekIndex);
  }

  /** Returns to the baby's own week. After an opening that failed, that is made up for. */
  function refresh() {
    const index = getCurrentActiveTabIndex(weekTopics, stored);
    const topic = weekTopics[index];
    setIsRefreshing(true);
    if (topic && clubId) changeWeek(topic.id, index);
    else open();
  }

  const onMount = useLatestCallback(open);
  useEffect(() => onMount(), [onMount]);
  useRetryOnReturn(hasFailed, open);
  const isOwnWeek = activeWeekIndex === getCurrentActiveTabIndex(weekTopics, stored);
  useNewDay(() => isOwnWeek && open());

  // A new birthday puts the baby into another week.
  const follow = useLatestCallback((info: BabyInfo) => {
    if (info.birthday === seenBirthday.current) return;
    beginWeek();
    showOwnWeek(info);
  });
  useEffect(() => follow(stored), [stored, follow]);

  // A guest may sign in over this screen. A week that she has picked stays open.
  const stay = useLatestCallback(({birthday}: BabyInfo) => {
    if (!isOwnWeek) seenBirthday.current = birthday;
  });
  useEffect(() => onSignedInAgain(() => dispatch(getInfoBaby(undefined, stay))), [dispatch, stay]);

  return {
    weekTopics,
    dayTabs: listOf(weekTopics[activeWeekIndex]?.children).map((_day, index) => ({
      title: `Ngày ${index + 1}`,
    })),
    birthday: stored.birthday,
    babyInfo,
    activeWeekIndex,
    activeDayIndex,
    /** Nothing while they are loading, and null when they could not be read. */
    knowledgePosts,
    clubId,
    isFirstLoading,
    isLoadingInfo,
    isRefreshing,
    /** The baby's own week could not be read, so the card may be out of date. */
    hasFailed,
    /** Nothing is known of it, not even from an earlier time. */
    isUnknown: weekTopics.length === 0 || !stored.assistance,
    /** The week that was picked could not be read. */
    hasWeekFailed,
    retryWeek: () => onChangeWeek(weekTopics[activeWeekIndex]?.id ?? 0, activeWeekIndex),
    retryPosts: () => onChangeDay(activeDayIndex),
    onChangeWeek,
    onChangeDay,
    refresh,
  };
}
