/*
 * Draws an exercise as its name with buttons, and holds the id of its last stored attempt in
 * state. While that is 0 the row offers a start; after that it offers the result, and a redo if
 * isAllowToRedo permits. A start hands onSubmitCallback on through directToCourseExercise. When an
 * attempt id comes back, the row emits storeAttempt and updates itself by hearing that event, just
 * as other mounted rows of the exercise do.
 */
import {memo, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {logUserInfo} from '@/analytics/events';
import type {ExerciseRecord} from '@/api/exercises/records';
import {type Id, listOf} from '@/api/records';
import {Button} from '@/components/elements/Button';
import {useAppEvent} from '@/components/hooks/useAppEvent';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {EVENT} from '@/config/constants/events';
import {EXERCISE_TYPE} from '@/config/constants/practices';
import {directToCourseExercise} from '@/navigation/routing';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Services} from '@/session/services';
import {borderBottom, Colors, Typography, theme} from '@/theme';

type ExerciseItemProps = {
  data: ExerciseRecord;
  courseId?: Id;
  courseStatus?: number;
  lessonId?: Id;
  unitId?: Id;
  isAllowToRedo?: boolean;
  haveBorderBottom?: boolean;
  /** Hears of each attempt that was started from this row, once it is stored. */
  onChangeLogId?: (passed?: boolean) => void;
};

/** The row of an exercise or a test: it starts an attempt, or shows the result of the last one. */
export const ExerciseItem = memo(function ExerciseItem({
  data,
  courseId,
  courseStatus,
  lessonId = 0,
  unitId = 0,
  isAllowToRedo = true,
  haveBorderBottom = true,
  onChangeLogId,
}: ExerciseItemProps) {
  // The first truthy log is taken, and 0 means no attempt: [0, 512, 498] gives 512. State reads
  // this on mount alone, so later changes of data.logs do not reach a row that is already shown.
  const [logId, setLogId] = useState(listOf(data.logs).find(Boolean) ?? 0);
  const id = data.id ?? 0;
  const type = data.type ?? 0;
  const name = data.name ?? '';

  /** A placement test reports a record in place of an id. */
  function onSubmitCallback(newLogId: unknown, passed?: boolean) {
    // Runs before the id is checked, so the owner also hears of a report that brings no usable id
    // and leaves the buttons as they were.
    onChangeLogId?.(passed);
    if (typeof newLogId !== 'number' || newLogId <= 0) return;
    Services.EventEmitter.emit(EVENT.storeAttempt, id, newLogId);
  }
  // The list of a course may show the same exercise in another row.
  useAppEvent(EVENT.storeAttempt, (exerciseId: number, newLogId: number) => {
    if (exerciseId === id) setLogId(newLogId);
  });

  function onPressStart() {
    // Holds back the analytics alone: without an id or a type the press still navigates, with 0 in
    // its place.
    if (id > 0 && type > 0) {
      // Both the start and the redo button come here, so the stored attempt tells which event to
      // log.
      logUserInfo(logId > 0 ? FIREBASE_LOG_EVENT.testRedo : FIREBASE_LOG_EVENT.testStart, {
        test_id: String(id),
        test_type: String(type),
        course_id: String(courseId ?? 0),
        lesson_id: String(lessonId),
        unit_id: String(unitId),
      });
    }
    directToCourseExercise(id, type, {onSubmitCallback, courseStatus, courseId, lessonId, unitId});
  }

  const onPressResult = () =>
    openBare(Screens.ResultTest, {
      exerciseLogId: logId,
      exerciseId: id,
      exerciseType: type || EXERCISE_TYPE.exercise,
      resultName: name,
    });

  // "Bắt đầu" sets labelStyle after spreading this, so its blue replaces the orange.
  const action = {style: styles.action, labelStyle: styles.orange, hitSlop: {}};
  return (
    <View role="group" aria-label={name} style={[styles.row, haveBorderBottom && styles.bordered]}>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {logId > 0 && isAllowToRedo && (
        <>
          <Button {...action} label="Làm lại" onPress={onPressStart} />
          <View style={styles.separator} />
        </>
      )}
      {logId > 0 ? (
        <Button {...action} label="Kết quả" onPress={onPressResult} />
      ) : (
        <Button {...action} label="Bắt đầu" onPress={onPressStart} labelStyle={styles.blue} />
      )}
    </View>
  );
});

/**
 * bordered follows row in the style array, so its left padding of 24 replaces 16.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingRight: 8},
  bordered: {...borderBottom, paddingLeft: 24},
  name: {...Typography['14r'], flex: 1, color: Colors.ink900},
  action: {height: 48, paddingHorizontal: 8},
  orange: {...Typography['14m'], color: theme.ORANGE_TEXT_COLOR},
  blue: {...Typography['14m'], color: theme.PRIMARY_COLOR},
  separator: {width: 1, height: 16, backgroundColor: theme.BACKGROUND_COLOR},
});
