// The card of a post with a video, which plays in its place while the list has the card in view.
import {memo, useEffect, useRef, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {shallowEqual} from 'react-redux';
import {useAnalytics} from '@/analytics';
import type {AdRecord} from '@/api/feed/records';
import {type PostRecord, usePostCard} from '@/api/posts';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {PostHeader, TextAdsArticle, usePostDirection, usePostOptions} from '@/components/PostCards';
import {isSponsoredArticle, titleOf} from '@/components/PostCards/cardText';
import {engageTraits, productTraits, sponsoredTraits} from '@/components/PostCards/cardTraits';
import {PostDeleted} from '@/components/PostCards/PostDeleted';
import {PostStatistic} from '@/components/PostCards/PostStatistic';
import type {CardTraits} from '@/components/PostCards/types';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {EVENT} from '@/config/constants/events';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import type {VideoHandle} from '@/platform/video';
import {Services} from '@/session/services';
import {Colors} from '@/theme';
import {CardText} from './CardText';
import {overVideo} from './overVideo';
import type {ListSignals} from './types';
import {VideoFrame} from './VideoFrame';

type VideoCardProps = ListSignals & {
  post: PostRecord;
  /** In the list, from 0. */
  index: number;
  /** What the list adds to the card's events. */
  analyticsTraits?: CardTraits;
  /** What pays for the card's place. */
  advertiseCampaign?: AdRecord | null;
  listName: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * The comparison looks at the post alone, field by field. A new index, style, trait or signal does
 * not redraw the card by itself; it arrives with the next change of the post.
 */
export const VideoCard = memo(
  function VideoCard(props: VideoCardProps) {
    const {post} = usePostCard(props.post);
    // A deleted post is named by its title, else by its text, else by nothing.
    if (post.hasDeleted) return <PostDeleted content={titleOf(post) || post.content || ''} />;
    // A recycled card starts anew with its next post.
    return <Card key={post.id} {...props} post={post} />;
  },
  (before, after) => shallowEqual(before.post, after.post),
);

/**
 * Everything held in refs and state here belongs to one post, since the key remounts the card when
 * the id changes.
 */
function Card({
  post,
  index,
  analyticsTraits,
  advertiseCampaign,
  listName,
  style,
  ...signals
}: VideoCardProps) {
  const analytics = useAnalytics();
  const player = useRef<VideoHandle>(null);
  // The position in seconds, shared by three parties: the frame writes it as the video plays, the
  // way to the detail screen gets both the ref and its setter, and the event handler below seeks
  // to it. As a ref it changes without a render.
  const timeVideo = useRef(0);
  // Made once by the state's initializer, so the same function serves for the life of the card.
  const [getTimeVideo] = useState(() => (seconds: number) => {
    timeVideo.current = seconds;
  });
  // Worked out at mount and then kept: later changes to the same post, to the index or to the
  // campaign do not alter what the card's events carry.
  const [traits] = useState(() => {
    const place = {index, traits: analyticsTraits, campaign: advertiseCampaign};
    return {
      engage: engageTraits(post, place),
      products: productTraits(post, place),
      ad: sponsoredTraits(post, place),
    };
  });
  const {openOptionsMenu, sharePost} = usePostOptions(
    post,
    FIREBASE_LOG_EVENT.postInstantEngage,
    traits.engage,
  );
  const {directToUserProfile, pushToDetailScreen} = usePostDirection(
    index,
    post,
    analyticsTraits,
    advertiseCampaign,
    timeVideo,
    getTimeVideo,
  );

  const open = usePressDebounce(() => pushToDetailScreen());

  // The full-screen player went on with the video, and has just closed.
  useEffect(() => {
    // Each mounted card hears the event, so the id picks the one concerned. If the position was
    // last set to 42, the event for this post seeks to 42. A post without a video has no player,
    // and the call falls away.
    const catchUp = (postId: number) => {
      if (postId === post.id) player.current?.seek(timeVideo.current);
    };
    const events = [EVENT.updateTimeVideo, EVENT.updateTimeVideoAds];
    for (const event of events) Services.EventEmitter.on(event, catchUp);
    // The same function must be given to `off` as to `on`; otherwise the handler would outlive the
    // card.
    return () => {
      for (const event of events) Services.EventEmitter.off(event, catchUp);
    };
  }, [post.id]);

  const openComments = () => {
    // A missing id becomes NaN, which is not above 0, and ends as null, as does 0. An id like '12'
    // passes the test and is handed on as it is, not as a number.
    const adId = Number(post.ads?.id) > 0 ? post.ads?.id : null;
    // `ad_id` stands last and so wins over one in the list's traits, which are copied and left
    // unchanged.
    const props = {post, analyticsTraits: {...analyticsTraits, ad_id: adId}};
    pushModal(Screens.ListCommentsVideo, props, overVideo).catch(() => {});
  };
  // Of several videos the first is shown. Without any, the header, the text and the statistics
  // still appear.
  const video = post.videos?.[0];

  return (
    <View style={[styles.card, style]}>
      <PostHeader post={post} onPressWriter={directToUserProfile} onPressOption={openOptionsMenu} />
      <CardText post={post} />
      {video && (
        <VideoFrame
          {...signals}
          video={video}
          postId={post.id}
          products={post.products ?? []}
          listName={listName}
          analyticsTraits={traits.products}
          refPlayer={player}
          getTimeVideo={getTimeVideo}
          onPress={() => open()}
          onPressShare={sharePost}
          onPressItem={action =>
            analytics.post?.(FIREBASE_LOG_EVENT.postInstantEngage, {...traits.engage, action})
          }
        />
      )}
      {post.ads && isSponsoredArticle(post) && (
        <TextAdsArticle data={post.ads} post={post} analyticsTraits={traits.ad} />
      )}
      <PostStatistic
        post={post}
        traits={traits.engage}
        currentView="video_card"
        onPressComment={openComments}
        onPressShare={sharePost}
      />
    </View>
  );
}

const styles = StyleSheet.create({card: {backgroundColor: Colors.white500}});
