// Lists every gift that comes with a product. Nothing is chosen here.
import {StyleSheet, Text, View} from 'react-native';
import {listOf} from '@/api/records';
import type {GiftItem} from '@/api/shop/records';
import {Button} from '@/components/elements/Button';
import {TickMark} from '@/components/elements/TickMark';
import {Thumbnail} from '@/components/images/Thumbnail';
import {closeModal} from '@/components/modals/closeModal';
import {Sheet} from '@/components/modals/Sheet';
import {priceText} from '@/components/products/price';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';

/**
 * Goes down from promotion to package to product. The packages of one promotion are flattened into
 * a single run of rows under its name, so packages of 2 and 1 products give three rows with
 * nothing between the packages.
 */
export function GiftsPickerModal({componentId, gifts}: ScreenProps<typeof Screens.ProductGifts>) {
  // The sheet's own dismissal and the button both end here, so there is one way of closing.
  const close = () => closeModal(componentId);
  // Promotions and packages are read with ?. because an entry may be missing. Such a promotion
  // leaves an empty heading without rows, and such a package adds no rows.
  return (
    <Sheet dismissModal={close}>
      <View role="dialog" aria-label="Quà tặng" style={styles.content}>
        {listOf(gifts).map((gift, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
          <View key={place} style={styles.promotion}>
            <Text role="heading" style={styles.heading}>
              {gift?.name}
            </Text>
            {listOf(gift?.giftPackage)
              .flatMap(giftPackage => listOf(giftPackage?.products))
              .map((item, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: two packages may hold the same thing
                <GiftRow key={index} item={item} />
              ))}
          </View>
        ))}
        <Button label="Xong" onPress={close} style={styles.done} labelStyle={styles.doneText} />
      </View>
    </Sheet>
  );
}

/**
 * One product of a package. The tick is a plain sign that the gift is included; it gets no
 * handler.
 */
function GiftRow({item}: {item: GiftItem}) {
  // A product without a number counts as one. A 0 stays 0, since ?? steps in only for null and
  // undefined.
  const count = item.numberItem ?? 1;
  // The struck-through worth is for the whole row: 3 pieces with an originPrice of 50000 give
  // 150000, and a missing originPrice gives 0. The spaces after the first price stand inside a
  // template string because JSX drops white space at a line's end. The worth is nested in the
  // price's Text so that both run on one line.
  return (
    <View style={styles.row}>
      <TickMark checked size={16} />
      <Thumbnail uri={item.image} size={72} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>{`x${count} ${item.name ?? ''}`}</Text>
        <Text style={styles.price}>
          {`${priceText(item.importPrice)}   `}
          <Text style={styles.worth}>{priceText(count * (item.originPrice ?? 0))}</Text>
        </Text>
      </View>
    </View>
  );
}

/**
 * flex: 1 gives the texts the width left by the tick and the picture, so a long name wraps to its
 * two lines and is then cut. The button's radius is half its height, which makes its ends round.
 */
const styles = StyleSheet.create({
  content: {gap: 16, paddingTop: 8, paddingHorizontal: 16},
  promotion: {gap: 10},
  heading: {...Typography['14b'], color: Colors.ink900, textTransform: 'uppercase'},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  texts: {flex: 1, gap: 4},
  name: {...Typography['14r'], color: Colors.ink900},
  price: {...Typography['14m'], color: Colors.brandB},
  worth: {...Typography['12r'], color: Colors.ink400, textDecorationLine: 'line-through'},
  done: {height: 44, borderWidth: 1, borderRadius: 22, borderColor: Colors.primaryA500},
  doneText: {...Typography['14b'], color: Colors.primaryA500},
});
