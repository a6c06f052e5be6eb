import {memo, useCallback, useEffect, useEffectEvent, useMemo, useRef, useState} from 'react';
import {FlatList, useWindowDimensions, View, type ViewToken} from 'react-native';
import type {PostRecord} from '@/api/posts';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {paging, usePageTurning} from './paging';
import {VideoPostDetailItem, type VideoPostDetailItemProps} from './VideoPostDetailItem';

type SharedProps = Pick<
  VideoPostDetailItemProps,
  'height' | 'onPressClose' | 'initialPostId' | 'timeVideo' | 'getTimeVideo' | 'componentId'
>;

type VideoPagerProps = SharedProps & {
  posts: readonly PostRecord[];
  /** More of the posts is on its way. */
  isFetching: boolean;
  /** At most once for each length of the list. */
  onEndReached: () => void;
  openCommentPostId: number;
};

const HALF_VISIBLE = {itemVisiblePercentThreshold: 50};

/** One video a screen height. The one in view plays, it and its neighbours hold a video. */
export function VideoPager({
  posts,
  isFetching,
  onEndReached,
  openCommentPostId,
  ...shared
}: VideoPagerProps) {
  const {width} = useWindowDimensions();
  const {height} = shared;
  const list = useRef<FlatList<PostRecord>>(null);
  usePageTurning(list);
  const [activeIndex, setActiveIndex] = useState(0);

  const onViewableItemsChanged = useCallback(({viewableItems}: {viewableItems: ViewToken[]}) => {
    const [first] = viewableItems;
    if (first?.isViewable && first.index !== null) setActiveIndex(first.index);
  }, []);

  const stayInPlace = useEffectEvent(() => {
    list.current?.scrollToIndex({index: activeIndex, animated: false});
  });
  // A phone's list keeps its offset when its pages grow with the hidden status bar.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => stayInPlace(), [height]);

  const moveOn = useLatestCallback(() => {
    const index = activeIndex + 1;
    if (index < posts.length) list.current?.scrollToIndex({index});
  });

  const reportedLength = useRef(0);
  const reachEnd = () => {
    if (reportedLength.current === posts.length) return;
    reportedLength.current = posts.length;
    onEndReached();
  };

  return (
    <FlatList
      ref={list}
      {...paging.list}
      {...dragHidesKeyboard}
      data={posts}
      keyExtractor={({id}) => String(id)}
      renderItem={({item, index}) => (
        <View style={paging.page}>
          <Page
            {...shared}
            width={width}
            post={item}
            index={index}
            active={index === activeIndex}
            load={Math.abs(index - activeIndex) <= 1}
            isComing={isFetching && !item.videos}
            isOpenComment={item.id === openCommentPostId}
            onLeftAlone={moveOn}
          />
        </View>
      )}
      getItemLayout={(_, index) => ({length: height, offset: height * index, index})}
      viewabilityConfig={HALF_VISIBLE}
      onViewableItemsChanged={onViewableItemsChanged}
      onEndReached={reachEnd}
      onEndReachedThreshold={0.5}
      scrollEventThrottle={16}
      initialNumToRender={1}
      maxToRenderPerBatch={4}
      removeClippedSubviews={false}
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
    />
  );
}

type PageProps = Omit<VideoPostDetailItemProps, 'analyticsTraits'> & {index: number};

const Page = memo(function Page({index, ...item}: PageProps) {
  const {id = null, type = null} = item.post.ads ?? {};
  const analyticsTraits = useMemo(
    () => ({ad_id: id, ad_type: type, tab_name: null, box_name: null, position: index + 1}),
    [id, type, index],
  );
  return <VideoPostDetailItem {...item} analyticsTraits={analyticsTraits} />;
});
