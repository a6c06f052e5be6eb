// The posts and the comments that have earned the user community points.
import {useState} from 'react';
import {listOf} from '@/api/records';
import {BottomInset} from '@/components/elements/BottomInset';
import {EmptyList} from '@/components/elements/EmptyList';
import {ListEnd} from '@/components/elements/ListEnd';
import {FlashList} from '@/components/lists/FlashList';
import {TabPages} from '@/components/lists/TabPages';
import {getCommunityPointHistory} from '@/store/loyalty/communityActions';
import {gapOf, page, quietList} from '../shared/look';
import {PillTabs} from '../shared/PillTabs';
import {Unread} from '../shared/Unread';
import {useRead} from '../shared/useRead';
import {PointHistoryCommentItem, PointHistoryPostItem} from './items';

/**
 * The type decides two things: which history is requested and which card draws its rows. It is
 * kept as a literal so that the request accepts it. Each tab also carries its own placeholder for
 * an empty history.
 */
const TABS = [
  {
    key: '1',
    title: 'Bài đăng',
    type: 'fromPosts' as const,
    empty: <EmptyList label="Bạn chưa nhận được điểm thưởng nào từ bài đăng!" />,
  },
  {
    key: '2',
    title: 'Bình luận',
    type: 'fromAnswers' as const,
    empty: <EmptyList type="comment" label="Bạn chưa nhận được điểm thưởng nào từ bình luận!" />,
  },
];

/** Only a history with fewer rows is marked as ended. */
const FULL_HISTORY = 20;
const Gap = gapOf(8);

/**
 * Each page reads its own history. As the hook runs before the early return, the order of hooks
 * stays the same once data arrives.
 */
function PointHistoryList({tab: {type, empty}}: {tab: (typeof TABS)[number]}) {
  const read = useRead(getCommunityPointHistory, {type});
  if (!read.data) return <Unread read={read} />;
  const rows = listOf(read.data);
  // With 1 to 19 rows the footer marks the end. With 20 or more it leaves a plain gap, as the
  // history may have been cut there, and with none the tab's placeholder already says enough.
  return (
    <FlashList
      {...quietList}
      data={rows}
      keyExtractor={({id}) => String(id)}
      renderItem={({item}) =>
        type === 'fromPosts' ? (
          <PointHistoryPostItem post={item} />
        ) : (
          <PointHistoryCommentItem comment={item} />
        )
      }
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={empty}
      ListFooterComponent={
        <>
          {rows.length > 0 && rows.length < FULL_HISTORY ? <ListEnd /> : <Gap />}
          <BottomInset />
        </>
      }
    />
  );
}

export function UserPointHistory() {
  // Shared by the pager and the pills. A press goes through the pager's select, while the pager
  // reports its page through onIndexChange, so both ways end in this one value.
  const [index, setIndex] = useState(0);
  return (
    <TabPages
      tabs={TABS}
      index={index}
      onIndexChange={setIndex}
      renderTabBar={({select}) => <PillTabs tabs={TABS} index={index} onPress={select} />}
      renderPage={tab => <PointHistoryList tab={tab} />}
      style={page}
    />
  );
}
