/*
 * Draws one owned coupon as a ticket and opens its detail on a tap. The status given by the list
 * is first checked against the expiry text, and the corrected status then decides the picture, the
 * word beside the expiry and what the detail is told. All of this is worked out while rendering,
 * so nothing is stored that could go stale between renders.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import type {CommunityCouponRecord, WalletList} from '@/api/loyalty/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {Image} from '@/components/images/Image';
import {Thumbnail} from '@/components/images/Thumbnail';
import {expiryLine} from '@/components/products/Voucher/couponTexts';
import {useToday} from '@/session/today';
import {Colors, Typography, theme} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {openCouponDetail} from '../shared/open';

type ExchangedCouponItemProps = {
  /**
   * Fields may be missing, since a fresh prize is drawn from this shape too; a missing
   * saleCouponId reaches the detail as 0.
   */
  data: Partial<CommunityCouponRecord>;
  /** A prize that has just been won has none. */
  status?: WalletList;
  /** Called before its detail opens. */
  onOpen?: () => void;
  styleContainer?: StyleProp<ViewStyle>;
};

/**
 * Must equal, letter for letter, what expiryLine gives for an ended coupon, because the status is
 * corrected by comparing the two texts.
 */
const ENDED = 'Đã hết hạn';
const STATUS_WORDS = {active: 'Sử dụng ngay', used: 'Đã sử dụng', expired: ''};

/** An owned coupon as a ticket, which opens its detail. */
export const ExchangedCouponItem = memo(function ExchangedCouponItem({
  data: {name, image, expiredAt, saleCouponId, redirect},
  status: listed,
  onOpen,
  styleContainer,
}: ExchangedCouponItemProps) {
  // The result is dropped. The call matters for the render it can cause: memo holds back renders
  // with unchanged props, and the expiry is computed only while rendering.
  useToday();
  // A coupon from the expired list gets the fixed text whatever its date, even with none.
  const expiry = listed === 'expired' ? ENDED : expiryLine(expiredAt);
  // It may have ended since the list was read.
  const status = listed === 'active' && expiry === ENDED ? 'expired' : listed;
  const isExpired = status === 'expired';
  // Without a status there is no word, so the name of a prize may take two lines.
  const word = status && STATUS_WORDS[status];
  return (
    <TapArea
      activeOpacity={0.85}
      onPress={() => {
        onOpen?.();
        // Passes the corrected status: a coupon listed as active whose expiry text says it has
        // ended opens as expired.
        openCouponDetail({couponId: saleCouponId ?? 0, redirectInfo: redirect, status});
      }}
      style={[styles.ticket, styleContainer]}
    >
      <Image
        source={
          isExpired
            ? require('@assets/imgs/loyalty/img_expired_coupon.webp')
            : require('@assets/imgs/loyalty/img_new_coupon.webp')
        }
        contentFit="fill"
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.stub}>
        <Thumbnail uri={image} size={69} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={word ? 1 : 2} style={styles.name}>
          {name}
        </Text>
        <View style={styles.line}>
          <View style={styles.time}>
            {expiry ? (
              <FontIcon name="ic-time" size={12} color={theme.SECONDARY_TEXT_COLOR} />
            ) : null}
            <Text style={styles.expiry}>{expiry}</Text>
          </View>
          {word ? <Text style={styles.word}>{word}</Text> : null}
        </View>
      </View>
    </TapArea>
  );
});

/**
 * The caller's style comes after the ticket's and wins, so the width here is a default. On a
 * ticket 366 wide the stub takes 26%, about 95; below about 296 its minimum of 77 holds, leaving
 * room for the thumbnail of 69.
 */
const styles = StyleSheet.create({
  ticket: {
    width: Dimens.width - 24,
    height: 85,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
  },
  // The perforation of the picture stays beside the stub, however wide the ticket is.
  stub: {width: '26%', minWidth: 77, alignItems: 'center'},
  texts: {flex: 1, gap: 6, paddingHorizontal: 12},
  name: {...Typography['14m'], color: Colors.ink900},
  // On a narrow phone the word of the status goes to a line of its own.
  line: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4},
  time: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4},
  expiry: {...Typography['12r'], flexShrink: 1, color: theme.SECONDARY_TEXT_COLOR},
  word: {...Typography['12b'], marginLeft: 'auto', color: theme.PRIMARY_COLOR},
});
