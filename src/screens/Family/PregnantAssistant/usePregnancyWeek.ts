import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useDispatch, useSelector, useStore} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import type {PregnancyInfo} from '@/api/family/records';
import type {PostRecord} from '@/api/posts/records';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {showToast} from '@/navigation';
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
  const [dataKnowledge, setDataKnowledge] = useState<PostRecord[]>();
  const [dataGroupPost, setDataGroupPost] = useState<PostRecord[]>([]);
  const [isLoadingFirstOpen, setIsLoadingFirstOpen] = useState(topics.length === 0);
  const [isLoading, setIsLoading] = useState(false);
  const [isRefresh, setIsRefresh] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  function loadPosts(topicId: number, ifLatest: Guard) {
    const keepKnowledge = ifLatest(listInto(setDataKnowledge));
    const keepCommunity = ifLatest(listInto(setDataGroupPost));
    const qaTopicId = storedTopics()[indexOf(topicId)]?.qaTopicId ?? 0;
    dispatch(getDataKnowledge(topicId, false, keepKnowledge, () => keepKnowledge([])));
    dispatch(loadAssistantGroupPostData(qaTopicId, 0, COMMUNITY_POSTS, keepCommunity));
  }

  function endLoading() {
    setIsLoadingFirstOpen(false);
    setIsLoading(false);
  }

  /** Without a week to read, the lists stay as they are. */
  function giveUp() {
    endLoading();
    setDataKnowledge(posts => posts ?? []);
  }

  function failOpening() {
    giveUp();
    setHasFailed(true);
  }

  function showOwnWeek(info: PregnancyInfo, ifLatest: Guard) {
    const topic = storedTopics()[tabOf(info)];
    setHasFailed(false);
    setActiveTabIndex(tabOf(info));
    setDataPregnant(info);
    if (!topic) return giveUp();
    loadPosts(topic.id, ifLatest);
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
    logTab(FIREBASE_LOG_EVENT.pregnancyAssistanceChangeTab, index);
    const show = (info: PregnancyInfo) => {
      setDataPregnant(info);
      endLoading();
    };
    const fail = () => {
      endLoading();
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

  const open = useEffectEvent(getDataFirstOpen);
  useEffect(() => void open(), []);

  // Another screen may change the user's own record, and with it her week.
  const seen = useRef(JSON.stringify(stored));
  const follow = useEffectEvent((info: PregnancyInfo) => {
    if (seen.current === JSON.stringify(info)) return;
    seen.current = JSON.stringify(info);
    if (tabOf(info) === activeTabIndex) setDataPregnant(info);
    else showOwnWeek(info, beginTurn());
  });
  useEffect(() => follow(stored), [stored]);

  return {
    topics,
    dueDate: stored.dueDate || null,
    activeTabIndex,
    dataPregnant,
    dataKnowledge,
    dataGroupPost,
    isLoadingFirstOpen,
    isLoading,
    isRefresh,
    /** The user's own week could not be read, so the card may be out of date. */
    hasFailed,
    onChangeTab,
    refreshAssistant,
  };
}
