import {useEffect, useRef, useState} from 'react';
import {useDispatch, useSelector, useStore} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import type {PregnancyInfo} from '@/api/family/records';
import type {PostRecord} from '@/api/posts/records';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {useNewDay} from '@/components/hooks/useNewDay';
import {useRetryOnReturn} from '@/components/hooks/useRetryOnReturn';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {showToast} from '@/navigation';
import {onSignedInAgain} from '@/session/endedSignIn';
import type {AppDispatch, RootState} from '@/store';
import {
  getDataKnowledge,
  getInfoPregnant,
  getListTopicPregnant,
  loadAssistantGroupPostData,
} from '@/store/family/reads';
import {COMMUNITY_POSTS, listInto} from '../Assistant/posts';
import {type Guard, useLatestTurn} from '../Assistant/useLatestTurn';

const selectTopics = (state: RootState) => state.pregnantAssistantTopics.data;

const logTab = (event: string, index: number) =>
  logUserInfo(event, {active_tab_index: String(index)}).catch(() => {});

/** The week that the pregnancy assistant shows: the user's own at first, then the one she picks. */
export function usePregnancyWeek() {
  const dispatch = useDispatch<AppDispatch>();
  const store = useStore<RootState>();
  const topics = useSelector(selectTopics);
  const stored = useSelector((state: RootState) => state.pregnantAssistant.data);
  const beginTurn = useLatestTurn();

  // Answers come later than the drawing that asked for them, and need the topics stored since.
  const storedTopics = () => selectTopics(store.getState());
  const indexOf = (topicId?: number | null) => storedTopics().findIndex(({id}) => id === topicId);
  const tabOf = (info: PregnancyInfo) => Math.max(indexOf(info.assistance?.id), 0);

  const [activeTabIndex, setActiveTabIndex] = useState(() => tabOf(stored));
  const [dataPregnant, setDataPregnant] = useState(stored);
  const [dataKnowledge, setDataKnowledge] = useState<PostRecord[] | null>();
  const [dataGroupPost, setDataGroupPost] = useState<PostRecord[] | null>();
  const shownTopicId = useRef(0);
  const [isLoadingFirstOpen, setIsLoadingFirstOpen] = useState(topics.length === 0);
  const [isLoading, setIsLoading] = useState(false);
  const [isRefresh, setIsRefresh] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [hasTabFailed, setHasTabFailed] = useState(false);

  /** Begins a list anew, unless it shows the same week already. */
  function begin(setPosts: typeof setDataKnowledge, isSameWeek: boolean, ifLatest: Guard) {
    setPosts(posts => (isSameWeek && posts) || undefined);
    return [
      ifLatest(listInto(setPosts)),
      ifLatest(() => setPosts(posts => posts ?? null)),
    ] as const;
  }

  function loadPosts(topicId: number, ifLatest: Guard) {
    const isSameWeek = topicId === shownTopicId.current;
    shownTopicId.current = topicId;
    const qaTopicId = storedTopics()[indexOf(topicId)]?.qaTopicId ?? 0;
    const knowledge = begin(setDataKnowledge, isSameWeek, ifLatest);
    dispatch(getDataKnowledge(topicId, false, ...knowledge));
    const community = begin(setDataGroupPost, isSameWeek, ifLatest);
    dispatch(loadAssistantGroupPostData(qaTopicId, 0, COMMUNITY_POSTS, ...community));
  }

  function endLoading() {
    setIsLoadingFirstOpen(false);
    setIsLoading(false);
  }

  function failOpening() {
    endLoading();
    setHasFailed(true);
  }

  function showOwnWeek(info: PregnancyInfo, ifLatest: Guard) {
    const topic = storedTopics()[tabOf(info)];
    setHasFailed(false);
    setHasTabFailed(false);
    setActiveTabIndex(tabOf(info));
    setDataPregnant(info);
    if (topic) {
      loadPosts(topic.id, ifLatest);
    } else {
      setDataKnowledge([]);
      setDataGroupPost([]);
    }
    endLoading();
  }

  async function getDataFirstOpen() {
    const ifLatest = beginTurn();
    if (storedTopics().length === 0) {
      let lacksTopics = false;
      await dispatch(
        getListTopicPregnant(undefined, () => {
          lacksTopics = true;
        }),
      );
      if (lacksTopics) return failOpening();
    }
    await dispatch(
      getInfoPregnant(info => {
        // The store is about to change, and that is no news here.
        seen.current = JSON.stringify(info);
        ifLatest(showOwnWeek)(info, ifLatest);
        logTab(FIREBASE_LOG_EVENT.pregnancyAssistanceView, tabOf(info));
      }, ifLatest(failOpening)),
    );
  }

  function onChangeTab(topicId: number, index = indexOf(topicId)) {
    const ifLatest = beginTurn();
    setActiveTabIndex(index);
    setIsLoading(true);
    setHasTabFailed(false);
    logTab(FIREBASE_LOG_EVENT.pregnancyAssistanceChangeTab, index);
    const show = (info: PregnancyInfo) => {
      setDataPregnant(info);
      endLoading();
    };
    const fail = () => {
      endLoading();
      setHasTabFailed(true);
      showToast({message: 'Đã xảy ra lỗi!'});
    };
    dispatch(getInfoPregnant(ifLatest(show), ifLatest(fail), topicId));
    loadPosts(topicId, ifLatest);
  }

  async function refreshAssistant() {
    setIsRefresh(true);
    await getDataFirstOpen();
    setIsRefresh(false);
  }

  const open = useLatestCallback(getDataFirstOpen);
  useEffect(() => void open(), [open]);
  useRetryOnReturn(hasFailed, getDataFirstOpen);

  const isOwnWeek = activeTabIndex === tabOf(stored);
  useNewDay(() => isOwnWeek && getDataFirstOpen());

  // Another screen may change the user's own record, and with it her week.
  const seen = useRef(JSON.stringify(stored));
  const follow = useLatestCallback((info: PregnancyInfo) => {
    if (seen.current === JSON.stringify(info)) return;
    seen.current = JSON.stringify(info);
    if (tabOf(info) === activeTabIndex) setDataPregnant(info);
    else showOwnWeek(info, beginTurn());
  });
  useEffect(() => follow(stored), [stored, follow]);

  // A guest may sign in over this screen. A week that she has picked stays open.
  const stay = useLatestCallback((info: PregnancyInfo) => {
    if (!isOwnWeek) seen.current = JSON.stringify(info);
  });
  useEffect(() => onSignedInAgain(() => void dispatch(getInfoPregnant(stay))), [dispatch, stay]);

  return {
    topics,
    dueDate: stored.dueDate || null,
    activeTabIndex,
    isOwnWeek,
    dataPregnant,
    dataKnowledge,
    dataGroupPost,
    isLoadingFirstOpen,
    isLoading,
    isRefresh,
    /** The user's own week could not be read, so the card may be out of date. */
    hasFailed,
    /** Nothing is known of her week, not even from an earlier time. */
    isUnknown: topics.length === 0 || !stored.assistance,
    /** The week that she has picked could not be read. */
    hasTabFailed,
    retryTab: () => onChangeTab(topics[activeTabIndex]?.id ?? 0),
    retryPosts: () => loadPosts(shownTopicId.current, beginTurn()),
    onChangeTab,
    refreshAssistant,
  };
}
