import {useCallback, useEffect, useRef, useState} from 'react';
import {useDispatch} from 'react-redux';
import type {PostRecord} from '@/api/posts/records';
import type {AppDispatch} from '@/store';
import {loadAssistantGroupPostData} from '@/store/family/reads';
import {COMMUNITY_POSTS, listInto} from '../Assistant/posts';

/**
 * The community's posts of the first topic that it is given: nothing while they are loading, and null
 * when they could not be read.
 */
export function useAssistantCommunityPosts(clubId: number) {
  const dispatch = useDispatch<AppDispatch>();
  const [posts, setPosts] = useState<PostRecord[] | null>();
  const firstClubId = useRef(0);

  const load = useCallback(() => {
    const fail = () => setPosts(null);
    setPosts(undefined);
    dispatch(
      loadAssistantGroupPostData(firstClubId.current, 0, COMMUNITY_POSTS, listInto(setPosts), fail),
    );
  }, [dispatch]);

  useEffect(() => {
    if (!clubId || firstClubId.current) return;
    firstClubId.current = clubId;
    load();
  }, [clubId, load]);

  return [posts, load] as const;
}
