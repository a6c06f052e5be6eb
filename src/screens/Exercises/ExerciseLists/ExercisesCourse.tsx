import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import type {CourseExerciseTree} from '@/api/exercises/records';
import {listOf} from '@/api/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {TapArea} from '@/components/elements/TapArea';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {getAllEnglishExercises} from '@/store/courses/actions';
import {Colors, Typography} from '@/theme';
import {useLazyLoad} from '../useLazyLoad';
import {ExerciseList, ExercisesLessons, ExercisesUnit, type InCourse} from './sections';

/** All exercises of a course, by unit and lesson. They are loaded when the block is opened. */
export function ExercisesCourse(course: InCourse) {
  const dispatch = useDispatch();
  const [isExpanded, setIsExpanded] = useState(false);
  const traits = {course_id: String(course.courseId)};
  const {isLoading, data, hasFailed, retry} = useLazyLoad<CourseExerciseTree>(settle => {
    const onLoadDataSuccess = (loaded: CourseExerciseTree) => {
      settle({data: loaded});
      logUserInfo(FIREBASE_LOG_EVENT.listingAllTestView, traits);
    };
    const fail = () => settle({hasFailed: true});
    dispatch(getAllEnglishExercises(course.courseId, onLoadDataSuccess, fail));
  }, isExpanded);

  function onPressDropdown() {
    setIsExpanded(!isExpanded);
    logUserInfo(FIREBASE_LOG_EVENT.listingAllTestButtonClick, traits);
  }

  return (
    <>
      <TapArea aria-expanded={isExpanded} onPress={onPressDropdown} style={styles.header}>
        <Text style={styles.title}>Danh sách bài tập của khoá học</Text>
        <FontIcon name={isExpanded ? 'ic-chevron-up' : 'ic-chevron-down'} size={16} />
      </TapArea>
      {isExpanded && isLoading && <ProgressBar style={styles.loading} />}
      {isExpanded && hasFailed && <LoadFailedRow onRetry={retry} />}
      {/* The rows stay while they are hidden: they know of attempts that the loaded data lacks. */}
      {data && (
        <View style={isExpanded ? styles.sections : styles.hidden}>
          {listOf(data.units).map((unit, index) => (
            <ExercisesUnit key={unit?.id ?? index} {...course} data={unit} />
          ))}
          <ExercisesLessons {...course} data={data.lessons} />
          <ExerciseList {...course} title="Bài tập cuối khoá" data={data.exercises} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: {height: 48, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16},
  title: {...Typography['14b'], flex: 1, color: Colors.ink900},
  loading: {height: 80},
  sections: {paddingBottom: 12},
  hidden: {display: 'none'},
});
