/*
 * Draws the head of a class profile: the cover with the avatar overlapping its lower edge, then
 * the name, a shortened description and the counts. It only displays the record; a press on the
 * description is passed up, and the caller shows the full text.
 */
import {StyleSheet, Text, View} from 'react-native';
import {type ClassRecord, descriptionOf} from '@/api/classes/records';
import {Touchable} from '@/components/elements/Touchable';
import {Avatar, LazyImage} from '@/components/images';
import {MembersAndPosts} from '@/components/people/MembersAndPosts';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';

/**
 * The outer size with the ring included. The picture is smaller by the ring on both sides:
 * unscaled, 152 less twice 3 is 146.
 */
const AVATAR = scale(152);
const RING = scale(3);
/** How far the avatar reaches below the cover. */
const OVERHANG = 22;

type ClassInfoProps = {group: ClassRecord; onPressDetailDescription: () => void};

/** What a class is, and how large. */
export function ClassInfo({group, onPressDetailDescription}: ClassInfoProps) {
  // The address of the picture also serves as the avatar's owner, and both are empty when the
  // class has none.
  const avatar = group.imageAvatar?.biggest ?? '';
  const description = descriptionOf(group);
  return (
    <View>
      <View>
        <LazyImage source={{uri: group.imageCover?.biggest ?? ''}} style={styles.cover} />
        <View style={styles.avatar}>
          <Avatar owner={avatar} source={{uri: avatar}} size={AVATAR - 2 * RING} />
        </View>
      </View>
      <View style={styles.body}>
        <Text style={styles.name}>{group.name}</Text>
        {description ? (
          <Touchable onPress={onPressDetailDescription}>
            <Text numberOfLines={3} style={styles.description}>
              {description}
            </Text>
          </Touchable>
        ) : null}
        <MembersAndPosts numberUsers={group.numberUser} numberPosts={group.numberPost} />
      </View>
    </View>
  );
}

/**
 * The cover is half as high as it is wide, 200 at a width of 400. The avatar hangs below it by
 * OVERHANG, and the body starts lower by the same amount; change one without the other and the
 * name runs under the avatar or leaves a gap.
 */
const styles = StyleSheet.create({
  cover: {width: '100%', aspectRatio: 2, backgroundColor: Colors.primaryB50},
  avatar: {
    position: 'absolute',
    left: 8,
    bottom: -OVERHANG,
    padding: RING,
    borderRadius: AVATAR,
    backgroundColor: Colors.white500,
  },
  body: {gap: 8, marginTop: OVERHANG, paddingHorizontal: 16, paddingVertical: 8},
  name: {...Typography['20b'], color: Colors.ink900},
  description: {...Typography['14r'], color: Colors.ink400},
});
