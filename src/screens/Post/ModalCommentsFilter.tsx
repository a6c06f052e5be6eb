/*
 * Lets the user pick one of two comment orders from a radio group in a bottom sheet. A tap goes
 * through one debounced handler, which reports the order if it differs from the selected one and
 * then closes the modal. The selection itself lives with the caller: it comes in as selectedFilter
 * and is not kept here.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {CommentOrder} from '@/api/posts';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {closeModal} from '@/components/modals/closeModal';
import {Sheet} from '@/components/modals/Sheet';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';

/**
 * The rows stand in the order of this array. The value goes to the caller and serves as key; title
 * and description are just for reading.
 */
const ORDERS: {value: CommentOrder; title: string; description: string}[] = [
  {
    value: 'highlight',
    title: 'Phù hợp nhất',
    description: 'Hiển thị bình luận của bạn và những bình luận có nhiều tương tác trước tiên',
  },
  {
    value: 'newest',
    title: 'Mới nhất',
    description: 'Hiển thị tất cả bình luận, theo thứ tự từ mới nhất đến cũ nhất.',
  },
];

/** Asks in which order the comments of a post are to stand. */
export function ModalCommentsFilter({
  componentId,
  selectedFilter,
  onSelectFilter,
}: ScreenProps<typeof Screens.ModalCommentsFilter>) {
  const close = () => closeModal(componentId);
  // The caller hears of the choice before the modal starts to close. With 'newest' selected, a tap
  // on that row merely closes, so the comments aren't asked for again; a tap on the other row
  // calls onSelectFilter with 'highlight' and then closes.
  const choose = usePressDebounce((value: CommentOrder) => {
    if (value !== selectedFilter) onSelectFilter?.(value);
    close();
  });

  return (
    <Sheet dismissModal={close}>
      <View role="radiogroup" aria-label="Lọc bình luận">
        <Text style={styles.heading}>Lọc bình luận</Text>
        {ORDERS.map(({value, title, description}) => (
          <Touchable
            key={value}
            role="radio"
            aria-checked={value === selectedFilter}
            onPress={() => choose(value)}
            style={styles.row}
          >
            <View style={styles.texts}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.description}>{description}</Text>
            </View>
            <View style={[styles.ring, value === selectedFilter && styles.chosen]}>
              {value === selectedFilter && <View style={styles.dot} />}
            </View>
          </Touchable>
        ))}
      </View>
    </Sheet>
  );
}

/**
 * The radio mark is built from two views. A ring of 20 with a border of 2 leaves 16 inside, so the
 * centred dot of 10 has 3 free on each side. Each radius is half the width, which makes both
 * round; change them together.
 */
const styles = StyleSheet.create({
  heading: {...Typography['16b'], marginTop: 8, textAlign: 'center', color: Colors.ink900},
  row: {flexDirection: 'row', alignItems: 'center', padding: 16},
  texts: {flex: 1, marginRight: 16},
  title: {...Typography['16m'], color: Colors.ink900},
  description: {...Typography['14r'], color: Colors.ink400},
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
    borderColor: Colors.ink100,
  },
  chosen: {borderColor: Colors.primaryA500},
  dot: {width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.primaryA500},
});
