/*
 * Draws one class as a pressable row with its picture, name, optional description and counts, and
 * pushes the profile of that class when pressed. The row keeps no state: everything shown comes
 * from the record it is given, and only the id travels on to the next screen.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {type ClassRecord, descriptionOf} from '@/api/classes/records';
import {TapArea} from '@/components/elements/TapArea';
import {Thumbnail} from '@/components/images/Thumbnail';
import {MembersAndPosts} from '@/components/people/MembersAndPosts';
import {component, Navigation} from '@/navigation';
import {noTopBar} from '@/navigation/options';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import {Colors, Typography} from '@/theme';

/** The bottom tabs stay in view under a class. */
function openClass(classId: number) {
  // The profile gets just the id and reads the class by itself, so a stale row cannot pass old
  // fields on.
  const screen = component(Screens.ClassProfile, {topBar: noTopBar}, {classId});
  // The push goes to the stack that is current at the moment of the press, not at render. A
  // rejected push is dropped, which leaves the user on the list.
  Navigation.push(Storage.currentScreenStackId, screen).catch(() => {});
}

/**
 * With memo a row renders again only when its record is another object, so a class changed in
 * place would keep showing its old values.
 */
export const ClassExploreItem = memo(function ClassExploreItem({group}: {group: ClassRecord}) {
  const description = descriptionOf(group);
  return (
    <TapArea onPress={() => openClass(group.id)} style={styles.row}>
      <View style={styles.top}>
        <Thumbnail uri={group.imageAvatar?.bigger} size={48} style={styles.picture} />
        <Text numberOfLines={2} style={styles.name}>
          {group.name}
        </Text>
      </View>
      {description ? (
        <Text numberOfLines={2} style={styles.description}>
          {description}
        </Text>
      ) : null}
      <MembersAndPosts numberUsers={group.numberUser} numberPosts={group.numberPost} />
    </TapArea>
  );
});

const styles = StyleSheet.create({
  row: {
    gap: 8,
    marginHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.ink100,
  },
  top: {flexDirection: 'row', alignItems: 'center', gap: 12},
  picture: {borderRadius: 14},
  name: {...Typography['16m'], flex: 1, color: Colors.ink900},
  description: {...Typography['14r'], color: Colors.ink400},
});
