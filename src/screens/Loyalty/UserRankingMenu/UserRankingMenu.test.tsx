import {screen} from '@testing-library/react';
import {request} from '@/api/request';
import {raise} from '@/navigation/fakeHost';
import {initializeStore} from '@/store';
import {anAnswer, aRefusal} from '@/testing/builders';
import {renderScreen} from '@/testing/renderScreen';
import {UserRankingMenu} from '.';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/request');

const communityLevel = {pointToNextLevel: 58};

it.each([
  ['the level', anAnswer({point: 442, communityLevel}), communityLevel],
  ['null after a refusal', aRefusal(), null],
])('hands back %s when it disappears', async (_case, answer, level) => {
  jest.mocked(request).mockResolvedValue(answer);
  const callbackUpdateRank = jest.fn();
  renderScreen(<UserRankingMenu componentId="hub" callbackUpdateRank={callbackUpdateRank} />, {
    store: initializeStore(),
  });
  await screen.findByText('Bảng xếp hạng');

  raise('disappeared', {componentId: 'another'});
  raise('disappeared', {componentId: 'hub'});
  expect(callbackUpdateRank.mock.calls).toEqual([[level]]);
});
