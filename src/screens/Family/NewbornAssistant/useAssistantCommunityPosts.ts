import {useEffect, useRef, useState} from 'react';
import {useDispatch} from 'react-redux';
import type {PostRecord} from '@/api/posts/records';
import type {AppDispatch} from '@/store';
import {loadAssistantGroupPostData} from '@/store/family/reads';
import {COMMUNITY_POSTS, listInto} from '../Assistant/posts';

/** The community's posts of the first topic that it is given; nothing while they are loading. */
export function useAssistantCommunityPosts(clubId: number) {
  const dispatch = useDispatch<AppDispatch>();
  const [posts, setPosts] = useState<PostRecord[]>();
  const hasAsked = useRef(false);

  useEffect(() => {
    if (!clubId || hasAsked.current) return;
    hasAsked.current = true;
    const keep = listInto(setPosts);
    dispatch(loadAssistantGroupPostData(clubId, 0, COMMUNITY_POSTS, keep, () => keep([])));
  }, [clubId, dispatch]);

  return posts;
}
