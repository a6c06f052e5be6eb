// The banks to choose from, the present choice on top.
import {useRef, useState} from 'react';
import {FlatList, StyleSheet, Text, View} from 'react-native';
import type {BankRecord} from '@/api/profiles/records';
import {listOf} from '@/api/records';
import {SearchFrame} from '@/components/elements/SearchFrame';
import {TapArea} from '@/components/elements/TapArea';
import {TickMark} from '@/components/elements/TickMark';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {findBanks} from './payoutForm';

export function SelectBanks({
  componentId,
  data,
  oldSelectOptions,
  onSelectOptions,
}: ScreenProps<typeof Screens.SelectBanks>) {
  const [text, setText] = useState('');
  const isClosing = useRef(false);
  const [current] = listOf(oldSelectOptions);

  function choose(bank: BankRecord) {
    if (isClosing.current) return;
    isClosing.current = true;
    // At once: a new bank empties the form, and would take what is typed while this screen leaves.
    if (bank !== current) onSelectOptions?.([bank]);
    goBack(componentId);
  }
  const rowOf = (bank: BankRecord) => (
    <OptionItem
      title={bank.shortName ?? ''}
      description={bank.name ?? ''}
      selected={bank === current}
      onPress={() => choose(bank)}
    />
  );

  return (
    <SearchFrame
      componentId={componentId}
      placeholder="Tìm kiếm..."
      searchText={text}
      onChange={setText}
    >
      <FlatList
        data={findBanks(listOf(data), text).filter(({id}) => id !== current?.id)}
        keyExtractor={({id}) => String(id)}
        renderItem={({item}) => rowOf(item)}
        ListHeaderComponent={current && rowOf(current)}
        initialNumToRender={15}
        keyboardShouldPersistTaps="handled"
        {...dragHidesKeyboard}
      />
    </SearchFrame>
  );
}

type OptionItemProps = {title: string; description: string; selected: boolean; onPress: () => void};

const OptionItem = ({title, description, selected, onPress}: OptionItemProps) => (
  <TapArea role="radio" aria-checked={selected} onPress={onPress} style={styles.row}>
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.description}>{description}</Text>
    </View>
    <TickMark checked={selected} size={24} />
  </TapArea>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray6,
  },
  texts: {flex: 1},
  title: {...Typography['16m'], color: Colors.ink900},
  description: {...Typography['14r'], color: Colors.ink400},
});
