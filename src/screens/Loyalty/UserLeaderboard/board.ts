// The two lists of one period. The top list grows down from the first place until it meets the
// surround list, which begins one place above the user and grows down from there.
import type {LeaderboardPage, RankedMember} from '@/api/loyalty/records';
import {listOf} from '@/api/records';

export const PAGE_SIZE = 10;

export type ListName = 'top' | 'surround';

type RankedList = {
  members: RankedMember[];
  firstPlace: number;
  /** Where the next page begins; offsets count from 0, places from 1. */
  offset: number;
  isLoading: boolean;
  hasEnded: boolean;
};

export type Board = Record<ListName, RankedList> & {
  /** 0 while the user has no place. */
  userRank: number;
  userPoint: number;
};

const NO_LIST = {members: [], firstPlace: 1, offset: 0, isLoading: false, hasEnded: false};

export const EMPTY_BOARD: Board = {top: NO_LIST, surround: NO_LIST, userRank: 0, userPoint: 0};

/** Until the first page has come, nothing is known of the user either. */
export const isKnown = ({top}: Board) => top.offset > 0;

export const withLoading = (board: Board, name: ListName, isLoading: boolean): Board => ({
  ...board,
  [name]: {...board[name], isLoading},
});

/** How many places lie between the two lists. */
export const placesBetween = ({userRank, top}: Board) => Math.max(userRank - 2 - top.offset, 0);

/** Adds a page, of which only so many rows are wanted. */
const extended = (list: RankedList, rows: RankedMember[], wanted = PAGE_SIZE): RankedList => ({
  ...list,
  members: [...list.members, ...rows.slice(0, wanted)],
  offset: list.offset + wanted,
  isLoading: false,
  hasEnded: wanted === PAGE_SIZE && rows.length < PAGE_SIZE,
});

export function withTopPage(board: Board, page: LeaderboardPage, userId?: unknown): Board {
  // The first page comes before the rank is known, and is shown whole.
  const wanted = board.userRank > 0 ? Math.min(placesBetween(board), PAGE_SIZE) : PAGE_SIZE;
  const userRank = page.userRank ?? 0;
  const around = listOf(page.surroundUser);
  const firstPlace = Math.max(userRank - 1, 1);
  const own = around.find(({id}) => id === userId) ?? around[userRank - firstPlace];
  return {
    userRank,
    userPoint: own?.point ?? 0,
    top: extended(board.top, listOf(page.top), wanted),
    surround:
      board.surround.members.length > 0
        ? board.surround
        : {...NO_LIST, members: around, firstPlace, offset: firstPlace - 1 + around.length},
  };
}

export const withSurroundPage = (board: Board, page: LeaderboardPage): Board => ({
  ...board,
  surround: extended(board.surround, listOf(page.top)),
});
