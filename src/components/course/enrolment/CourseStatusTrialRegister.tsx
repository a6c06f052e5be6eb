/*
 * Offers the full course in one of two forms. If the offer has a valid picture link and a positive
 * ratio, the whole picture is the button and `openOffer` handles the press. Otherwise `SalesCard`
 * builds a card from the offer's title, price, votes and features and leaves the press to
 * `CourseStatusNoneRegister`. When offers are not allowed, neither form appears.
 */
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {TapArea} from '@/components/elements/TapArea';
import {Image} from '@/components/images/Image';
import {priceText} from '@/components/products/price';
import {Colors, Typography} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';
import {Dimens} from '@/utils/scaling';
import {isLink} from '@/utils/validators';
import {CourseStatusNoneRegister} from './CourseStatusNoneRegister';
import {FeatureTable} from './FeatureTable';
import {mayOffer, type OfferProps, openOffer, useOfferImpression} from './offer';

/**
 * `containerStyle` applies to the card; the picture form does not use it.
 */
type TrialRegisterProps = OfferProps & {containerStyle?: StyleProp<ViewStyle>};

/** Offers the course to a user who is trying it: as its picture, or else as a card with prices. */
export function CourseStatusTrialRegister(props: TrialRegisterProps) {
  const offer = props.courseAdvertise;
  const ratio = offer?.backgroundImageRatio ?? 0;
  // The ratio sets the picture's height, so 0 or none would leave nothing to see. A ratio of 0.5
  // on a width of 400 gives 200.
  const hasPicture = isLink(offer?.backgroundImage) && ratio > 0;
  // Logs just the picture form. In the card, the registration button receives
  // `enableLogImpression` and logs for itself, so dropping `hasPicture` here could count one offer
  // twice.
  useOfferImpression(mayOffer() && hasPicture && props.enableLogImpression, props);
  if (!mayOffer()) return null;
  if (!hasPicture) return <SalesCard {...props} />;
  return (
    <TapArea aria-label="Đăng ký khoá học" onPress={() => openOffer(props)} style={styles.picture}>
      <Image source={offer?.backgroundImage} style={{height: Dimens.width * ratio}} />
    </TapArea>
  );
}

/**
 * `containerStyle` is taken out so that it styles the card and not the button inside; the rest of
 * `place` goes on to the button.
 */
function SalesCard({courseAdvertise: offer, containerStyle, ...place}: TrialRegisterProps) {
  const price = offer?.price ?? 0;
  // The old price and the saving appear just when it is above the price: 500 against 300 shows a
  // saving of 200. A missing market price becomes 0 and so shows neither.
  const priceMarket = offer?.priceMarket ?? 0;
  const votes = offer?.productVoteCount ?? 0;
  // The average of the votes: a total of 14 over 3 votes shows as 4.7. The check avoids 0 / 0,
  // which would print "NaN" in place of "0.0".
  const rating = votes > 0 ? (offer?.productVoteTotal ?? 0) / votes : 0;
  return (
    <View style={[styles.card, containerStyle]}>
      <Image
        source={require('@assets/icons/course/dailyPractice/img_course_coupon.webp')}
        style={styles.coupon}
      />
      <View style={styles.tab}>
        <Image source={require('@assets/icons/course/ic_crown.webp')} style={styles.crown} />
        <Text style={styles.tabLabel}>Bạn đang sử dụng khoá học bản giới hạn</Text>
      </View>
      <Text style={styles.title}>{offer?.title}</Text>
      <View style={styles.line}>
        <Text style={styles.price}>{priceText(price)}</Text>
        {priceMarket > price && (
          <>
            <Text style={[styles.note, styles.struck]}>{priceText(priceMarket)}</Text>
            <Text style={styles.note}>{`(Tiết kiệm ${priceText(priceMarket - price)})`}</Text>
          </>
        )}
      </View>
      <View style={styles.line}>
        <Text style={styles.rating}>{rating.toFixed(1)}</Text>
        <IconAssets.star_filled width={14} height={14} fill={Colors.yellow100} />
        <Text style={[styles.note, styles.centred]}>
          <Text style={styles.underlined}>{votes} đánh giá</Text>
          {' | '}
          <Text style={styles.underlined}>
            {offer?.numberQna ?? 0} lượt hỏi đáp cùng chuyên gia
          </Text>
        </Text>
      </View>
      <FeatureTable features={offer?.feature} />
      <CourseStatusNoneRegister
        {...place}
        title={offer?.textTitleButtonRegister}
        description={offer?.textDescriptionButtonRegister}
        urlLandingPage={offer?.urlLandingPage}
        vemaloProductId={offer?.vemaloProductId}
        containerStyle={styles.button}
      />
    </View>
  );
}

/**
 * The coupon picture is drawn first and positioned absolutely, so the later children lie over it,
 * and `overflow` clips it to the round corners. The card has no top padding, which lets `tab` hang
 * from its upper edge with just its lower corners rounded.
 */
const styles = StyleSheet.create({
  picture: {marginBottom: 16},
  card: {
    gap: 8,
    margin: 16,
    paddingHorizontal: 12,
    paddingBottom: 16,
    overflow: 'hidden',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: Colors.ink100,
    backgroundColor: Colors.white500,
  },
  coupon: {position: 'absolute', left: 0, right: 0, bottom: 0, height: 72},
  tab: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 5,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: '#FFE9A8',
  },
  crown: {width: 16, height: 16},
  tabLabel: {...Typography['12m'], flexShrink: 1, textAlign: 'center', color: '#6B4E00'},
  title: {...Typography['16b'], textAlign: 'center', color: Colors.ink900},
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
  },
  price: {...Typography['20b'], color: Colors.primaryB500},
  rating: {...Typography['12b'], color: Colors.ink900},
  note: {...Typography['12r'], color: Colors.ink400},
  centred: {textAlign: 'center'},
  struck: {textDecorationLine: 'line-through'},
  underlined: {textDecorationLine: 'underline'},
  button: {marginTop: 16},
});
