/*
 * Shows a child's photo or an invitation to add one, and runs the change of it from picking to
 * storing. A picked photo appears at once from its local address while the store action uploads
 * it. When the upload has succeeded, the same address is written into the cached feed data, so
 * other readers of today's feed see it without a new request.
 */
import {useQueryClient} from '@tanstack/react-query';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {FeedCourseData} from '@/api/feed/records';
import {ProgressBar} from '@/components/elements';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Image} from '@/components/images/Image';
import {pickPhoto} from '@/navigation/pickPhoto';
import {uploadBabyAvatar} from '@/store/family/actions';
import {Colors, Typography} from '@/theme';
import {feedCourseKeys} from './useFeedCourse';

type InfancyAvatarProps = {image?: string | null; babyId: number};

/** The child's photo; a tap lets the parent choose another one. */
export function InfancyAvatar({image, babyId}: InfancyAvatarProps) {
  // It keeps the first photo that it was given, as long as that can be shown: one that was picked
  // in an earlier run may have an address that is gone.
  const [kept, setKept] = useState(image);
  // The kept photo wins over the prop, so a later change of the prop is not shown while one is
  // kept. If loading fails, the kept one is dropped and the current prop takes its place.
  const picture = kept ?? image;
  const [isUploading, setIsUploading] = useState(false);
  const dispatch = useDispatch();
  const queryClient = useQueryClient();

  const change = usePressDebounce(async () => {
    const photo = await pickPhoto();
    // Leaving the picker without a photo ends here, before any state has changed.
    if (!photo) return;
    setKept(photo.uri);
    // The flag disables the touch area, so no second upload can start during the first. Only the
    // callback below clears it, which means that the action has to call back on success and on
    // failure alike.
    setIsUploading(true);
    dispatch(
      uploadBabyAvatar(photo, babyId, isStored => {
        // Runs for both outcomes. A failed upload stops on the next line and leaves the cache
        // alone; a stored one replaces the cached object by a copy with the new photo. If nothing
        // is cached yet, the updater returns that empty value and creates no entry.
        setIsUploading(false);
        if (!isStored) return setKept('');
        queryClient.setQueryData<FeedCourseData | null>(
          feedCourseKeys.today,
          today => today && {...today, photo: photo.uri},
        );
      }),
    );
  });

  return (
    <Touchable
      aria-label="Ảnh con"
      aria-busy={isUploading}
      disabled={isUploading}
      onPress={() => change()}
      style={styles.circle}
    >
      {picture ? (
        <>
          <Image source={picture} onError={() => setKept(undefined)} style={styles.circle} />
          <View style={styles.badge}>
            <FontIcon name="ic-camera" size={16} color={Colors.white500} />
          </View>
        </>
      ) : (
        <>
          <FontIcon name="ic-camera" size={32} color={Colors.white500} />
          <Text style={styles.invitation}>Ảnh con</Text>
        </>
      )}
      {isUploading && <ProgressBar color={Colors.white500} style={styles.uploading} />}
    </Touchable>
  );
}

const SIZE = 90;

/**
 * The circle style serves both the touch area and the image, so they coincide. It does not clip
 * its children, which is why the uploading layer rounds its own corners.
 */
const styles = StyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: Colors.primaryB100,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 28,
    height: 28,
    borderRadius: 14,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  invitation: {...Typography['12m'], color: Colors.ink900},
  uploading: {
    ...StyleSheet.absoluteFill,
    borderRadius: SIZE / 2,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});
