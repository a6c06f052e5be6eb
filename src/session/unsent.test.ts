import {writeBlob} from '@/platform/files/blobs';
import {closeApp} from '@/testing/closeApp';
import {FastStorage} from './FastStorage';
import {noteFailure, noteRestart} from './failedStart';
import {userLeft} from './owner';
import {Storage} from './Storage';
import {
  countUnsent,
  forgetAsked,
  holdUnsent,
  keepUnsent,
  moveUnsent,
  replaceUnsent,
  seeUnsent,
  takeUnsent,
} from './unsent';

const FORM = 'comment 7';
const takeAll = () => Array.from({length: countUnsent(FORM)}, () => takeUnsent(FORM));

beforeEach(() => {
  userLeft();
  Storage.user = {id: 1};
});

it.each<[string, () => void, unknown[]]>([
  [
    'what waits, and what is on its way',
    () => {
      keepUnsent(FORM, 'refused');
      holdUnsent(FORM, 'on its way');
      keepUnsent('comment 8', 'elsewhere');
    },
    ['refused', 'on its way'],
  ],
  [
    'only the second one when the first has arrived',
    () => {
      const release = holdUnsent(FORM, 'the same');
      holdUnsent(FORM, 'the same');
      release();
      release();
    },
    ['the same'],
  ],
  [
    'the latest state beside an earlier one that is on its way',
    () => {
      holdUnsent(FORM, 'handed in');
      replaceUnsent(FORM, 'one answer');
      replaceUnsent(FORM, 'two answers');
    },
    ['handed in', 'two answers'],
  ],
  [
    'nothing that its form has taken and sent',
    () => {
      keepUnsent(FORM, 'sent');
      takeUnsent(FORM);
    },
    [],
  ],
  [
    'what has moved to another form, until it arrives',
    () => {
      const release = holdUnsent('a new chat', 'first');
      holdUnsent('a new chat', 'second');
      moveUnsent('a new chat', FORM);
      release();
    },
    ['second'],
  ],
])('the next start gives back %s', (_what, work, given) => {
  work();
  closeApp();
  expect(takeAll()).toEqual(given);
});

it.each([
  ['its writer', 1, {id: 1}, ['hers']],
  ['somebody else', 1, {id: 2}, []],
  ['nobody who is signed in', 1, {}, []],
  ['a guest who has signed in since', undefined, {id: 1}, ['hers']],
])('gives a text back to %s', (_who, id, user, given) => {
  Storage.user = {id};
  keepUnsent(FORM, 'hers');
  closeApp();
  Storage.user = user;
  expect(takeAll()).toEqual(given);
});

it('leaves the copy of somebody else alone until she is back', () => {
  keepUnsent(FORM, 'hers');
  closeApp();
  Storage.user = {};
  expect(countUnsent(FORM)).toBe(0);
  forgetAsked();
  keepUnsent(FORM, "a guest's");
  Storage.user = {id: 1};
  expect(takeAll()).toEqual(['hers', "a guest's"]);
});

it('leaves nothing on the device after a logout, also of forms that were not opened', () => {
  FastStorage.set('UNSENT comment 9', '{"userId":1,"contents":["of an earlier start"]}');
  const release = holdUnsent(FORM, 'hers');
  userLeft();
  release();
  expect(FastStorage.getAllKeys()).toEqual([]);
});

it('gives back the text without the pictures that the device has dropped', () => {
  const lost = {uri: 'blob:lost', ratio: 1};
  const others = [
    {uri: 'memory:/kept.jpg'},
    {uri: 'https://vemalo.vn/photo.jpg'},
    {uri: 'data:,a'},
  ];
  writeBlob('memory:/kept.jpg', new Blob());
  keepUnsent(FORM, {text: 'Chào', image: lost, images: [lost, ...others]});
  closeApp();
  expect(takeAll()).toEqual([{text: 'Chào', image: null, images: others}]);
});

it('forgets what was opened when the application falls over right after a restart', () => {
  keepUnsent(FORM, 'never opened again');
  keepUnsent('comment 8', 'opened');
  noteFailure();
  closeApp();
  noteRestart();
  expect(seeUnsent('comment 8')).toBe('opened');
  noteFailure();
  closeApp();
  expect([seeUnsent('comment 8'), seeUnsent(FORM)]).toEqual([undefined, 'never opened again']);
});

it.each([
  ['is no JSON', '{"contents":['],
  ['holds no contents', 'null'],
  ['holds another kind', '{"userId":1,"contents":[{"text":5},["x"]]}'],
])('starts anew when the copy %s', (_fault, text) => {
  FastStorage.set(`UNSENT ${FORM}`, text);
  const shape = {text: ''};
  expect(seeUnsent(FORM, shape)).toBeUndefined();
  keepUnsent(FORM, {text: 'new'});
  expect(takeUnsent(FORM, shape)).toEqual({text: 'new'});
});

it('makes room for it in a full store, and goes on without a copy when there is none', () => {
  FastStorage.set('SERVER_DATA_CACHE', 'posts');
  const setItem = jest.spyOn(window.Storage.prototype, 'setItem');
  const full = () => {
    throw new Error('full');
  };
  setItem.mockImplementationOnce(full);
  keepUnsent(FORM, 'first');
  expect(FastStorage.getString('SERVER_DATA_CACHE')).toBeUndefined();
  closeApp();
  setItem.mockImplementation(full);
  keepUnsent(FORM, 'second');
  expect(takeAll()).toEqual(['first', 'second']);
  setItem.mockRestore();
});
