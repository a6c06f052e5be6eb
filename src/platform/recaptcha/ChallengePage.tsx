import {WebView} from 'react-native-webview';
import type {ChallengePageProps} from './types';

export const ChallengePage = ({address, onMessage}: ChallengePageProps) => (
  <WebView source={{uri: address}} onMessage={({nativeEvent}) => onMessage(nativeEvent.data)} />
);
