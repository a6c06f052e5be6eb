/*
 * Holds the chosen period and its board, and fetches pages into it. A request carries the offset
 * of one list, and its answer goes through that list's function from the board module. The first
 * page fills both lists and the user's rank; later ones extend a single list. Callers must respect
 * isBusy, because answers aren't matched to the period they were asked for.
 */
import {useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';
import type {RankingPeriod} from '@/api/loyalty/records';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {Storage} from '@/session/Storage';
import {getCommunityLeaderboard} from '@/store/loyalty/communityActions';
import {
  type Board,
  EMPTY_BOARD,
  type ListName,
  PAGE_SIZE,
  withLoading,
  withSurroundPage,
  withTopPage,
} from './board';

export const PERIODS: {key: string; title: string; type: RankingPeriod}[] = [
  {key: '0', title: 'Tất cả', type: 'total'},
  {key: '1', title: 'Top tuần', type: 'week'},
  {key: '2', title: 'Top tháng', type: 'month'},
];

const ADD_PAGE = {top: withTopPage, surround: withSurroundPage};

export function useLeaderboard() {
  const dispatch = useDispatch();
  const [index, setIndex] = useState(0);
  const [board, setBoard] = useState(EMPTY_BOARD);
  /** Why a first page is awaited: the screen has opened, or another period was chosen. */
  const [awaited, setAwaited] = useState<'opening' | 'sorting' | undefined>('opening');

  function load(name: ListName, period: number, offset: number) {
    // The change is applied to the board as it stands when the answer arrives, so a page for one
    // list doesn't undo what the other gained meanwhile.
    const settle = (change: (known: Board) => Board) => {
      setBoard(change);
      setAwaited(undefined);
    };
    dispatch(
      getCommunityLeaderboard.request({
        type: PERIODS[period]?.type ?? 'total',
        offset,
        limit: PAGE_SIZE,
        callbackSuccess: page => settle(known => ADD_PAGE[name](known, page, Storage.user?.id)),
        callbackError: () => settle(known => withLoading(known, name, false)),
      }),
    );
  }
  const open = useLatestCallback(() => load('top', 0, 0));
  useEffect(() => open(), [open]);

  return {
    board,
    index,
    isLoading: awaited === 'opening',
    isSorting: awaited === 'sorting',
    /** No period may be chosen meanwhile: the page that is under way would land in its lists. */
    isBusy: awaited !== undefined || board.top.isLoading || board.surround.isLoading,
    loadMore(name: ListName) {
      // The loading mark is cleared by the answer, whether it is a page or an error. An error
      // leaves the offset alone, so the next press asks for the same page.
      setBoard(known => withLoading(known, name, true));
      load(name, index, board[name].offset);
    },
    choosePeriod(period: number) {
      setIndex(period);
      // The board is emptied before the request because pages are appended to what is there.
      setBoard(EMPTY_BOARD);
      setAwaited('sorting');
      // The period is passed on directly, as index keeps its old value until the next render.
      load('top', period, 0);
    },
  };
}
