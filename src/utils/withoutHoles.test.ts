import {withoutHoles} from './withoutHoles';

it.each([
  ['at any depth', {posts: [null, {images: ['a', null]}]}, {posts: [{images: ['a']}]}],
  ['inside other lists', [[null, {id: 1}], null], [[{id: 1}]]],
  [
    'but not from numbers, whose places count',
    {weights: [3.2, null, 3.9]},
    {weights: [3.2, null, 3.9]},
  ],
  ['and leaves fields alone', {name: null, tags: {}}, {name: null, tags: {}}],
])('takes missing entries out of lists %s', (_name, answer, whole) => {
  expect(withoutHoles(answer)).toEqual(whole);
});
