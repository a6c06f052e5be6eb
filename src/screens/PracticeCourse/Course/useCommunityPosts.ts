import {useRef, useState} from 'react';
import {useDispatch} from 'react-redux';
import {listedPosts} from '@/api/posts/listed';
import type {PostRecord} from '@/api/posts/records';
import type {Id} from '@/api/records';
import {loadDataTopicHighlight} from '@/store/topics/actions';

/** The posts of a course's topic. Those of the first load stay: later ones don't move the page. */
export function useCommunityPosts(courseId: Id, limit: number) {
  const dispatch = useDispatch();
  const [posts, setPosts] = useState<PostRecord[]>();
  const [failedTopic, setFailedTopic] = useState<number>();
  const received = useRef(0);

  function show(batch?: PostRecord[]) {
    const readAt = Date.now();
    const listed = listedPosts(batch, readAt);
    received.current += listed.length;
    setPosts(shown => (shown?.length ? shown : listed));
  }

  function load(topicId?: number | null) {
    setFailedTopic(undefined);
    if (!topicId || topicId < 0) return show();
    const fail = () => setFailedTopic(topicId);
    dispatch(loadDataTopicHighlight(topicId, received.current, limit, show, fail, courseId));
  }

  return {
    posts: posts ?? NONE,
    isLoading: !posts && !failedTopic,
    load,
    /** Only after a failure that has left nothing to show. */
    retry: failedTopic && !posts?.length ? () => load(failedTopic) : undefined,
  };
}

const NONE: PostRecord[] = [];
