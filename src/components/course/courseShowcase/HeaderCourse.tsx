/*
 * Draws a white block with a tag and the course name on one line, then hands the lesson name and
 * description to `LightContent`. One boolean decides how much of the description shows: a press
 * reported by `LightContent` sets it, and the button under the text, which is there just while the
 * text is open, clears it.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Button} from '@/components/elements/Button';
import {FontIcon} from '@/components/elements/FontIcon';
import {LightContent} from '@/components/PostCards/LightContent';
import {Colors, Typography} from '@/theme';

type HeaderCourseProps = {
  /**
   * A null or missing name leaves the tag alone on its line.
   */
  courseName?: string | null;
  lessonName?: string | null;
  desc?: string | null;
};

/** What a lecture is about, under its video. */
export function HeaderCourse({courseName, lessonName, desc}: HeaderCourseProps) {
  // This belongs to the mounted component, not to a lesson: new props leave it as it is, and a
  // changed `key` from the parent starts it closed again.
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <View style={styles.frame}>
      <View style={styles.row}>
        <View style={styles.tag}>
          <FontIcon name="ic-book" size={12} color={Colors.primaryB500} />
          <Text style={styles.tagLabel}>Bài giảng</Text>
        </View>
        <Text numberOfLines={1} style={styles.course}>
          {courseName}
        </Text>
      </View>
      <LightContent
        title={lessonName}
        content={desc}
        showFull={isExpanded}
        onPress={() => setIsExpanded(true)}
        titleStyle={Typography['16b']}
      />
      {isExpanded && (
        <Button
          label="Cuộn lại"
          labelStyle={styles.link}
          onPress={() => setIsExpanded(false)}
          style={styles.collapse}
        />
      )}
    </View>
  );
}

/**
 * `course` has `flex: 1`, so the name gets the width the tag leaves and is cut after one line.
 */
const styles = StyleSheet.create({
  frame: {paddingTop: 16, paddingBottom: 8, backgroundColor: Colors.white500},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: 16},
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 11,
    backgroundColor: Colors.primaryB50,
  },
  tagLabel: {...Typography['12m'], color: Colors.primaryB500},
  course: {...Typography['12r'], flex: 1, color: Colors.ink400},
  collapse: {alignSelf: 'flex-start', marginHorizontal: 16, marginBottom: 8},
  link: {...Typography['14r'], color: Colors.primaryA500},
});
