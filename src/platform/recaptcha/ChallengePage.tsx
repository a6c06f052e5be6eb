import {WebView} from 'react-native-webview';
import type {ChallengePageProps} from './types';

export const ChallengePage = ({address, onMessage}: ChallengePageProps) => (
  <WebView
    source={{uri: address}}
    // The words about a page that doesn't come stand below it.
    renderError={() => <></>}
    onMessage={({nativeEvent}) => onMessage(nativeEvent.data)}
  />
);
