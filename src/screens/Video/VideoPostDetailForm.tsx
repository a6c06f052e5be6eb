import {Image} from 'expo-image';
import {memo, type ReactNode, useContext, useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {PostRecord} from '@/api/posts';
import {Touchable} from '@/components/elements/Touchable';
import {overVideo} from '@/components/feed/VideoCard/overVideo';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Avatar} from '@/components/images';
import {useLikePost} from '@/components/PostCards/PostStatistic';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {CONTENT_TYPES} from '@/config/constants/content';
import {pushModal, pushToUserProfile, showToast} from '@/navigation';
import {useNavigationContext} from '@/navigation/NavigationContext';
import {Screens} from '@/navigation/Screens';
import {showAlert} from '@/platform/alert';
import {copyText} from '@/platform/clipboard';
import {host} from '@/platform/navigation';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {Images} from '@/theme/images';
import {shareContent} from '@/utils/helpers/display';
import {iconShadow} from './iconShadow';
import {reportCopiedLink, reportedContent, reportProductsSeen} from './reports';
import type {VideoPostDetailContentProps} from './VideoPostDetailContent';
import {VideoPostFormContext} from './VideoPostFormContext';

type VideoPostDetailFormProps = VideoPostDetailContentProps & {post: PostRecord};

/** What can be done with a video post, in a column beside its text. */
export const VideoPostDetailForm = memo(function VideoPostDetailForm({
  post,
  pauseVideo,
  resumeVideo,
  analyticsTraits,
  isOpenComment,
}: VideoPostDetailFormProps) {
  const {componentId} = useNavigationContext();
  const {isValidLocationToAnswerStudentQuestion} = useContext(VideoPostFormContext);
  const {isLiked, numberLiked, toggleLiked} = useLikePost(post, FIREBASE_LOG_EVENT.postLike, {
    ...analyticsTraits,
    action: '',
    post_id: String(post.id),
    ad_id: String(post.ads?.id ?? null),
  });
  const adTraits = {
    ...analyticsTraits,
    ad_id: Number(post.ads?.id) > 0 ? post.ads?.id : null,
  };

  const openProfile = () => {
    pauseVideo();
    if (post.user) pushToUserProfile(post.user);
  };
  const openComments = () => {
    pauseVideo();
    const sheet = {
      post,
      onPressClose: resumeVideo,
      analyticsTraits: adTraits,
      isValidLocationToAnswerStudentQuestion,
    };
    pushModal(Screens.ListCommentsVideo, sheet, overVideo).catch(() => {});
  };
  const openFirst = useLatestCallback(async () => {
    // She may have gone on while the post was coming.
    if (isOpenComment && (await host.whenFree(componentId))) openComments();
  });
  useEffect(() => void openFirst(), [openFirst]);

  const copyLink = async () => {
    try {
      if (!post.url) throw new Error('No address');
      await copyText(post.url);
      showToast({message: 'Đã sao chép đường dẫn', position: 'center'});
      reportCopiedLink(post);
    } catch {
      showToast({message: 'Không sao chép được link!', position: 'center'});
    }
  };
  const share = () => {
    if (post.url) shareContent('Vemalo', '', post.url, post.url);
    else showAlert({title: 'Thông báo', message: 'Không thể chia sẻ bài viết này!'});
  };
  const openProducts = usePressDebounce(() => {
    pauseVideo();
    reportProductsSeen(post);
    const sheet = {
      products: post.products,
      onPressClose: resumeVideo,
      analyticsTraits: {...adTraits, ...reportedContent(post)},
    };
    pushModal(Screens.VideoProductsModal, sheet, overVideo).catch(() => {});
  });

  const isQuestion = post.contentType === CONTENT_TYPES.question;
  return (
    <View style={styles.column}>
      <Avatar
        aria-label={post.user?.name ?? ''}
        size={50}
        source={{uri: post.user?.avatar ?? ''}}
        onPress={openProfile}
      />
      <Action
        meaning="Thích"
        label={numberLiked}
        isPressed={isLiked}
        icon={
          isLiked ? (
            <Icon source={IconAssets.heart3} {...SIZE} fill={Colors.brandA} />
          ) : (
            picture('heart')
          )
        }
        onPress={toggleLiked}
      />
      <Action
        meaning="Bình luận"
        label={post.numberComment ?? 0}
        icon={isQuestion ? drawing(IconAssets.reply) : picture('cmt')}
        onPress={openComments}
      />
      <Action label="Sao chép" icon={picture('link')} onPress={copyLink} />
      <Action label="Chia sẻ" icon={picture('share')} onPress={share} />
      {post.products?.length ? (
        <Action label="Mua sắm" icon={drawing(IconAssets.shop2)} onPress={() => openProducts()} />
      ) : null}
    </View>
  );
});

const SIZE = {width: 36, height: 36};

const picture = (name: keyof typeof Images) => (
  <Image source={Images[name] as number} style={SIZE} />
);
const drawing = (source: typeof IconAssets.reply) => (
  <Icon source={source} {...SIZE} fill={Colors.white500} />
);

type ActionProps = {
  icon: ReactNode;
  label: string | number;
  /** What a number under the icon counts. */
  meaning?: string;
  isPressed?: boolean;
  onPress: () => void;
};

const Action = ({icon, label, meaning, isPressed, onPress}: ActionProps) => (
  <>
    <View style={styles.space} />
    <Touchable
      aria-label={meaning ? `${meaning}, ${label}` : String(label)}
      aria-pressed={isPressed}
      onPress={onPress}
      style={styles.action}
    >
      {icon}
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    </Touchable>
  </>
);

const styles = StyleSheet.create({
  column: {
    width: 80,
    alignItems: 'center',
    justifyContent: 'flex-end',
    filter: iconShadow,
    pointerEvents: 'box-none',
  },
  // Gives way on a low screen.
  space: {flexBasis: 15, flexShrink: 1},
  action: {width: 80, height: 60, alignItems: 'center', justifyContent: 'center'},
  label: {
    ...Typography['12b'],
    color: Colors.white500,
    textShadowColor: 'rgba(0, 0, 0, 0.5)',
    textShadowOffset: {width: 0, height: 1},
    textShadowRadius: 3,
  },
});
