import {mention, readDraft, trackedKeyword, type, writeMarkup} from './draft';

const markup = 'Chào @[Lan]:user(1) nhé';
const draft = readDraft(markup);

it.each([
  ['typing behind a mention', 'Chào @Lann nhé', 9, 'Chào @[Lan]:user(1)n nhé'],
  ['typing its own first letter before it', 'Chào @@Lan nhé', 5, 'Chào @@[Lan]:user(1) nhé'],
  ['typing into it', 'Chào @Laan nhé', 7, 'Chào @Laan nhé'],
  ['deleting its last letter', 'Chào @La nhé', 9, 'Chào  nhé'],
  ['replacing from inside it to the end', 'Chào @Lx', 13, 'Chào x'],
  ['deleting the text before it', '@Lan nhé', 5, '@[Lan]:user(1) nhé'],
  ['deleting everything', '', 13, ''],
])('%s', (_name, text, cursor, expected) => {
  expect(writeMarkup(type(draft, text, cursor).draft)).toBe(expected);
});

it.each([
  ['an accent within the word before it', '@ngoc', 5, '@ngọc', 5],
  ['a letter deleted behind it', 'abcd', 2, 'abd', 2],
  ['a letter deleted before it', 'aab', 2, 'ab', 1],
])('knows where the cursor stands after %s', (_what, before, from, after, cursor) =>
  expect(type(readDraft(before), after, from).cursor).toBe(cursor),
);

it('tracks the word after "@", and not a mention or an address', () => {
  expect(trackedKeyword(readDraft('a @'), 3)).toBe('@');
  expect(trackedKeyword(readDraft('@la b'), 3)).toBe('@la');
  expect(trackedKeyword(readDraft('@la b'), 5)).toBeUndefined();
  expect(trackedKeyword(readDraft('me@a'), 4)).toBeUndefined();
  expect(trackedKeyword(draft, 9)).toBeUndefined();
});

it('puts a mention in place of the tracked word', () => {
  const target = {id: '2', name: 'Mai [Bắp]', obj: 'user'};
  const edit = mention(readDraft('@[Lan]:user(1) @ma ơi'), 8, target);
  expect(writeMarkup(edit.draft)).toBe('@[Lan]:user(1) @[Mai Bắp]:user(2)  ơi');
  expect(edit.cursor).toBe('@Lan @Mai Bắp '.length);
  expect(writeMarkup(mention(readDraft('ab'), 1, target).draft)).toBe('a@[Mai Bắp]:user(2) b');
});
