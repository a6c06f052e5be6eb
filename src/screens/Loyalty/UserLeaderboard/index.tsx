// The community ranked by its points: the first places, and those around the user.
import {useRef} from 'react';
import {FlatList, StyleSheet, Text, View} from 'react-native';
import type {RankedMember} from '@/api/loyalty/records';
import {BottomInset} from '@/components/elements/BottomInset';
import {Button} from '@/components/elements/Button';
import {ListEnd} from '@/components/elements/ListEnd';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {Colors, Typography, theme} from '@/theme';
import {page, quietList} from '../shared/look';
import {PillTabs} from '../shared/PillTabs';
import {type Board, isKnown, type ListName, placesBetween} from './board';
import {LeaderboardHeader} from './LeaderboardHeader';
import {LeaderboardItem} from './LeaderboardItem';
import {PERIODS, useLeaderboard} from './useLeaderboard';

/**
 * The variants have no common tag: renderRow tells them apart by whether "member" or "under" is
 * present, so a new variant must not reuse those names.
 */
type Row =
  | {key: 'tabs'}
  | {key: string; member: RankedMember; place: number}
  | {key: string; under: ListName};

/** The user's header is the list's first child, and the tabs are its second. */
const PINNED = [1];

/**
 * Turns one list into its members followed by its footer. Keys carry the list's name because the
 * same member can stand in both: at rank 5 the top list shows places 1 to 10 and the surround list
 * 4 to 6. Places are counted on from firstPlace, so a surround list that starts at 49 numbers its
 * second row 50.
 */
function rowsOfList(board: Board, name: ListName): Row[] {
  const {members, firstPlace} = board[name];
  return [
    ...members.map((member, at) => ({key: `${name}-${at}`, member, place: firstPlace + at})),
    {key: name, under: name},
  ];
}

type LeaderboardTabBarProps = {index: number; onChangeTab: (index: number) => void};

const LeaderboardTabBar = ({index, onChangeTab}: LeaderboardTabBarProps) => (
  <View style={styles.tabs}>
    <Text role="heading" style={styles.title}>
      TOP thành viên tích cực
    </Text>
    <PillTabs tabs={PERIODS} index={index} onPress={onChangeTab} />
  </View>
);

type FooterProps = {board: Board; name: ListName; onLoadMore: (name: ListName) => void};

/**
 * The order of the checks matters. Loading comes before the unknown board, so that a retry shows
 * progress instead of the failed row, and the unknown board comes before the button, which would
 * otherwise offer more of a list that never arrived.
 */
function Footer({board, name, onLoadMore}: FooterProps) {
  const isRanked = board.userRank > 0;
  // A user without a place has no surround list to continue. The same holds after a failed first
  // page, where the rank is still 0, so only the top list's footer offers the retry.
  if (name === 'surround' && !isRanked) return null;
  if (board[name].isLoading) return <ProgressBar style={styles.footer} />;
  if (!isKnown(board)) return <LoadFailedRow onRetry={() => onLoadMore(name)} />;
  if (board[name].hasEnded) return <ListEnd />;
  // Undefined means that the number left is not known, and the button then goes without one. With
  // rank 50 and 10 places loaded, the top list's button names 38.
  const count = name === 'top' && isRanked ? placesBetween(board) : undefined;
  // The two lists have met or overlap, so the top list has nothing left to fetch and the surround
  // rows follow directly.
  if (count === 0) return null;
  return (
    <Button
      label={count ? `...Xem thêm ${count} người dùng` : '...Xem thêm'}
      labelStyle={styles.more}
      onPress={() => onLoadMore(name)}
      style={styles.footer}
    />
  );
}

export function UserLeaderboard() {
  const {board, index, isLoading, isSorting, isBusy, loadMore, choosePeriod} = useLeaderboard();
  const list = useRef<FlatList<Row>>(null);

  // Pressing the current period scrolls back to the start and loads nothing. Presses are ignored
  // while a page is awaited, since its answer would be added to the lists of the newly chosen
  // period.
  function onChangeTab(pressed: number) {
    if (isBusy) return;
    if (pressed === index) list.current?.scrollToOffset({offset: 0, animated: true});
    else choosePeriod(pressed);
  }

  function renderRow({item}: {item: Row}) {
    if ('member' in item) return <LeaderboardItem data={item.member} rank={item.place} />;
    if ('under' in item) return <Footer board={board} name={item.under} onLoadMore={loadMore} />;
    return <LeaderboardTabBar index={index} onChangeTab={onChangeTab} />;
  }

  if (isLoading) return <ProgressBar style={page} />;
  // While another period loads, the tabs remain as the only row and the list's footer shows the
  // progress. Afterwards the top rows must come before the surround rows for the places to read
  // downwards.
  const ranks = isSorting ? [] : [...rowsOfList(board, 'top'), ...rowsOfList(board, 'surround')];
  return (
    <FlatList<Row>
      {...quietList}
      ref={list}
      data={[{key: 'tabs'}, ...ranks]}
      renderItem={renderRow}
      ListHeaderComponent={
        isKnown(board) ? (
          <LeaderboardHeader point={board.userPoint} rank={board.userRank} />
        ) : (
          <LeaderboardHeader />
        )
      }
      ListFooterComponent={
        <>
          <ProgressBar loading={isSorting} style={styles.footer} />
          <BottomInset />
        </>
      }
      stickyHeaderIndices={PINNED}
      initialNumToRender={16}
      style={page}
    />
  );
}

const styles = StyleSheet.create({
  tabs: {paddingTop: 12, backgroundColor: Colors.white500},
  title: {...Typography['16b'], paddingHorizontal: 16, color: theme.PRIMARY_TEXT_COLOR},
  footer: {height: 48},
  more: {...Typography['14m'], color: theme.PRIMARY_COLOR},
});
