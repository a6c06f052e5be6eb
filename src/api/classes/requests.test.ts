/*
 * Checks how two reads of classes treat unusual answers, with request mocked so that nothing goes
 * out. Missing or odd data gives an empty list of classes, but a refused page of posts must
 * reject.
 */
import {anAnswer, aRefusal} from '@/testing/builders';
import {request} from '../request';
import {fetchClassExplore, fetchClassPosts} from './requests';

jest.mock('../request');

const send = request as jest.Mock;
/**
 * Gives the ids 0, 1 and 2, of which 0 and 2 are joined.
 */
const groups = [1, 0, 1].map((isFollow, id) => ({id, isFollow}));

it.each([
  [
    [
      {id: 5, groups: [{id: 9, isFollow: 1}]},
      {id: 6, groups},
    ],
    [0, 2],
  ],
  [[{id: 5, groups}], []],
  [[{id: 6, groups: null}], []],
  [{}, []],
])('finds the joined classes in %j', async (data, ids) => {
  send.mockResolvedValue(anAnswer(data));
  expect((await fetchClassExplore()).map(({id}) => id)).toEqual(ids);
});

it('does not take a refused page of posts for the last one', async () => {
  send.mockResolvedValue(aRefusal('Không được'));
  await expect(fetchClassPosts({classId: 1, offset: 20, limit: 20})).rejects.toThrow();
});
