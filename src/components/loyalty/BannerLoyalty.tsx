import {memo, useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useDispatch} from 'react-redux';
import type {LoyaltyInfo} from '@/api/loyalty/records';
import {fetchInfoLoyalty} from '@/api/loyalty/requests';
import {listOf} from '@/api/records';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {BannerCarousel} from '@/components/images/BannerCarousel';
import {Picture} from '@/components/images/Picture';
import {useComponentReturned} from '@/navigation/hooks';
import {useNavigationContext} from '@/navigation/NavigationContext';
import {getTotalPointLoyalty} from '@/store/loyalty/actions';
import {Colors} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {isLink, isNullOrEmpty} from '@/utils/validators';
import {MENU_BOTTOM, MenuLoyalty, type MenuLoyaltyProps} from './MenuLoyalty';

type BannerLoyaltyProps = MenuLoyaltyProps & {
  /** A value of LOCATION_LOYALTY. */
  location: number;
  /** The style of the box of a single banner. */
  styleContainer?: StyleProp<ViewStyle>;
};

const RATIO = 16 / 9;
const BOX = {width: Dimens.width, height: Dimens.width / RATIO};
const TURN_AFTER = 3000;

/** Without an answer there are no banners, and the menu shows the last known total. */
const UNANSWERED: LoyaltyInfo = {banner: []};

const BannerItem = ({banner, banner_ratio}: {banner: string; banner_ratio?: number | null}) => (
  <Picture source={{uri: banner}} style={{width: '100%', aspectRatio: banner_ratio || RATIO}} />
);

/** The banners of a place, under the card with the user's points. It keeps the room for both. */
export const BannerLoyalty = memo(function BannerLoyalty({
  location,
  styleContainer,
  ...menu
}: BannerLoyaltyProps) {
  const dispatch = useDispatch();
  const [info, setInfo] = useState<LoyaltyInfo>();

  const {componentId} = useNavigationContext();
  const [visits, setVisits] = useState(0);
  // Points are won and spent on other screens.
  useComponentReturned(() => setVisits(count => count + 1), componentId);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each visit reads anew
  useEffect(() => {
    let isWanted = true;
    fetchInfoLoyalty(location)
      .catch(() => undefined)
      .then(data => {
        if (!isWanted) return;
        setInfo(known => data ?? known ?? UNANSWERED);
        if (data) dispatch(getTotalPointLoyalty({getTotalPoint: data.totalPoints}));
      });
    return () => {
      isWanted = false;
    };
  }, [location, visits, dispatch]);

  if (!info) {
    return (
      <View style={styles.area}>
        <ProgressBar style={BOX} />
      </View>
    );
  }
  if (isNullOrEmpty(info)) return null;

  const banners = listOf(info.banner).filter(isLink);
  return (
    <View style={styles.area}>
      <View style={[BOX, styles.ground, banners.length === 1 && styleContainer]}>
        <BannerCarousel
          banners={banners}
          {...BOX}
          interval={TURN_AFTER}
          dotSize={0}
          renderBanner={banner => <BannerItem banner={banner} banner_ratio={info.banner_ratio} />}
        />
      </View>
      <MenuLoyalty {...menu} />
    </View>
  );
});

const styles = StyleSheet.create({
  area: {minHeight: MENU_BOTTOM + 8},
  ground: {overflow: 'hidden', backgroundColor: Colors.primaryB50},
});
