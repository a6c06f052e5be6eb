/*
 * Checks how messages are grouped into runs across pages, and how added messages are merged in
 * front of the first page.
 */
import type {ChatMessage} from '@/api/chat/records';
import {groupPages, withAdded} from './messages';

/**
 * A negative id stands for a message still on its way, so it is also marked `disabled`, which
 * `withAdded` always keeps.
 */
const said = (id: number, createdAt = 0, sender = 1): ChatMessage => ({
  id,
  createdAt,
  sender: {id: sender},
  disabled: id < 0,
});

// Each place reads index/count, newest first: `0/2 1/2` is one run of two.
it.each([
  ['pauses under a minute', [[said(3, 100), said(2, 50), said(1, 0)]], '0/3 1/3 2/3'],
  ['a pause of a minute', [[said(2, 60), said(1, 0)]], '0/1 0/1'],
  ['somebody else in between', [[said(3), said(2, 0, 2), said(1)]], '0/1 0/1 0/1'],
  ['the end of a page', [[said(3), said(2)], [said(1)]], '0/2 1/2 0/1'],
  [
    'a page that repeats a message',
    [
      [said(3), said(2)],
      [said(2), said(1)],
    ],
    '0/2 1/2 0/1',
  ],
  ['a message without an id', [[said(2), said(0), said(1)]], '0/2 1/2'],
])('forms runs with %s', (_case, pages, runs) => {
  const places = groupPages(pages)
    .flat()
    .map(one => `${one.groupIndex}/${one.groupCount}`);
  expect(places.join(' ')).toBe(runs);
});

// In the second case the page holds 4, so added 4 and 3 are dropped, while 6 is newer and -1 is
// pending.
it.each([
  ['before an older page', [2, 1], [-1, 4, 3], [-1, 4, 3, 2, 1]],
  ['only where the page is older', [5, 4], [6, 4, -1, 3], [6, -1, 5, 4]],
  ['also a photo that a later text has overtaken', [4, 3], [4, 5], [5, 4, 3]],
])('puts added messages %s', (_case, page, added, ids) => {
  const all = withAdded(
    page.map(id => said(id)),
    added.map(id => said(id)),
  );
  expect(all.map(({id}) => id)).toEqual(ids);
});
