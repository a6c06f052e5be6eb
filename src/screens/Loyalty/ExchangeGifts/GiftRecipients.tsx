// The recent winners of the wheel, passing by on their own.
import {LinearGradient} from 'expo-linear-gradient';
import {memo, useCallback, useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Carousel} from 'react-native-reanimated-carousel';
import {useDispatch, useSelector} from 'react-redux';
import type {GiftRecipient} from '@/api/loyalty/records';
import {usePageInView} from '@/components/hooks/usePageInView';
import {Avatar} from '@/components/images/Avatar';
import type {RootState} from '@/store';
import {getLoyaltyListUser} from '@/store/loyalty/actions';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {Dimens, scale} from '@/utils/scaling';
import {GOLDS} from './golds';

/**
 * The carousel, its step and each slide must share this height, or the winners would stop off
 * centre.
 */
const HEIGHT = 130;
/**
 * Milliseconds between turns; the turn itself takes the duration below.
 */
const TURN_AFTER = 2000;
const TURN = {type: 'timing', duration: 1000} as const;
/**
 * The offset pulls the neighbours in: their centres lie 130 - 70 = 60 from the middle, and a row
 * of 55 shrinks to about 45, so part of each shows above and below the current winner.
 */
const PARALLAX = {type: 'parallax', scale: 1, offset: 70, adjacentScale: 0.82} as const;
/** The next page is asked for when so many winners are left to show. */
const RESERVE = 10;
/** The neighbours fade into the page where the carousel cuts them. */
const FADED_EDGES = {
  colors: [GOLDS[1], `${GOLDS[1]}00`, `${GOLDS[2]}00`, GOLDS[2]],
  locations: [0.12, 0.34, 0.76, 0.96],
} as const;

/**
 * The name and the prize are nested in one Text so that the sentence wraps as a whole, over two
 * lines at most. The tick depends on isCheckUser alone.
 */
const LoyaltyListUserItem = ({name, avatar, nameTicket, isCheckUser}: GiftRecipient) => (
  <View style={styles.row}>
    <Avatar source={{uri: avatar ?? ''}} owner={avatar} size={36} />
    <Text numberOfLines={2} style={styles.text}>
      <Text style={styles.strong}>{name}</Text> vừa nhận được{' '}
      <Text style={styles.strong}>{nameTicket}</Text>
    </Text>
    {isCheckUser ? <Icon source={IconAssets.green_tick} width={20} height={20} /> : null}
  </View>
);

/**
 * Kept outside the component, so the carousel gets the same function in every render.
 */
const renderWinner = ({item}: {item: GiftRecipient}) => (
  <View style={styles.slide}>
    <LoyaltyListUserItem {...item} />
  </View>
);

/**
 * Takes no props, so with memo a render of the page alone doesn't reach the carousel; changes in
 * the store or of the view do.
 */
export const GiftRecipients = memo(function GiftRecipients() {
  const dispatch = useDispatch();
  const winners = useSelector((state: RootState) => state.loyaltyListUser.loyaltyListUser);
  // Must keep its identity between renders: the effect below depends on it and would otherwise ask
  // for winners after each one.
  const loadMore = useCallback(() => {
    dispatch(getLoyaltyListUser.request({isLoadMore: true}));
  }, [dispatch]);
  // Asks on mount, even when the store already holds winners. It stands before the early return
  // because the first winners can only come from this request, and hooks may not be skipped.
  useEffect(loadMore, [loadMore]);
  // Drives autoplay, so the strip stands still while the page is out of view.
  const isInView = usePageInView();

  if (winners.length === 0) return null;
  return (
    <LinearGradient colors={[GOLDS[1], GOLDS[2]]} style={styles.strip}>
      <Carousel
        data={winners}
        orientation="vertical"
        loop
        autoplay={isInView}
        autoplayInterval={TURN_AFTER}
        animation={TURN}
        layout={PARALLAX}
        itemSize={HEIGHT}
        renderWindowSize={5}
        scrollEnabled={false}
        renderItem={renderWinner}
        onSnapToItem={index => {
          // With 30 winners this asks at index 20, when 20 to 29 are left to show. Testing for
          // equality gives one request per pass rather than one at each later winner; if the list
          // grows to 50, the next request comes at 40.
          if (index === winners.length - RESERVE) loadMore();
        }}
        style={styles.carousel}
      />
      <LinearGradient {...FADED_EDGES} style={StyleSheet.absoluteFill} />
    </LinearGradient>
  );
});

/**
 * The carousel and the slide both take HEIGHT, while the row is only 55 high and is centred in its
 * slide.
 */
const styles = StyleSheet.create({
  // A finger on the strip scrolls the page.
  strip: {paddingTop: scale(16), pointerEvents: 'none'},
  carousel: {width: Dimens.width, height: HEIGHT},
  slide: {height: HEIGHT, justifyContent: 'center'},
  row: {
    height: 55,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 12,
    padding: 6,
    borderRadius: 8,
    backgroundColor: Colors.white500,
  },
  text: {...Typography['14m'], flex: 1, color: Colors.black},
  strong: {...Typography['14b'], color: Colors.brandA},
});
