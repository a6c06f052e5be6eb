// The folders into which the lectures of a daily-practice course are sorted.
import {FlatList, StyleSheet, Text, View} from 'react-native';
import {fetchCourseFolders} from '@/api/courses/folders';
import type {CourseFolder} from '@/api/courses/records';
import {listOf} from '@/api/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {FontIcon} from '@/components/elements/FontIcon';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {TapArea} from '@/components/elements/TapArea';
import {useLoaded} from '@/components/hooks/useLoaded';
import {Image} from '@/components/images/Image';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import type {ScreenProps} from '@/navigation';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';

/**
 * The screen has four outcomes: progress while the request runs, a retry when it brings nothing, a
 * message when the course has no folders, and otherwise one row for each folder.
 */
export function CourseFolders({
  courseId,
  courseType,
  courseStatus,
}: ScreenProps<typeof Screens.CourseFolders>) {
  const folders = useLoaded(() => fetchCourseFolders(courseId), courseId);
  // Loading is tested before the data, so that a list which has not arrived yet is not taken for a
  // failed one.
  if (folders.isLoading) return <ProgressBar />;
  // A refusal brings no list.
  if (!folders.data) return <LoadFailed onRetry={folders.retry} />;
  // Just the folder id comes from the pressed row. The course's id, type and status are handed on
  // from this screen's own props, as the folder records are not asked for them.
  const open = (folderId: number) =>
    openBare(Screens.DailyPracticeFolder, {folderId, courseId, courseType, courseStatus});
  // An answer with no folders is no failure: it passes the check above and ends in the list's own
  // empty message, without a retry.
  return (
    <FlatList
      data={listOf(folders.data)}
      keyExtractor={folder => String(folder.id)}
      renderItem={({item}) => <FolderRow folder={item} onPress={() => open(item.id)} />}
      ListEmptyComponent={<EmptyList type="product" label="Không có bài giảng nào!" />}
      bounces={false}
      showsVerticalScrollIndicator={false}
    />
  );
}

/**
 * The row knows nothing of navigation and gets its press handler ready made. An empty image
 * address is turned into undefined, and an empty description draws no text at all, so the name
 * then stands alone in the middle of the row's height.
 */
const FolderRow = ({folder, onPress}: {folder: CourseFolder; onPress: () => void}) => (
  <TapArea onPress={onPress} style={styles.row}>
    {/* It draws vector pictures as well as bitmaps. */}
    <Image source={folder.image || undefined} contentFit="contain" style={styles.icon} />
    <View style={styles.texts}>
      <Text style={styles.name}>{folder.name}</Text>
      {folder.description ? <Text style={styles.description}>{folder.description}</Text> : null}
    </View>
    <FontIcon name="ic-chevron-right" size={14} color={Colors.ink400} style={styles.chevron} />
  </TapArea>
);

/**
 * The texts take the width left between the 20-point icon and the 24-point chevron, so a long name
 * wraps instead of pushing the chevron out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.ink50,
  },
  icon: {width: 20, height: 20, borderRadius: 4},
  texts: {flex: 1},
  name: {...Typography['16m'], color: Colors.ink900},
  description: {...Typography['14r'], color: Colors.ink400},
  chevron: {width: 24, height: 24, borderRadius: 12, backgroundColor: Colors.black200},
});
