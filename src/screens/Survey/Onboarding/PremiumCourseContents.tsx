import {useState} from 'react';
import {FlatList, StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import {accepted} from '@/api/envelope';
import {type Id, listOf} from '@/api/records';
import {getInfoListLesson} from '@/api/survey/requests';
import {TapArea} from '@/components/elements/TapArea';
import {useLoaded} from '@/components/hooks/useLoaded';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import type {RootState} from '@/store/reducer';
import {selectCourseInfo} from '@/store/survey/selectors';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {openBanner} from '../links';
import {ListPremiumPractices} from './ListPremiumPractices';

/** What the whole course holds, group by group. */
export function PremiumCourseContents({courseId}: {courseId: Id}) {
  const info = useSelector((state: RootState) => selectCourseInfo(state, courseId));
  const lessons = useLoaded(
    async () => listOf(accepted(await getInfoListLesson(courseId))),
    courseId,
  );
  const [isCollapsed, setIsCollapsed] = useState(true);
  const [banner] = listOf(info?.secondBanner);

  return (
    <View style={styles.sheet}>
      <Text role="heading" style={styles.title}>
        Nội dung khóa học
      </Text>
      {banner ? (
        <TapArea
          role="link"
          aria-label="Tìm hiểu khóa học"
          onPress={() => openBanner(banner.urlLandingPage)}
        >
          <LinkedPicture url={banner.image} contentFit="contain" style={styles.banner} />
        </TapArea>
      ) : null}
      {lessons.hasFailed && <LoadFailedRow onRetry={lessons.retry} />}
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        initialNumToRender={3}
        data={lessons.data}
        extraData={isCollapsed}
        keyExtractor={({title}, index) => `${title}-${index}`}
        renderItem={({item}) => (
          <ListPremiumPractices
            data={item}
            isCollapsed={isCollapsed}
            onPress={() => setIsCollapsed(!isCollapsed)}
          />
        )}
        style={styles.list}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexGrow: 1,
    gap: 12,
    paddingTop: 20,
    // The last row can be scrolled clear of the support sticker.
    paddingBottom: 80,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: Colors.white400,
  },
  title: {...Typography['20b'], marginHorizontal: 16, color: Colors.ink900},
  banner: {width: Dimens.width, height: (Dimens.width - 24) * 0.3},
  list: {flexGrow: 0},
  cards: {gap: 12, paddingVertical: 4, paddingHorizontal: 16},
});
