/*
 * Loads one post and decides what stands on the screen: a notice that it is gone, the post itself,
 * a loading state or a failure with a retry. It also supplies what PostView can't do alone, namely
 * closing the screen and reading the post and its comments anew. Comments are refreshed on a pull
 * and whenever the application becomes active again.
 */
import {useQueryClient} from '@tanstack/react-query';
import {useCallback, useEffect, useState} from 'react';
import {AppState, Keyboard, StyleSheet} from 'react-native';
import {usePostDetail} from '@/api/posts';
import {useHasHidden} from '@/api/posts/useHasHidden';
import {commentKeys} from '@/components/comments/cache/keys';
import {useAndroidBackHandler} from '@/components/hooks/useAndroidBackHandler';
import {Deleted, HIDDEN_POST} from '@/components/placeholders/Deleted';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {Loading} from '@/components/placeholders/Loading';
import type {ScreenProps} from '@/navigation';
import {popScreen} from '@/navigation/popScreen';
import type {Screens} from '@/navigation/Screens';
import {isNullOrEmpty} from '@/utils/validators';
import {PostView} from './PostView';
import {engagementTraits, type SourceTraits} from './reports';

/** Gives the way to read the comments anew. Other people write while the application is in the background. */
function useFreshComments(postId = 0) {
  const client = useQueryClient();
  const refresh = useCallback(
    () => client.invalidateQueries({queryKey: commentKeys.all(postId)}),
    [client, postId],
  );
  // A new post id gives a new refresh, so the old listener is removed before another one is added.
  useEffect(() => {
    const changes = AppState.addEventListener('change', state => {
      if (state === 'active') refresh();
    });
    return () => changes.remove();
  }, [refresh]);
  return refresh;
}

/** One post in full, with its comments. */
export function PostDetail(props: ScreenProps<typeof Screens.PostDetail>) {
  const {postId, componentId, analyticsTraits} = props;
  const source = analyticsTraits as SourceTraits | undefined;
  const {post, isLoading, isMissing, refetch} = usePostDetail(postId, source?.source_tab_name);
  // Worked out once, from the post as it is at the first draw, which may still be undefined. Later
  // refetches leave these traits as they are.
  const [engagement] = useState(() => engagementTraits(post, source));
  const refreshComments = useFreshComments(post?.id);
  const isHidden = useHasHidden(post);

  // Serves both the back buttons on the screen and Android's own; the latter needs the true to
  // know that the press is handled.
  const close = useCallback(() => {
    Keyboard.dismiss();
    popScreen(componentId);
    return true;
  }, [componentId]);
  useAndroidBackHandler(close, componentId);

  // Comes before the check for content, because a deleted or hidden post may still have its data.
  // A missing post counts as gone only when there is nothing to show for it.
  if (post?.hasDeleted || isHidden || (isMissing && isNullOrEmpty(post))) {
    return (
      <Deleted {...(isHidden && HIDDEN_POST)} onPressBack={close} containerStyle={styles.deleted} />
    );
  }
  // The key mounts PostView anew for another post, so its scroll flags and form don't carry over.
  if (post && !isNullOrEmpty(post)) {
    return (
      <PostView
        key={post.id}
        post={post}
        params={props}
        source={source}
        engagement={engagement}
        onPressBack={close}
        onRefresh={() => {
          // The comments sit under query keys of their own, so reading the post again wouldn't
          // renew them.
          refetch();
          refreshComments();
        }}
      />
    );
  }
  // Reached only without a post to show, so a refetch in the background doesn't replace the text
  // with a spinner.
  if (isLoading) return <Loading onBack={close} />;
  return <LoadFailed onRetry={() => refetch()} onBack={close} />;
}

// The screen already begins below the status bar.
const styles = StyleSheet.create({deleted: {paddingTop: 0}});
