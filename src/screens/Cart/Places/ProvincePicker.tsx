/*
 * Shows a titled dialog and reports the tapped entry to its opener. A tap on a row runs through
 * one debounced handler, which calls onPressItem and then closes the dialog; the header's button
 * closes it without a choice. Nothing is kept in state here: the tick follows the selectedId that
 * the opener passed.
 */
import {FlatList, StyleSheet, Text, View} from 'react-native';
import {listOf} from '@/api/records';
import {TickMark} from '@/components/elements/TickMark';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {closeModal} from '@/components/modals/closeModal';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography, theme} from '@/theme';
import {PanelHeader} from '../frame/PanelHeader';

/** A card with one list of provinces or districts, from which one is chosen. */
export function ProvincePicker({
  componentId,
  title,
  data,
  selectedId,
  onPressItem,
}: ScreenProps<typeof Screens.ProvincePicker>) {
  const close = () => closeModal(componentId);
  // One handler serves the whole list, so a quick tap on a second row falls under the same
  // debounce as the first. With a handler per row, two entries could be reported before the dialog
  // is gone.
  const choose = usePressDebounce((entry: (typeof data)[number]) => {
    // The callback is optional: without it a tap merely closes the dialog.
    onPressItem?.(entry);
    close();
  });

  return (
    <View style={styles.screen}>
      <View role="dialog" aria-modal aria-label={title} style={styles.card}>
        <PanelHeader title={title} onClose={close} closeSide="right" />
        <FlatList
          role="radiogroup"
          data={listOf(data)}
          bounces={false}
          initialNumToRender={16}
          keyExtractor={({id}, index) => `${id}-${index}`}
          renderItem={({item}) => (
            <Touchable
              role="radio"
              aria-checked={item.id === selectedId}
              onPress={() => choose(item)}
              style={styles.row}
            >
              <Text numberOfLines={1} style={styles.name}>
                {item.name}
              </Text>
              <TickMark size={24} checked={item.id === selectedId} />
            </Touchable>
          )}
        />
      </View>
    </View>
  );
}

/**
 * The card's height is fixed at 75%, so a long list scrolls inside it.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    padding: 12,
    backgroundColor: theme.BACKGROUND_COLOR_TRANSPARENT,
  },
  card: {height: '75%', overflow: 'hidden', borderRadius: 16, backgroundColor: Colors.white500},
  row: {height: 48, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16},
  name: {...Typography['14r'], flex: 1, color: Colors.ink900},
});
