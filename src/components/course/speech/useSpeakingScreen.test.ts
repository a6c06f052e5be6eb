import {renderHook, waitFor} from '@testing-library/react';
import {requestSpeechConfigs} from '@/config/remoteConfig';
import {Storage} from '@/session/Storage';
import {useSpeakingScreen} from './useSpeakingScreen';

jest.mock('@/config/remoteConfig', () => ({requestSpeechConfigs: jest.fn()}));
jest.mock('./requestPermission', () => ({requestPermission: jest.fn()}));
jest.mock('./VoiceRecognizerService', () => ({VoiceRecognizerService: {release: jest.fn()}}));

function openWithKey(apiKey: string) {
  jest.mocked(requestSpeechConfigs).mockReset().mockRejectedValue(new Error('No connection'));
  Object.assign(Storage, {speechModuleConfigs: {speechace: {apiKey}}});
  return renderHook(useSpeakingScreen).result;
}

it.each(['', '  '])('waits for the settings while the key is "%s", even in vain', async key => {
  const mayLoad = openWithKey(key);
  expect(mayLoad.current).toBe(false);
  await waitFor(() => expect(mayLoad.current).toBe(true));
});

it('lets the content load at once when the key is known', () => {
  expect(openWithKey('key').current).toBe(true);
  expect(requestSpeechConfigs).not.toHaveBeenCalled();
});
