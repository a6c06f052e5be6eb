/*
 * Shows one list of students' questions as post cards that can be answered in place.
 * `useQuestionsToAnswer` turns a request to the store into loads by offset, and the page hands the
 * resulting list to `PagedList`, which draws it through a tracked list. The ref is passed on, so
 * that the parent can scroll the list.
 */
import type {FlashListRef} from '@shopify/flash-list';
import {type Ref, useRef} from 'react';
import {useDispatch} from 'react-redux';
import {PAGE_SIZE} from '@/api/paging';
import {listedPosts} from '@/api/posts/listed';
import type {PostRecord} from '@/api/posts/records';
import {listOf} from '@/api/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {ItemSeparator} from '@/components/feed/ItemSeparator';
import {PagedList} from '@/components/lists/PagedList';
import {TrackPostList} from '@/components/lists/tracked';
import {usePagedList} from '@/components/lists/usePagedList';
import {PostCard} from '@/components/PostCards/PostCard';
import type {AppDispatch} from '@/store';
import {askWorker} from '@/store/askWorker';
import {getCourseQnAForTeacher} from '@/store/courses/actions';

type QnASupportPageProps = {
  ref?: Ref<FlashListRef<PostRecord>>;
  listName: string;
  /** The name under which the service knows the list. */
  queryString: string;
};

function useQuestionsToAnswer(name: string) {
  const dispatch = useDispatch<AppDispatch>();
  // The ids loaded since the last read from the top. A ref keeps the same set over renders.
  const known = useRef(new Set<number>()).current;
  return usePagedList<PostRecord>({
    async load({offset}) {
      // Read before the wait, so that `listedPosts` gets the time of asking and not that of the
      // answer.
      const readAt = Date.now();
      // The first page sends the bare name; a later one sends, for example,
      // `getPostsLate?offset=20&limit=` and the page size.
      const queryString = offset > 0 ? `${name}?offset=${offset}&limit=${PAGE_SIZE}` : name;
      const answer = await askWorker<PostRecord[] | undefined>(callbacks =>
        dispatch(getCourseQnAForTeacher.request({queryString, ...callbacks})),
      );
      const page = listOf(answer);
      // Without this, a refresh would find its questions already known and come back empty.
      if (offset === 0) known.clear();
      // A service that doesn't page this list sends its beginning again, which ends it.
      if (page.every(({id}) => known.has(id))) return [];
      // Reached when at least one id is new; the page is then returned whole, repeated questions
      // included. An empty page has ended the list already, because `every` is true for it.
      for (const {id} of page) known.add(id);
      return listedPosts(page, readAt);
    },
  });
}

export function QnASupportPage({ref, listName, queryString}: QnASupportPageProps) {
  const list = useQuestionsToAnswer(queryString);
  // What holds for the whole list. A card replaces `position` with its own place counted from 1,
  // so index 0 is reported as 1.
  const traits = {ad_type: null, ad_id: null, position: null, box_name: null, tab_name: listName};
  return (
    <PagedList
      ref={ref}
      list={list}
      renderList={props => (
        <TrackPostList {...props} listName={listName} analyticsTraits={traits} />
      )}
      renderItem={({item, index}) => (
        <PostCard
          post={item}
          index={index}
          listName={listName}
          analyticsTraits={{...traits, topic_id: null, position: index + 1}}
          isValidLocationToAnswerStudentQuestion
        />
      )}
      ItemSeparatorComponent={ItemSeparator}
      empty={<EmptyList label="Chưa có câu hỏi của học viên cần trả lời" />}
      showsVerticalScrollIndicator={false}
    />
  );
}
