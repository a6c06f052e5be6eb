import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Button} from '@/components/elements/Button';
import {Picture} from '@/components/images/Picture';
import {Colors, Typography} from '@/theme';
import {Dimens, scale} from '@/utils/scaling';
import {useTotalPoints} from './useTotalPoints';

export type MenuLoyaltyProps = {
  onPressPolicyLoyalty?: () => void;
  onPressScouceHunting?: () => void;
  onPressExchangeGifts?: () => void;
};

const TOP = scale(160);
const HEIGHT = 100;
/** How far down the card reaches in the area that holds the banner. */
export const MENU_BOTTOM = TOP + HEIGHT;

const STAR = require('@assets/imgs/loyalty/star.webp');

const ENTRIES = [
  {
    label: 'Chương trình',
    icon: require('@assets/imgs/loyalty/document.webp'),
    press: 'onPressPolicyLoyalty',
  },
  {label: 'Săn điểm', icon: STAR, press: 'onPressScouceHunting'},
  {
    label: 'Đổi quà',
    icon: require('@assets/imgs/loyalty/gift.webp'),
    press: 'onPressExchangeGifts',
  },
] as const;

/** The card with the user's points, which lies over the lower edge of the banner. */
export const MenuLoyalty = memo(function MenuLoyalty(props: MenuLoyaltyProps) {
  const total = useTotalPoints();
  return (
    <View style={styles.card}>
      <View style={styles.points}>
        <Text style={styles.title}>Điểm thưởng của tôi:</Text>
        <Picture source={STAR} style={styles.star} />
        <Text style={styles.total}>{total}</Text>
        <Text style={styles.text}>điểm</Text>
      </View>
      <View style={styles.entries}>
        {ENTRIES.map(({label, icon, press}) => (
          <Button
            key={label}
            label={label}
            labelStyle={styles.text}
            onPress={props[press]}
            style={styles.entry}
          >
            <Picture source={icon} style={styles.icon} />
          </Button>
        ))}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: TOP,
    zIndex: 1,
    alignSelf: 'center',
    width: Dimens.width / 1.1,
    height: HEIGHT,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Colors.gray6,
    backgroundColor: Colors.white500,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.16)',
  },
  points: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 5,
    borderBottomWidth: 1,
    borderBottomColor: Colors.black400,
  },
  title: {...Typography['12b'], flex: 1, color: Colors.black},
  star: {width: 24, height: 24},
  total: {...Typography['12b'], marginHorizontal: 5, color: Colors.black},
  text: {...Typography['12r'], color: Colors.black},
  entries: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: 32,
  },
  entry: {flexDirection: 'column', gap: 5},
  icon: {width: 35, height: 35},
});
