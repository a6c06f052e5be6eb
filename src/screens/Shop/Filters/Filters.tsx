// The panel that narrows a page's products. Its choices reach the page only when they are applied.
import {useEffect, useState} from 'react';
import {Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {Listing, ProductFilterOptions, ProductFilterRecord} from '@/api/shop/catalogueRecords';
import {useFilterOptions} from '@/api/shop/queries';
import {Button} from '@/components/elements/Button';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {closeModal} from '@/components/modals/closeModal';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {borderBottom, borderTop, Colors, Typography} from '@/theme';
import {Dimens, scale} from '@/utils/scaling';
import {countOf, withUpdate} from './filterRecord';
import {AttributeFilters, SingleChoiceFilter} from './OptionGrids';
import {PriceRangeFilter} from './PriceRangeFilter';

type FiltersProps = ScreenProps<typeof Screens.ProductFilter>;

/**
 * One timing for sliding in and out.
 */
const SLIDE = {duration: 300};

/**
 * Waits for the options and mounts the panel only when they are there, so the panel's state starts
 * with them. Options are tested before the error: if a later request fails while they are still
 * held, the panel stays.
 */
export function Filters(props: FiltersProps) {
  // Only the type and the data go into the query, not the callback or the chosen filters. Read one
  // by one, the two fields lose the link that the union type demands, hence the cast.
  const {
    data: options,
    isLoading,
    isError,
    refetch,
  } = useFilterOptions({
    type: props.type,
    data: props.data,
  } as Listing);
  const close = () => closeModal(props.componentId);
  if (options) return <Panel {...props} options={options} />;
  if (isError) return <LoadFailed onRetry={() => refetch()} onBack={close} />;
  // Without options the whole area is a button that closes the modal, both under the spinner and
  // under the empty notice.
  return (
    <Pressable
      role="button"
      aria-label="Đóng"
      onPress={close}
      style={[styles.free, isLoading ? styles.veil : styles.white]}
    >
      {isLoading ? (
        <ProgressBar color={Colors.white500} />
      ) : (
        <EmptyList type="product" label="Không có tùy chọn phù hợp!" />
      )}
    </Pressable>
  );
}

/**
 * Edits a draft of the filters. The sections send their changes to update, apply hands the draft
 * to the page, and closing without it drops the draft.
 */
function Panel({
  componentId,
  selected,
  onChangeFilter,
  options,
}: FiltersProps & {options: ProductFilterOptions}) {
  const {top, bottom} = useSafeAreaInsets();
  // A copy made on mounting. Later changes of selected don't reach it.
  const [pending, setPending] = useState<ProductFilterRecord>({...selected});
  // Serves two ends: it marks that the applied filters are gone, and as a key it gives the price
  // section a fresh start after each reset.
  const [resets, setResets] = useState(0);
  // The updater form works on the newest draft. The price section calls from a timer, after other
  // sections may have changed the record, and must not write over their choices.
  const update = (change: ProductFilterRecord) => setPending(record => withUpdate(record, change));
  // A reset has taken back what was applied before.
  const hasApplied = resets === 0 && countOf(selected ?? {}) > 0;
  // An empty draft can still be worth applying. With star 4 applied, a second tap on it leaves a
  // count of 0, yet the page has to hear that the filter is gone. After a reset it has heard, so
  // only a new choice counts.
  const canApply = hasApplied || countOf(pending) > 0;

  // The panel's distance from its place as a share of the screen width: 1 is fully off to the
  // right, 0 is in place. On a width of 400, 0.5 shifts it by 200.
  const away = useSharedValue(1);
  const sliding = useAnimatedStyle(() => ({transform: [{translateX: away.value * Dimens.width}]}));
  useEffect(() => away.set(withTiming(0, SLIDE)), [away]);

  // The slide and the closing start together; neither waits for the other.
  function close() {
    away.set(withTiming(1, SLIDE));
    closeModal(componentId);
  }
  function apply() {
    onChangeFilter?.({...pending});
    close();
  }
  // Unlike the other choices, a reset reaches the page at once, while the panel stays open.
  function reset() {
    setPending({});
    setResets(resets + 1);
    onChangeFilter?.({});
  }

  return (
    <View style={styles.veil}>
      <Animated.View style={[styles.panel, {paddingTop: top, paddingBottom: bottom}, sliding]}>
        <View style={styles.header}>
          <Text role="heading" style={styles.title}>
            Lọc sản phẩm
          </Text>
          <Button icon="ic-close" onPress={close} />
        </View>
        <ScrollView contentContainerStyle={styles.sections}>
          <SingleChoiceFilter
            section={options.children}
            name="categoryId"
            pending={pending}
            onUpdate={update}
          />
          <SingleChoiceFilter
            section={options.ratings}
            name="star"
            pending={pending}
            onUpdate={update}
          />
          {/* A reset drops a movement that still waits to be told. */}
          <PriceRangeFilter
            key={resets}
            price={options.price}
            chosen={pending.rangePrice}
            onUpdate={update}
          />
          <AttributeFilters groups={options.attributes} pending={pending} onUpdate={update} />
        </ScrollView>
        <View style={styles.footer}>
          <Button
            label="Thiết lập lại"
            onPress={reset}
            hitSlop={{}}
            style={styles.button}
            labelStyle={styles.resetLabel}
          />
          <Button
            label="Áp dụng"
            disabled={!canApply}
            onPress={apply}
            hitSlop={{}}
            style={[styles.button, canApply ? styles.filled : styles.greyed]}
            labelStyle={styles.applyLabel}
          />
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * The panel's left margin and the 16 of padding in the sections are subtracted again in the slider
 * length of PriceRangeFilter, so they must change together.
 */
const styles = StyleSheet.create({
  free: {flex: 1, justifyContent: 'center'},
  white: {backgroundColor: Colors.white500},
  veil: {flex: 1, overflow: 'hidden', backgroundColor: 'rgba(0, 0, 0, 0.4)'},
  panel: {flex: 1, marginLeft: scale(41), backgroundColor: Colors.white500},
  header: {
    ...borderBottom,
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingHorizontal: 16,
  },
  title: {...Typography['16m'], flex: 1, color: Colors.ink900},
  sections: {gap: 20, padding: 16},
  footer: {...borderTop, flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingVertical: 8},
  button: {flex: 1, height: 44, borderWidth: 1, borderColor: Colors.brandA, borderRadius: 8},
  filled: {backgroundColor: Colors.brandA},
  greyed: {borderColor: Colors.ink100, backgroundColor: Colors.ink100},
  resetLabel: {...Typography['14m'], color: Colors.brandA},
  applyLabel: {...Typography['14m'], color: Colors.white500},
});
