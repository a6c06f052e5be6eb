/*
 * Drives the board functions with a made-up ranking, as the screen would with pages from the
 * service. Each step feeds the previous board's offset into the next page, so a wrong offset shows
 * up as a gap or a repeat in the ids.
 */
import type {LeaderboardPage} from '@/api/loyalty/records';
import {type Board, EMPTY_BOARD, placesBetween, withSurroundPage, withTopPage} from './board';

/** A ranking in which each member's id is her place. */
function aRanking(size: number, userRank: number) {
  const members = Array.from({length: size}, (_, at) => ({id: at + 1, point: 1000 - at}));
  // The surround rows begin one place above the user: rank 50 slices from 48 to 51 and gives
  // places 49, 50 and 51. Rank 1 has nobody above, so it gives 1 and 2.
  const pageAt = (offset: number): LeaderboardPage => ({
    top: members.slice(offset, offset + 10),
    surroundUser: userRank ? members.slice(Math.max(userRank - 2, 0), userRank + 1) : [],
    userRank,
  });
  // The rank also serves as the user's id, since both are the same number here.
  const moreTop = (board: Board) => withTopPage(board, pageAt(board.top.offset), userRank);
  const moreSurround = (board: Board) => withSurroundPage(board, pageAt(board.surround.offset));
  return {opened: moreTop(EMPTY_BOARD), moreTop, moreSurround};
}

const idsOf = ({members}: Board['top']) => members.map(({id}) => id);
const places = (from: number, to: number) =>
  Array.from({length: to - from + 1}, (_, at) => from + at);

it('extends the top list until it meets the surround list', () => {
  const {opened, moreTop} = aRanking(70, 50);
  let board = opened;
  const counts = [placesBetween(board)];
  for (let press = 0; press < 4; press++) {
    board = moreTop(board);
    counts.push(placesBetween(board));
  }
  // After the first page 50 - 2 - 10 = 38 places lie between. Three full pages leave 8, and the
  // last press takes only those 8 rows.
  expect(counts).toEqual([38, 28, 18, 8, 0]);
  expect([...idsOf(board.top), ...idsOf(board.surround)]).toEqual(places(1, 51));
  expect(board.top.hasEnded).toBe(false);
});

it.each([
  {rank: 1, first: 1, last: 12},
  {rank: 2, first: 1, last: 13},
  {rank: 5, first: 4, last: 16},
])('numbers and continues the places around rank $rank', ({rank, first, last}) => {
  // For rank 5 the surround list holds 4 to 6, so its next page starts at offset 6 and brings 7 to
  // 16.
  const {opened, moreSurround} = aRanking(70, rank);
  const board = moreSurround(opened);
  expect(idsOf(board.top)).toEqual(places(1, 10));
  expect(board.surround.firstPlace).toBe(first);
  expect(idsOf(board.surround)).toEqual(places(first, last));
  expect(board.userPoint).toBe(1001 - rank);
});

it('keeps the top list open when the surround list has ended', () => {
  // The surround list stands at offset 51, so its next page has only 4 of 10 rows.
  const {opened, moreSurround} = aRanking(55, 50);
  expect(moreSurround(opened)).toMatchObject({top: {hasEnded: false}, surround: {hasEnded: true}});
});

it('never cuts the pages of a user without a place, and ends at a short one', () => {
  const {opened, moreTop} = aRanking(20, 0);
  // The second page is full and can't tell that it is the last; the empty third one does.
  const full = moreTop(opened);
  expect(idsOf(full.top)).toEqual(places(1, 20));
  expect([full.top.hasEnded, moreTop(full).top.hasEnded]).toEqual([false, true]);
});
