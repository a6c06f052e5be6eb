// The questions of students, for their teachers to answer in place.
import type {FlashListRef} from '@shopify/flash-list';
import {createRef, useState} from 'react';
import type {PostRecord} from '@/api/posts/records';
import {TabPages} from '@/components/lists/TabPages';
import {QnASupportPage} from './QnASupportPage';
import {QnASupportTabBar} from './QnASupportTabBar';

/**
 * The `title` also goes out as the name of the list in tracking, while `queryString` decides what
 * is loaded.
 */
const TABS = [
  {key: '0', title: 'Chưa trả lời', queryString: 'getPostsNeedAnswer'},
  {key: '1', title: 'Quá hạn', queryString: 'getPostsLate'},
  {key: '2', title: 'Đã trả lời', queryString: 'getPostsAnswered'},
];

export function StudentQnASupport() {
  const [index, setIndex] = useState(0);
  // One ref for each tab, in the order of `TABS`. Making them in the initialiser keeps the same
  // refs over renders.
  const [lists] = useState(() => TABS.map(() => createRef<FlashListRef<PostRecord>>()));

  // With tab 1 open, a press on 1 scrolls `lists[1]` to its top and a press on 0 changes the page.
  // A list that is not mounted has no current ref and is skipped.
  function onChangeTab(chosen: number) {
    if (chosen === index) lists[index]?.current?.scrollToOffset({offset: 0, animated: true});
    else setIndex(chosen);
  }

  return (
    <TabPages
      tabs={TABS}
      index={index}
      onIndexChange={setIndex}
      renderTabBar={() => (
        <QnASupportTabBar route={TABS} activeTabIndex={index} onChangeTab={onChangeTab} />
      )}
      renderPage={(tab, page) => (
        <QnASupportPage
          ref={lists[page.index]}
          listName={tab.title}
          queryString={tab.queryString}
        />
      )}
    />
  );
}
