/*
 * Shows the price range as two figures with a slider below. While a thumb moves, the range lives
 * in local state, so the figures follow at once; after a rest it goes to onUpdate and the local
 * copy is dropped, which lets the parent's value show again.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {PriceRange, ProductFilterOptions} from '@/api/shop/catalogueRecords';
import {useTimer} from '@/components/hooks/useTimer';
import {Colors, Constants, Typography} from '@/theme';
import {Dimens, scale} from '@/utils/scaling';
import {isNullOrEmpty} from '@/utils/validators';
import {FilterSectionView} from './FilterSectionView';
import {RangeSlider} from './RangeSlider';

type PriceRangeFilterProps = {
  price: ProductFilterOptions['price'];
  chosen?: PriceRange;
  onUpdate: (update: {rangePrice: PriceRange}) => void;
};

const STEP = 10000;
const HIGHEST_PRICE = 100_000_000;
const RESTING_TIME = 300;
/**
 * The width left inside the panel: the screen less the panel's margin, the padding of 16 on the
 * left and at least 16 on the right.
 */
const LENGTH = Dimens.width - scale(41) - 16 - Math.max(16, Constants.backZone);

/** The lowest and the highest price. They are told once the thumbs have rested. */
export function PriceRangeFilter({price, chosen, onUpdate}: PriceRangeFilterProps) {
  const [moving, setMoving] = useState<PriceRange>();
  const resting = useTimer();
  // Stands after the hooks, which must run in the same order on each render.
  if (isNullOrEmpty(price?.query)) return null;

  const offered = price?.query?.rangePrice;
  // A missing bound falls back to 0 or to 100,000,000.
  const bounds = {from: offered?.from ?? 0, to: offered?.to ?? HIGHEST_PRICE};
  const range = moving ?? chosen ?? bounds;
  // Equal bounds leave nothing to choose, and the slider would divide by their difference of zero.
  const hasRange = bounds.to > bounds.from;

  function move(rangePrice: PriceRange) {
    setMoving(rangePrice);
    resting.start(() => {
      onUpdate({rangePrice});
      setMoving(undefined);
    }, RESTING_TIME);
  }

  return (
    <FilterSectionView label={price?.label}>
      <View style={styles.fields}>
        <Text style={styles.field}>{range.from}đ</Text>
        {hasRange && <View style={styles.line} />}
        {hasRange && <Text style={styles.field}>{range.to}đ</Text>}
      </View>
      {hasRange && (
        <RangeSlider bounds={bounds} range={range} step={STEP} length={LENGTH} onChange={move} />
      )}
    </FilterSectionView>
  );
}

const styles = StyleSheet.create({
  fields: {flexDirection: 'row', alignItems: 'center', gap: 8},
  field: {
    ...Typography['14r'],
    flex: 1,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: Colors.ink100,
    borderRadius: 6,
    textAlign: 'center',
    color: Colors.ink900,
  },
  line: {width: 16, height: 1, backgroundColor: Colors.ink300},
});
