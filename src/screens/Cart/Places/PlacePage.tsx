/*
 * Shows a searchable list of places and hands the tapped one to its parent. Typed text goes into
 * two states: the search bar follows it at once, while the list is filtered by a copy that lags
 * behind. The page is generic, so the parent gets back the full record it passed in, with fields
 * beyond id and name.
 */
import {type Ref, useState} from 'react';
import {FlatList, StyleSheet, Text, View} from 'react-native';
import {BottomInset} from '@/components/elements/BottomInset';
import {SearchBarV2} from '@/components/elements/SearchBarV2';
import {Touchable} from '@/components/elements/Touchable';
import {useLastCall} from '@/components/hooks/useLastCall';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {Colors, Typography} from '@/theme';
import {readerFor} from '@/utils/texts';

type Entry = {id: number; name: string};

type PlacePageProps<Place> = {
  places: Place[];
  onSelect: (place: Place) => void;
  ref: Ref<FlatList<Place>>;
};

const TYPING_PAUSE = 500;

/** The provinces, or the districts of one, under a search bar. */
export function PlacePage<Place extends Entry>({places, onSelect, ref}: PlacePageProps<Place>) {
  const [text, setText] = useState('');
  const [filter, setFilter] = useState('');
  // Made anew from the filter at each render. The names and the filter go through the same reader,
  // so that they are compared in one form.
  const read = readerFor(filter);
  const filterSoon = useLastCall(setFilter, TYPING_PAUSE);

  // The clear button comes through here too, so the bar and the filter are emptied by one path.
  function search(next: string) {
    setText(next);
    filterSoon(next);
  }

  return (
    <View style={styles.page}>
      <SearchBarV2
        searchText={text}
        onSearchTextChange={search}
        onPressClearSearch={() => search('')}
      />
      <FlatList
        {...dragHidesKeyboard}
        ref={ref}
        data={places.filter(({name}) => read(name).includes(read(filter)))}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => <DeliveryItem label={item.name} onPress={() => onSelect(item)} />}
        ListFooterComponent={BottomInset}
        initialNumToRender={16}
        bounces={false}
        keyboardShouldPersistTaps="handled"
      />
    </View>
  );
}

/**
 * A row is a component of its own because usePressDebounce is a hook, which can't be called inside
 * renderItem's callback.
 */
function DeliveryItem({label, onPress}: {label: string; onPress: () => void}) {
  const press = usePressDebounce(onPress);
  return (
    <Touchable onPress={() => press()} style={styles.row}>
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1},
  row: {
    height: 48,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: '#F1F2F5',
  },
  label: {...Typography['14r'], color: Colors.ink900},
});
