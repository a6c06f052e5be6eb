// Video posts over the whole screen, one below the other: the opened one and more of its topic.
import {useCallback, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useBackKey} from '@/components/hooks/useBackKey';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {EVENT} from '@/config/constants/events';
import {useComponentDidAppear} from '@/navigation/hooks';
import type {ScreenProps} from '@/navigation/params';
import {popScreen} from '@/navigation/popScreen';
import type {Screens} from '@/navigation/Screens';
import {Services} from '@/session/services';
import {Colors} from '@/theme';
import {useVideoList} from './useVideoList';
import {VideoPager} from './VideoPager';

export function Videos({
  componentId,
  initialItem,
  shouldLoadPost = false,
  timeVideo,
  getTimeVideo,
  openCommentPostId,
}: ScreenProps<typeof Screens.Videos>) {
  const insets = useSafeAreaInsets();
  const [listHeight, setListHeight] = useState(0);
  const [hasAppeared, setHasAppeared] = useState(false);
  useComponentDidAppear(() => setHasAppeared(true), componentId);
  const {posts, isLoading, isFetching, hasFailed, loadNext, retry} = useVideoList(
    initialItem,
    shouldLoadPost,
  );
  const initialPostId = Number(initialItem?.id);

  const close = useCallback(() => {
    // The player that opened this one goes on from here.
    if (timeVideo?.current) Services.EventEmitter.emit(EVENT.updateTimeVideo, initialPostId);
    popScreen(componentId);
  }, [componentId, initialPostId, timeVideo]);
  useBackKey(close);

  if (hasFailed) return <LoadFailed onRetry={retry} onBack={close} />;
  return (
    <View style={[styles.screen, {paddingTop: insets.top, paddingBottom: insets.bottom}]}>
      {isLoading ? (
        <ProgressBar color={Colors.white500} />
      ) : (
        <View
          style={styles.list}
          onLayout={({nativeEvent}) => setListHeight(nativeEvent.layout.height)}
        >
          {hasAppeared && listHeight > 0 && (
            <VideoPager
              posts={posts}
              isFetching={isFetching}
              height={listHeight}
              onEndReached={loadNext}
              onPressClose={close}
              openCommentPostId={Number(openCommentPostId)}
              initialPostId={initialPostId}
              timeVideo={timeVideo}
              getTimeVideo={getTimeVideo}
              componentId={componentId}
            />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.black},
  list: {flex: 1},
});
