/*
 * Checks how the reducer fits a page of followed users into the known list of 1 to 5.
 */
import {FOLLOWING_SUCCESS, followingUsers} from './slices';

const people = (...ids: number[]) => ids.map(id => ({id}));

// With a limit of 2, the page (6, 5) at offset 2 replaces 3 and 4, and the known 5 goes as a
// repeat. A lone 3 is a short page, so 4 and 5 go.
it.each([
  ['the first page', 0, people(9, 1), people(9, 1, 3, 4, 5)],
  ['a later page', 2, people(6, 5), people(1, 2, 6, 5)],
  ['the page after the known ones', 5, people(6, 7), people(1, 2, 3, 4, 5, 6, 7)],
  ['a last page', 2, people(3), people(1, 2, 3)],
])(
  '%s of followed users takes its place among the known ones',
  (_which, offset, data, expected) => {
    const page = {type: FOLLOWING_SUCCESS, data, offset, limit: 2};
    expect(followingUsers({data: people(1, 2, 3, 4, 5)}, page).data).toEqual(expected);
  },
);
