// Two pages, of which the second lists the districts of the province that was chosen on the first.
import {useRef, useState} from 'react';
import {type FlatList, Keyboard, StyleSheet, Text, View} from 'react-native';
import type {DeliveryDistrict, DeliveryProvince} from '@/api/cart/records';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {TabPages} from '@/components/lists/TabPages';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import type {ScreenProps} from '@/navigation';
import {useNavigationButtonPressed} from '@/navigation/hooks';
import {popScreen} from '@/navigation/popScreen';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {PlacePage} from './PlacePage';
import {usePlaces} from './usePlaces';

/**
 * The order counts: the page state is an index into this list, 0 for provinces and 1 for
 * districts. The titles label the tabs until a place has been chosen.
 */
const PAGES = [
  {key: 'province', title: 'Tỉnh, Thành'},
  {key: 'district', title: 'Quận, huyện'},
];
const TO_TOP = {offset: 0, animated: true};
const MARKED = '#ff6699';

/**
 * A chosen province moves the user on to its districts, and a chosen district ends the screen.
 * Both lists come whole from usePlaces, and the districts are narrowed here by provinceId.
 */
export function ShipmentAddressSelection({
  componentId,
  prevProvince,
  prevDistrict,
  onSelectComplete,
}: ScreenProps<typeof Screens.ShipmentAddressSelection>) {
  const {provinces, districts, isLoading, failure, retry} = usePlaces();
  // The prev values are starting points; later changes of these props don't reach the state.
  const [province, setProvince] = useState(prevProvince);
  const [district, setDistrict] = useState(prevDistrict);
  // Starts among the districts when both places are known. With a province alone it starts at 0,
  // though the district tab can already be pressed.
  const [page, setPage] = useState(prevProvince && prevDistrict ? 1 : 0);
  const provinceList = useRef<FlatList<DeliveryProvince>>(null);
  const districtList = useRef<FlatList<DeliveryDistrict>>(null);
  useNavigationButtonPressed(Keyboard.dismiss, componentId);

  function chooseProvince(chosen: DeliveryProvince) {
    Keyboard.dismiss();
    setProvince(chosen);
    // The old district belongs to the old province, so it must go. It goes as well when the same
    // province is tapped again.
    setDistrict(undefined);
    setPage(1);
  }

  function chooseDistrict(chosen: DeliveryDistrict) {
    // The province comes from state and the district from the tap, since the district isn't stored
    // before the screen closes. The callback isn't awaited, so the screen goes at once.
    if (province) onSelectComplete?.(province, chosen);
    popScreen(componentId);
  }

  const tabs = (
    <View role="tablist" style={styles.tabs}>
      <PlaceTab
        label={province?.name ?? PAGES[0]?.title}
        isActive={page === 0}
        onPress={() => (page === 1 ? setPage(0) : provinceList.current?.scrollToOffset(TO_TOP))}
      />
      <View style={styles.divider} />
      <PlaceTab
        label={district?.name ?? PAGES[1]?.title}
        isActive={page === 1}
        disabled={!province}
        onPress={() => {
          // When this page is already in view, setPage(1) changes nothing and the scroll is what
          // the press does. Coming from the provinces, both happen.
          setPage(1);
          districtList.current?.scrollToOffset(TO_TOP);
        }}
      />
    </View>
  );

  // React needs the hooks above to run on every render, so these returns come after them.
  if (isLoading) return <ProgressBar />;
  if (failure) return <LoadFailed message={failure} onRetry={retry} />;
  return (
    <TabPages
      tabs={PAGES}
      index={page}
      onIndexChange={setPage}
      lazy={false}
      swipeEnabled={false}
      renderTabBar={() => tabs}
      renderPage={({key}) =>
        key === 'province' ? (
          <PlacePage ref={provinceList} places={provinces} onSelect={chooseProvince} />
        ) : (
          <PlacePage
            // The search among the districts of one province says nothing about those of the next.
            key={province?.id}
            ref={districtList}
            places={districts.filter(one => one.provinceId === province?.id)}
            onSelect={chooseDistrict}
          />
        )
      }
    />
  );
}

type PlaceTabProps = {label?: string; isActive: boolean; disabled?: boolean; onPress: () => void};

/**
 * The hook needs a component per tab, so that a press on one isn't debounced together with the
 * other.
 */
function PlaceTab({label, isActive, disabled, onPress}: PlaceTabProps) {
  const press = usePressDebounce(onPress);
  return (
    <Touchable
      role="tab"
      aria-selected={isActive}
      disabled={disabled}
      onPress={() => press()}
      style={[styles.tab, isActive && styles.activeTab]}
    >
      <Text numberOfLines={1} style={isActive ? styles.activeLabel : styles.label}>
        {label}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tabs: {height: 40, flexDirection: 'row'},
  divider: {alignSelf: 'center', width: 1, height: 16, backgroundColor: Colors.ink100},
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  activeTab: {borderBottomColor: MARKED},
  label: {...Typography['14r'], color: '#A5ADBB'},
  activeLabel: {...Typography['14m'], color: MARKED},
});
