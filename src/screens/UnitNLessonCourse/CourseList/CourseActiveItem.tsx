/*
 * Draws one course of the older list as a card with picture, badge, name and progress, and lays a
 * pin button over its corner when the course can be pinned. The card keeps no state: a tap on it
 * goes to the row rule for opening courses, while a tap on the pin is handed up to the list, which
 * does the work.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {CourseRecord} from '@/api/courses/records';
import {TapArea} from '@/components/elements/TapArea';
import {Image} from '@/components/images/Image';
import {PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {Colors} from '@/theme';
import {isLink} from '@/utils/validators';
import {CompletionBar} from '../CompletionBar';
import {card} from '../card';
import {completionOf} from '../completion';
import {openRow} from './open';

type CourseActiveItemProps = {course: CourseRecord; onPressPin: (course: CourseRecord) => void};

export function CourseActiveItem({course, onPressPin}: CourseActiveItemProps) {
  // A status other than own gets the trial badge. The badge belongs to the picture: without a
  // usable banner link a plain box of the same style holds the place, and no badge is drawn.
  const isOwned = course.status === PRACTICE_COURSE_STATUS.own;
  // The pin is a sibling of the card's tap area and not its child, so pressing it does not open
  // the course as well.
  return (
    <View>
      <TapArea onPress={() => openRow(course)} style={card.frame}>
        {isLink(course.banner) ? (
          <View>
            <Image source={course.banner} style={card.smallPicture} />
            <Text style={[card.badge, isOwned ? styles.owned : styles.tried]}>
              {isOwned ? 'Đã mua' : 'Học thử'}
            </Text>
          </View>
        ) : (
          <View style={card.smallPicture} />
        )}
        <View style={card.body}>
          <Text numberOfLines={2} style={[card.name, styles.name]}>
            {course.name}
          </Text>
          <CompletionBar percent={completionOf(course)} />
          <Text style={card.action}>Học ngay</Text>
        </View>
      </TapArea>
      {course.stickable ? (
        <TapArea
          aria-label={`Ghim ${course.name}`}
          onPress={() => onPressPin(course)}
          style={styles.pin}
        >
          <Image source={require('@assets/icons/course/ic_pin.webp')} style={styles.pinIcon} />
          <Text style={card.note}>Ghim</Text>
        </TapArea>
      ) : null}
    </View>
  );
}

/**
 * The name's minimum height keeps the bars of short and long names level, and its right margin
 * leaves room for the pin lying above it.
 */
const styles = StyleSheet.create({
  owned: {color: Colors.white500, backgroundColor: '#219653'},
  tried: {color: Colors.white500, backgroundColor: Colors.ink400},
  name: {minHeight: 44, marginRight: 40},
  pin: {
    position: 'absolute',
    top: 4,
    right: 18,
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pinIcon: {width: 20, height: 20},
});
