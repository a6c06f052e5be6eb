import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {usePostCard} from '@/api/posts';
import {useHasHidden} from '@/api/posts/useHasHidden';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Deleted, HIDDEN_POST} from '@/components/placeholders/Deleted';
import {Video} from '@/platform/video';
import {Colors, theme} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {isNullOrEmpty} from '@/utils/validators';
import {iconShadow} from './iconShadow';
import {PlayControl} from './PlayControl';
import {Progress} from './Progress';
import {type PlaybackOptions, useVideoPlayback} from './useVideoPlayback';
import {VideoPostDetailContent} from './VideoPostDetailContent';
import {VideoPostDetailHeader} from './VideoPostDetailHeader';

export type VideoPostDetailItemProps = PlaybackOptions & {
  /** The page may hold its video. */
  load: boolean;
  /** The post is known by its id only, and the rest is being loaded. */
  isComing: boolean;
  width: number;
  height: number;
  onPressClose: () => void;
  /** Opens the comments as soon as the page is built. */
  isOpenComment: boolean;
};

/** One page of the video feed. */
export const VideoPostDetailItem = memo(function VideoPostDetailItem(
  props: VideoPostDetailItemProps,
) {
  const {post, width, height, onPressClose} = props;
  const {post: current} = usePostCard(isNullOrEmpty(post) ? undefined : post);
  const isHidden = useHasHidden(post);
  if (current && !current.hasDeleted && !isHidden) return <VideoPage {...props} />;
  return (
    <View style={{width, height}}>
      <Deleted
        {...(isHidden && HIDDEN_POST)}
        onPressBack={onPressClose}
        containerStyle={styles.deleted}
        titleStyle={styles.deletedText}
        contentStyle={styles.deletedText}
      />
    </View>
  );
});

function VideoPage({
  load,
  isComing,
  width,
  height,
  onPressClose,
  isOpenComment,
  ...options
}: VideoPostDetailItemProps) {
  const {post, analyticsTraits} = options;
  const playback = useVideoPlayback(options);
  const {video, events, position, duration, paused, isLoading} = playback;
  const press = usePressDebounce(playback.togglePlay);
  const source = post.videos?.[0];

  return (
    <View
      onStartShouldSetResponderCapture={() => {
        playback.stay();
        return false;
      }}
      style={[styles.page, {width, height}]}
    >
      <View style={styles.player}>
        {load && source?.url ? (
          <Video
            ref={video}
            uri={source.url}
            poster={source.thumbnail}
            paused={paused}
            isOutOfView={!options.active}
            allowsExternalPlayback
            {...events}
            style={StyleSheet.absoluteFill}
          />
        ) : null}
        {(source?.url ? isLoading : isComing) && (
          <ProgressBar color={Colors.white500} style={styles.spinner} />
        )}
        <Touchable
          aria-label={paused ? 'Phát' : 'Tạm dừng'}
          activeOpacity={1}
          onPress={() => press()}
          style={[styles.cover, styles.centre]}
        >
          {!isLoading && paused && <Icon source={IconAssets.play} width={62} height={62} />}
        </Touchable>
        <VideoPostDetailContent
          post={post}
          isComing={isComing}
          analyticsTraits={analyticsTraits}
          pauseVideo={playback.pauseVideo}
          resumeVideo={playback.resumeVideo}
          onReading={playback.setIsReading}
          isOpenComment={isOpenComment}
        />
        <VideoPostDetailHeader
          post={post}
          isComing={isComing}
          analyticsTraits={analyticsTraits}
          onPressClose={onPressClose}
        />
      </View>
      <Progress duration={duration} progress={position} />
      <PlayControl progress={position} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {overflow: 'hidden', backgroundColor: Colors.black},
  player: {flex: 1},
  cover: StyleSheet.absoluteFill,
  spinner: {...StyleSheet.absoluteFill, filter: iconShadow},
  centre: {alignItems: 'center', justifyContent: 'center'},
  deleted: {paddingTop: 0, paddingBottom: 0},
  deletedText: {color: theme.PRIMARY_COLOR},
});
