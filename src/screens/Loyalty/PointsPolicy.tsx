/*
 * Shows a web page, found at the address in the screen's props, with a progress bar laid over it
 * until the page has loaded or failed. Messages sent by the page reach a handler outside the
 * component, which acts on one type alone.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {WebPage} from '@/components/WebPage';
import type {PageMessage} from '@/components/WebPage/messages';
import type {ScreenProps} from '@/navigation';
import {useOwnTopBar} from '@/navigation/hooks';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {page} from './shared/look';

const TITLE = 'Nội dung chương trình';

function onMessage({type}: PageMessage) {
  if (type === 'pressBack') openTitled(Screens.ExchangeGifts, 'Học tập - đổi quà');
}

/** The rules of the learning points, a page of the courses' web site. */
export function PointsPolicy({componentId, uri}: ScreenProps<typeof Screens.PointsPolicy>) {
  const [isLoading, setIsLoading] = useState(true);
  useOwnTopBar(TITLE, componentId);

  // The hooks stand above this return because React needs them to run in the same order on each
  // render, with or without an address.
  if (!uri) return <EmptyList type="picture" style={page} />;
  // A failed load ends the progress bar as well, or it would cover the web view for good.
  const endLoading = () => setIsLoading(false);
  return (
    <View style={page}>
      <WebPage
        uri={uri}
        title={TITLE}
        cache="fresh"
        autoplay
        onLoadEnd={endLoading}
        onLoadFailed={endLoading}
        onMessage={onMessage}
      />
      {isLoading && <ProgressBar style={[page, StyleSheet.absoluteFill]} />}
    </View>
  );
}
