import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {VectorAnimation} from '@/components/elements/VectorAnimation';
import {WebPage} from '@/components/WebPage';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {Animations} from '@/theme/animations';
import {EmptyPage} from './EmptyPage';

/** A plain page, covered while it loads. */
export function WebViewLandingPage({uri = ''}: ScreenProps<typeof Screens.WebViewLandingPage>) {
  const [isLoading, setIsLoading] = useState(false);
  if (!uri) return <EmptyPage />;
  return (
    <View style={styles.page}>
      <WebPage
        uri={uri}
        onLoadStart={() => setIsLoading(true)}
        onLoadEnd={() => setIsLoading(false)}
      />
      {isLoading && (
        <View role="status" aria-label="Đang tải" style={styles.cover}>
          <VectorAnimation source={Animations.LOADING_CIRCLE_GREEN} style={styles.animation} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white500},
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white500,
  },
  animation: {width: 100, height: 100},
});
