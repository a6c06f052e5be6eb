/*
 * Draws one category as something to press, in one of two forms. If its banner is a link, the
 * banner image is the whole button; otherwise a card is built from the optional picture, the name
 * and the description. Either form hands the full category to onPress through a debounced
 * function, so the parent decides what follows.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Image} from '@/components/images/Image';
import type {OnBoardingCategory} from '@/config/remoteConfigDefaults';
import {Colors, Constants, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {isLink} from '@/utils/validators';

type OnBoardingCategoryItemProps = {
  category: OnBoardingCategory;
  onPress: (category: OnBoardingCategory) => void;
};

/** One offer: a card with a picture and a few words, or a banner that holds them all. */
export function OnBoardingCategoryItem({category, onPress}: OnBoardingCategoryItemProps) {
  const {name, desc, image, banner} = category;
  const press = usePressDebounce(() => onPress(category));
  // Words drawn inside a banner can't be read aloud, so the label supplies them. Line breaks in
  // the name become spaces and missing parts drop out: "A\nB" with "C" gives "A B, C".
  const label = [name?.replace(/\s+/g, ' '), desc].filter(Boolean).join(', ');

  // The banner wins even when the category also has a picture of its own.
  if (isLink(banner)) {
    return (
      <Touchable aria-label={label} onPress={() => press()} style={styles.item}>
        <Image source={{uri: banner}} contentFit="cover" style={styles.banner} />
      </Touchable>
    );
  }
  return (
    <Touchable onPress={() => press()} style={[styles.item, styles.card]}>
      {image ? (
        <Image
          source={{uri: image}}
          contentFit="contain"
          contentPosition="bottom"
          style={styles.picture}
        />
      ) : null}
      <View style={styles.words}>
        <Text style={styles.name}>{name?.toUpperCase()}</Text>
        <View style={styles.descRow}>
          <View style={styles.line} />
          <Text style={styles.desc}>{desc}</Text>
          <View style={styles.line} />
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The 64 are the paddings around the list in OnBoardingSelectCategories: 16 for the content and 16
 * for the box, on both sides. If those change, this has to follow. A window of 375 gives a banner
 * 311 wide and about 132 high.
 */
const bannerWidth = Constants.windowWidth - 64;
/**
 * Shared by the picture and the words' left margin, which keeps the text clear of the absolutely
 * placed picture.
 */
const PICTURE_WIDTH = scale(133);

/**
 * The card's style comes after the item's, so its larger top margin replaces the 16. The picture
 * is taller than the card's minimum height and stands on its lower edge, so it can rise above the
 * card into that margin.
 */
const styles = StyleSheet.create({
  item: {marginTop: 16},
  banner: {width: bannerWidth, height: bannerWidth * 0.425, borderRadius: 12},
  card: {
    ...Colors.shadow_3,
    shadowOpacity: 0.1,
    minHeight: scale(170),
    marginTop: scale(46),
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.primaryB50,
    backgroundColor: Colors.white500,
    justifyContent: 'center',
  },
  picture: {position: 'absolute', left: 0, bottom: 0, width: PICTURE_WIDTH, height: scale(200)},
  words: {marginLeft: PICTURE_WIDTH, paddingVertical: 12, paddingRight: 8, alignItems: 'center'},
  name: {...Typography['20b'], color: Colors.primaryA500, textAlign: 'center'},
  descRow: {flexDirection: 'row', alignItems: 'center', marginTop: 8, gap: 6},
  desc: {...Typography['12r'], color: Colors.ink900, flexShrink: 1, textAlign: 'center'},
  line: {
    // A narrow phone needs the room for the words.
    display: Constants.windowWidth < 360 ? 'none' : 'flex',
    width: 12,
    height: 1,
    backgroundColor: Colors.primaryA500,
  },
});
