/*
 * Draws one post of the upload queue as the card it will become. The status found under the
 * entry's id decides what is seen: a veiled card under a header while the upload runs or has
 * failed, the plain card once the post is created, and nothing when the list below already has it.
 * The header in turn picks a retry button, a bar or a spinner from the same status. A retry hands
 * the entry's own data back to the store's upload action.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {PostRecord} from '@/api/posts/records';
import {Button} from '@/components/elements/Button';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {PostCard} from '@/components/PostCards';
import {uploadPost} from '@/store/uploads/actions';
import type {UploadingPostEntry} from '@/store/uploads/slices';
import type {UploadStatus} from '@/store/uploads/status';
import {Colors, Typography} from '@/theme';
import {useUploadStatus} from './useUploadStatus';

type UploadingPostItemProps = {data: UploadingPostEntry; index: number; listReadAt?: number};

/** A post on its way: veiled and under a header until the service has created it. */
export const UploadingPostItem = memo(function UploadingPostItem({
  data: {id, postUpload, assets, assetType, written, expectOutput},
  index,
  listReadAt = 0,
}: UploadingPostItemProps) {
  const dispatch = useDispatch();
  const status = useUploadStatus(id);
  const isCreated = status.uploadState === 'onSuccess';
  const post = isCreated ? status.post : (expectOutput as PostRecord);
  // A created post gives way once the list below was read at its creation or later. Created at
  // 500, it still shows with a list read at 499 and is gone with one read at 500, so that it does
  // not stand there twice. An entry without an expected post draws nothing until it is created.
  if (!post || (isCreated && status.at <= listReadAt)) return null;

  // The entry's id goes along as the last argument. It is the id that the status above is read by.
  const retry = () =>
    dispatch(uploadPost(postUpload, assets, assetType, undefined, {pushNotify: true, written}, id));

  // While the header is absent, `false` holds its place among the children, so the card keeps its
  // position and React updates it instead of mounting it anew when the upload ends.
  return (
    <View>
      {!isCreated && <UploadHeader status={status} onRetry={retry} />}
      <View style={!isCreated && styles.veiled}>
        <PostCard post={post} index={index} listName="" analyticsTraits={{}} isUploadingPost />
      </View>
    </View>
  );
});

/**
 * Failure and progress have a look of their own; any other state falls through to the spinner. A
 * created post does not get here, as the caller leaves the header out.
 */
function UploadHeader({status, onRetry}: {status: UploadStatus; onRetry: () => void}) {
  if (status.uploadState === 'onFailure') {
    return (
      <Button
        icon="ic-alert-triangle"
        iconSize={20}
        iconColor={Colors.red500}
        label="Tải lên thất bại. Bấm để thử lại!"
        labelStyle={[styles.text, styles.failure]}
        onPress={onRetry}
        style={styles.header}
      />
    );
  }
  // The progress is taken as a percentage, both for the screen reader and for the bar: 40 fills
  // 40% of the track.
  if (status.uploadState === 'onProgress') {
    return (
      <View style={styles.header}>
        <View
          role="progressbar"
          aria-label="Đang tải lên"
          aria-valuenow={status.progress}
          style={styles.track}
        >
          <View style={[styles.filled, {width: `${status.progress}%`}]} />
        </View>
      </View>
    );
  }
  return (
    <View role="status" style={styles.header}>
      <ProgressBar size={20} style={styles.spinner} />
      <Text style={styles.text}>Sắp hoàn tất...</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.black200,
    backgroundColor: Colors.white500,
  },
  spinner: {width: 20},
  text: {...Typography['14m'], color: Colors.ink900},
  failure: {color: Colors.red500},
  track: {flex: 1, height: 6, borderRadius: 3, backgroundColor: Colors.ink50},
  filled: {height: 6, borderRadius: 3, backgroundColor: Colors.primaryA500},
  veiled: {opacity: 0.5, pointerEvents: 'none'},
});
