/*
 * Loads one folder and lists its practices and sub-folders in the order that folderEntries works
 * out. Pressing a sub-folder opens this same screen again with the other folder's id and the same
 * course. Coming back from there loads the folder anew, so that its progress counts are current.
 * Marks for practices completed in the meantime are laid over the loaded records by practice id.
 */
import {useRef} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {PracticeFolderRecord} from '@/api/practice/records';
import {NoPractices} from '@/components/course/coursePractice/listing/DailyPracticeListing';
import {PracticeContentItem} from '@/components/course/coursePractice/listing/PracticeContentItem';
import {useNewMarks} from '@/components/course/coursePractice/listing/useNewMarks';
import {blockStyles} from '@/components/course/coursePractice/look';
import {PracticeFolderItem} from '@/components/course/coursePractice/PracticeFolderItem';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {ScreenHeader} from '@/components/elements/ScreenHeader';
import {useLoaded} from '@/components/hooks/useLoaded';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import {useComponentDidAppear} from '@/navigation/hooks';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {askWorker} from '@/store/askWorker';
import {getCourseFolderActions} from '@/store/practice/actions';
import {Colors} from '@/theme';
import {folderEntries} from './folderEntries';

const Separator = () => <View style={blockStyles.separator} />;

/** The practices of one folder of a course, and the folders inside it. */
export function PracticeFolder({
  componentId,
  folderId,
  courseId,
  courseType,
  courseStatus,
}: ScreenProps<typeof Screens.DailyPracticeFolder>) {
  const dispatch = useDispatch();
  const marks = useNewMarks();
  const course = {courseId, courseType, courseStatus};
  // askWorker supplies the success and error callbacks, which travel inside the action's payload;
  // whoever handles the action settles the load by calling one of them.
  const {data, isLoading, retry} = useLoaded(() =>
    askWorker<PracticeFolderRecord>(callbacks =>
      dispatch(getCourseFolderActions.request({folderId, ...callbacks})),
    ),
  );
  // A ref, since changing it needs no render. It is not set back, so once a sub-folder has been
  // opened, every later appearance of this screen reloads. Before that an appearance does nothing,
  // which spares a second request right after the one made on mounting.
  const hasOpenedFolder = useRef(false);
  function openFolder(id: number) {
    hasOpenedFolder.current = true;
    openBare(Screens.DailyPracticeFolder, {...course, folderId: id});
  }
  // What she has learned in there counts here.
  useComponentDidAppear(() => hasOpenedFolder.current && retry(), componentId);

  // The data is checked before isLoading, so a reload keeps the old list in view until the new
  // answer comes. The progress bar and the failure notice appear only while there is no data to
  // show.
  return (
    <View style={styles.screen}>
      <ScreenHeader title={data?.name} onBack={() => goBack(componentId)} />
      {data ? (
        <FlatList
          data={folderEntries(data)}
          keyExtractor={(_entry, index) => String(index)}
          renderItem={({item}) =>
            item.kind === 'folder' ? (
              <PracticeFolderItem data={item.folder} onPress={openFolder} />
            ) : (
              <PracticeContentItem
                {...course}
                item={item.practice}
                newMark={marks[item.practice.id ?? 0]}
                showBenefits
              />
            )
          }
          ItemSeparatorComponent={Separator}
          ListEmptyComponent={NoPractices}
          updateCellsBatchingPeriod={20}
          bounces={false}
          showsVerticalScrollIndicator={false}
        />
      ) : isLoading ? (
        <ProgressBar />
      ) : (
        <LoadFailed onRetry={retry} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.white500}});
