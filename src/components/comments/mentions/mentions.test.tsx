import {fireEvent, render, screen} from '@testing-library/react';
import {directMentionAndTag, handleDeeplinkNavigation} from '@/navigation/routing';
import EU, {findMentions, Mentions, openMention} from '.';
import {parseText} from './markup';

jest.mock('@/navigation/routing');

const tag = (display: string, type: string, id: string) => ({id, type, display});
const link = (address: string) => tag(address, 'link', address);

it.each([
  ['Chào @[X]:user(12) nhé', ['Chào ', tag('X', 'user', '12'), ' nhé']],
  [
    'Xem http://a.vn/x?b=1. rồi @[B]:user(3)\n(https://me.online/), https://me.vnẹ/',
    [
      'Xem ',
      link('http://a.vn/x?b=1'),
      '. rồi ',
      tag('B', 'user', '3'),
      '\n(',
      link('https://me.online/'),
      '), https://me.vnẹ/',
    ],
  ],
  ['a.vn HTTPS://A.VN:80!', ['a.vn ', link('HTTPS://A.VN:80'), '!']],
  ['@[A]: xin chào\n(bạn)', [tag('A', ' xin chào\n', 'bạn')]],
  ['@[A]B]:user(1) @[]:user(1) @[A]:user()', ['@[A]B]:user(1) @[]:user(1) @[A]:user()']],
])('reads %j', (text, parts) => expect(parseText(text)).toEqual(parts));

it.each(['@[', '@[a]:', '@[a]:b('])('reads a million of %j in one go', beginning => {
  const text = beginning.repeat(1e6);
  expect(parseText(text)).toEqual([text]);
});

it('shows a repeated mention twice, and tells what was tapped', () => {
  const onPressTag = jest.fn();
  const onPressAround = jest.fn();
  const value = '@[Lan]:user(1) @[Lan]:user(1) http://a.vn';
  render(
    // biome-ignore lint/a11y: stands for the card around the text
    <div onClick={onPressAround}>
      <Mentions value={value} onPressTag={onPressTag} />
    </div>,
  );
  const [lan, , link] = screen.getAllByRole('link');
  fireEvent.click(lan as HTMLElement);
  fireEvent.click(lan as HTMLElement);
  fireEvent.keyDown(link as HTMLElement, {key: 'Enter'});
  expect(screen.getAllByText('@Lan')).toHaveLength(2);
  expect(onPressTag.mock.calls).toEqual([[{id: '1', display: 'Lan', type: 'user'}]]);
  expect(handleDeeplinkNavigation).toHaveBeenCalledWith('http://a.vn');
  expect(onPressAround).not.toHaveBeenCalled();
});

it('opens what is mentioned by its number', () => {
  openMention(tag('Lan', 'user', '12'));
  openMention(tag('A', 'group', '3'));
  expect(jest.mocked(directMentionAndTag).mock.calls).toEqual([
    [4, 12],
    [0, 3],
  ]);
});

describe('the editor utilities', () => {
  const {map, newValue} = EU.getMentionsWithInputText('@[X]:user(1) và @[Y]:user(2)\n@[Z]:user(3)');
  const keys = [...map.keys()];
  const at = (start: number, end = start) => ({start, end});

  it('find mentions in the plain text', () => {
    expect(newValue).toBe('@X và @Y\n@Z');
    expect(keys).toEqual([
      [0, 1],
      [6, 7],
      [9, 10],
    ]);
    expect(findMentions('a @[X]:user(1)')).toMatchObject([{start: 2, end: 13, obj: 'user'}]);
    expect(EU.findMentionKeyInMap(map, 7)).toBe(keys[1]);
    expect(EU.getSelectedMentionKeys(map, at(1, 6))).toEqual([keys[0], keys[1]]);
  });

  it('draw line by line', () => {
    const render = (display: string, key: string) => `${display}/${key}`;
    expect(EU.displayTextWithMentions('', render)).toBeNull();
    expect(EU.displayTextWithMentions('a', render)).toEqual(['a', '\n']);
    expect(EU.displayTextWithMentions('\na @[X]:user(1)@[X]:user(1)', render)).toEqual([
      '\n',
      'a ',
      '@X/0-1-1',
      '@X/1-1-1',
      '\n',
    ]);
  });

  it('move mentions, selections and the cursor', () => {
    const moved = EU.updateRemainingMentionsIndexes(map, at(0, 2), 3, true);
    expect([...moved.keys()]).toEqual([keys[1], keys[2], [3, 4]]);
    expect(EU.addMenInSelection(at(1, 7), at(1), map)).toEqual(at(0, 8));
    expect(EU.addMenInSelection(at(1, 7), at(0, 8), map)).toEqual(at(2, 6));
    expect(EU.moveCursorToMentionBoundry(at(7), at(8), map, false)).toEqual(at(6));
    expect(EU.moveCursorToMentionBoundry(at(7), at(6), map, false)).toEqual(at(8));
    expect(EU.moveCursorToMentionBoundry(at(7), at(6), map, true)).toEqual(at(7));
  });
});
