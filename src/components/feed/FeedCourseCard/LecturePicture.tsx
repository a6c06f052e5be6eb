/*
 * Lays a pressable picture across the whole window width and, over its lower left corner, the
 * users who are watching. The users are a sibling of the touchable and come after it, so they are
 * drawn on top without being part of its label or its press area.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import type {UserWatchingItem} from '@/api/courses/records';
import {UserInLectureAnimated} from '@/components/course/UserInLectureAnimated';
import {Touchable} from '@/components/elements/Touchable';
import {Image} from '@/components/images/Image';
import {VideoIndicator} from '@/components/PostCards/VideoIndicator';
import {Colors} from '@/theme';

type LecturePictureProps = {
  source?: string;
  /** The lecture's name, read by screen readers. */
  name?: string;
  watching: UserWatchingItem[];
  isVideo: boolean;
  onPress: () => void;
};

/** The picture of a lecture, with those who are in it now passing by. */
export function LecturePicture({source, name, watching, isVideo, onPress}: LecturePictureProps) {
  // The height follows from the width at 16:9, so the space is fixed before the picture loads: 414
  // wide gives about 233.
  const {width} = useWindowDimensions();
  return (
    <View style={{width, height: (width * 9) / 16}}>
      <Touchable
        aria-label={name}
        activeOpacity={1}
        onPress={() => onPress()}
        style={StyleSheet.absoluteFill}
      >
        <Image source={source} recyclingKey={source} style={styles.picture} />
        {isVideo && <VideoIndicator size={60} />}
      </Touchable>
      {watching.length > 0 && <UserInLectureAnimated data={watching} style={styles.users} />}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {...StyleSheet.absoluteFill, backgroundColor: Colors.ink50},
  users: {position: 'absolute', left: 0, bottom: 0},
});
