// All levels: a strip of their badges over a pager of what each one brings.
import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {CommunityLevel} from '@/api/loyalty/records';
import {listOf} from '@/api/records';
import {PressableScale} from '@/components/elements/PressableScale';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Picture} from '@/components/images/Picture';
import {borderTop, Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {isLink} from '@/utils/validators';
import {ACCENT, quietList} from '../shared/look';

/** Half a tile at the edge shows that the strip scrolls. */
const MOST_TILES_IN_VIEW = 4.5;

/**
 * The tile is told how many levels there are, since its width depends on that and not only on its
 * own level.
 */
type RankingLevelItemProps = {
  index: number;
  name?: string | null;
  image?: string | null;
  numberOfLevel: number;
  selected: boolean;
  onPress: (index: number) => void;
};

function RankingLevelItem({
  index,
  name,
  image,
  numberOfLevel,
  selected,
  onPress,
}: RankingLevelItemProps) {
  // Called inside the tile because the parent draws a list of varying length, where a hook can't
  // be called once per item. The tile's index is passed at the press.
  const press = usePressDebounce(onPress);
  // Up to four levels share the screen's width evenly: 3 tiles take a third each. From five on,
  // the width is divided by 4.5, so on a screen of 360 a tile is 80 wide and the strip scrolls. A
  // level whose image isn't a link keeps its tile, with its name as the label.
  return (
    <PressableScale
      accessibilityRole="tab"
      aria-label={name ?? undefined}
      aria-selected={selected}
      onPress={() => press(index)}
      style={[styles.tile, {width: Dimens.width / Math.min(numberOfLevel, MOST_TILES_IN_VIEW)}]}
    >
      {isLink(image) && <Picture source={{uri: image}} contentFit="contain" style={styles.badge} />}
      {selected && <View style={styles.bar} />}
    </PressableScale>
  );
}

type RankingLevelPageProps = {title?: string | null; description?: string | null};

/**
 * The description is one string with its points parted by a carriage return and a line feed, so
 * "A\r\nB" becomes two bullets.
 */
const RankingLevelPage = ({title, description}: RankingLevelPageProps) => (
  <View style={styles.page}>
    <Text style={styles.title}>{title}</Text>
    {(description ?? '').split('\r\n').map((line, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a line is known by its place
      <Text key={index} style={styles.line}>
        • {line}
      </Text>
    ))}
  </View>
);

export function RankingMenuLevels({userCommunityInfo}: {userCommunityInfo?: CommunityLevel}) {
  // The position is stored with the level, as it serves as the key, as the value of selected and
  // as the page number in the pager.
  const levels = listOf(userCommunityInfo?.levels).map((level, index) => ({...level, index}));
  const [selected, setSelected] = useState(0);
  const pager = useRef<ScrollView>(null);

  // The badge is marked at once and the pager follows with an animation. A press on the selected
  // badge does nothing.
  function select(index: number) {
    if (index === selected) return;
    setSelected(index);
    pager.current?.scrollTo({x: index * Dimens.width, animated: true});
  }

  // A browser doesn't tell when a swipe has ended: a page counts once it stands in its place.
  function followPager(offset: number) {
    // On a screen of 400, an offset of 790 is nearest to page 2 but 10 away, so the selection
    // stays. At 799.5 the distance is 0.5 and page 2 is selected. The tolerance is needed because
    // offsets may be fractions and not exact multiples of the width.
    const nearest = Math.round(offset / Dimens.width);
    if (Math.abs(offset - nearest * Dimens.width) < 1) setSelected(nearest);
  }

  // Placed after the hooks, which must run even while the levels haven't come.
  if (levels.length === 0) return null;
  return (
    <View style={borderTop}>
      <ScrollView {...quietList} horizontal role="tablist">
        {levels.map(({index, name, image}) => (
          <RankingLevelItem
            key={index}
            index={index}
            name={name}
            image={image}
            numberOfLevel={levels.length}
            selected={index === selected}
            onPress={select}
          />
        ))}
      </ScrollView>
      <ScrollView
        {...quietList}
        ref={pager}
        horizontal
        pagingEnabled
        scrollEventThrottle={16}
        onScroll={({nativeEvent}) => followPager(nativeEvent.contentOffset.x)}
      >
        {levels.map(({index, name, description}) => (
          <RankingLevelPage key={index} title={name} description={description} />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * A page must be exactly as wide as the screen, because both select and followPager turn offsets
 * into pages by that width.
 */
const styles = StyleSheet.create({
  tile: {height: 75, alignItems: 'center', justifyContent: 'center'},
  badge: {width: 40, height: 40},
  bar: {position: 'absolute', bottom: 7, width: 40, height: 2, backgroundColor: ACCENT},
  page: {width: Dimens.width, gap: 4, padding: 16},
  title: {...Typography['14m'], color: Colors.ink900},
  line: {...Typography['14r'], color: Colors.ink900},
});
