// The members of a class; a row opens the member's profile.
import {StyleSheet, Text, View} from 'react-native';
import type {ClassMemberRecord} from '@/api/classes/records';
import {fetchClassMembers} from '@/api/classes/requests';
import {TapArea} from '@/components/elements/TapArea';
import {Avatar} from '@/components/images/Avatar';
import {PagedList} from '@/components/lists/PagedList';
import {usePagedList} from '@/components/lists/usePagedList';
import {pushToUserProfile, type ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {formatNumberInSingleLetterNotation} from '@/utils/numbers';
import {classListProps} from '../classListProps';

/**
 * All paging state lives in usePagedList; this screen only says how to read one page and how to
 * draw one row.
 */
export function ClassMembers({classId}: ScreenProps<typeof Screens.ClassMembers>) {
  // The class id is the key of the list, which ties the loaded pages to one class.
  const members = usePagedList({
    key: classId,
    endsOn: 'emptyPage',
    // The offset and limit are chosen by the list and passed on unchanged.
    load: ({offset, limit}) => fetchClassMembers({classId, offset, limit}),
  });
  // The shared class list props are spread first, so the renderItem given here would win over one
  // of the same name among them.
  return (
    <PagedList<ClassMemberRecord>
      {...classListProps(members, {type: 'user', label: 'Chưa có học viên nào!'})}
      renderItem={({item}) => <ClassMemberItem {...item} />}
    />
  );
}

/**
 * The record is spread over the props, so the names taken here must match its fields. A missing
 * avatar becomes an empty uri and a missing post count is formatted as 0. The id serves twice, as
 * the owner of the avatar and as the target of the press.
 */
const ClassMemberItem = ({id, name, avatar, numberPost}: ClassMemberRecord) => (
  <TapArea onPress={() => pushToUserProfile({id})} style={styles.row}>
    <Avatar owner={id} source={{uri: avatar ?? ''}} size={36} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text style={styles.count}>
        {formatNumberInSingleLetterNotation(numberPost ?? 0)} bài viết
      </Text>
    </View>
  </TapArea>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.ink100,
    backgroundColor: Colors.white500,
  },
  texts: {flex: 1},
  name: {...Typography['14m'], color: Colors.ink900},
  count: {...Typography['12r'], color: Colors.ink400},
});
