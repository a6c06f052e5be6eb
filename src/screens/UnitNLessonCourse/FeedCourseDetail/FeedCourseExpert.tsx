/*
 * Introduces the experts of a course in a row that scrolls sideways, between a fixed invitation to
 * ask and a strip about how many have asked. It holds no state and makes no request: the experts
 * come in as a list, and pressing a card opens that person's profile by id.
 */
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {CourseExpert} from '@/api/courses/records';
import {box} from '@/components/course/courseShowcase/box';
import {TapArea} from '@/components/elements/TapArea';
import {getUserIndicator} from '@/components/elements/UserIndicator';
import {Avatar} from '@/components/images/Avatar';
import {pushToUserProfile} from '@/navigation';
import {Colors, Typography} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';
import {Dimens, scale} from '@/utils/scaling';

/**
 * The id serves as both the key and the profile to open, so it has to be unique within the list.
 * An empty list leaves the row empty but still draws the heading, the invitation and the strip.
 * The portrait is hidden from screen readers, which get the label and the name as text instead.
 */
export const FeedCourseExpert = ({data}: {data: CourseExpert[]}) => (
  <View style={box.frame}>
    <Text role="heading" style={box.title}>
      Đội ngũ Chuyên gia, Giảng viên
    </Text>
    <Text style={styles.intro}>
      Mẹ có thắc mắc, băn khoăn trong quá trình học? Để lại câu hỏi ngay để được các chuyên gia giải
      đáp
    </Text>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {data.map(({id, avatar, type, label, name}) => (
        <TapArea key={id} onPress={() => pushToUserProfile({id})} style={styles.card}>
          <View aria-hidden style={styles.portrait}>
            <Avatar
              source={{uri: avatar}}
              size={scale(50)}
              indicator={getUserIndicator(type).indicate}
            />
          </View>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.name}>{name}</Text>
        </TapArea>
      ))}
    </ScrollView>
    <View style={styles.strip}>
      <IconAssets.chat width={20} height={20} fill={Colors.primaryA500} />
      <Text style={styles.stripText}>
        <Text style={Typography['12b']}>36.4k</Text> mẹ đã hỏi - Kích hoạt VIP để được sử dụng dịch
        vụ
      </Text>
    </View>
  </View>
);

/**
 * The card width lets three cards fit and the fourth peek in, hinting that the row scrolls. On a
 * screen 380 wide a card is (380 - 80) / 3 = 100; padding 16, three cards and three gaps of 16 put
 * the fourth at 364, leaving 16 of it visible. Changing the gap or the padding means changing the
 * 80 as well. The portrait ignores touches so that they reach the card around it.
 */
const styles = StyleSheet.create({
  intro: {...Typography['14r'], marginHorizontal: 16, color: Colors.ink400},
  row: {gap: 16, paddingHorizontal: 16},
  card: {width: (Dimens.width - 80) / 3, alignItems: 'center'},
  portrait: {marginBottom: 6, pointerEvents: 'none'},
  label: {...Typography['12r'], textAlign: 'center', color: Colors.ink400},
  name: {...Typography['12b'], textAlign: 'center', color: Colors.ink900},
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    padding: 10,
    borderRadius: 8,
    backgroundColor: Colors.primaryB50,
  },
  stripText: {...Typography['12r'], flex: 1, color: Colors.ink900},
});
