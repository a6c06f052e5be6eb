// The filters that are chosen from chips: a stage with its values, and the kind of post. A second tap
// on a chip takes it back.
import {type ReactNode, useState} from 'react';
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {listOf} from '@/api/records';
import type {FilterSource, FilterStage} from '@/api/search/records';
import {TapArea} from '@/components/elements/TapArea';
import {SearchSuggestHeader} from '../../SearchSuggestHeader';
import {labels, SELECTED_BORDER} from './look';

/**
 * A press on a stage reports the stage together with its values, while a press on a value reports
 * the values alone, so the parent has to remember the stage. Taking a stage back is reported as 0
 * with an empty list.
 */
type SearchStageFilterProps = {
  data: FilterStage[];
  onPressStageItem: (stageId: number, valueIds: number[]) => void;
  onPressValueItem: (valueIds: number[]) => void;
};

/**
 * The result is sliced and mapped directly, also while no stage is chosen, so it has to be an
 * array for a missing stage too.
 */
const valuesOf = (stage?: FilterStage) => listOf(stage?.values);

/** A stage brings its first value with it, and its last chosen value goes only with the stage. */
export function SearchStageFilter({
  data,
  onPressStageItem,
  onPressValueItem,
}: SearchStageFilterProps) {
  // While this is undefined there are no values, and the second block below disappears together
  // with its title.
  const [stage, setStage] = useState<FilterStage>();
  const [valueIds, setValueIds] = useState<number[]>([]);

  function toggleStage(pressed: FilterStage) {
    // Stages are compared by id and not as objects, so a chosen stage is still recognised when
    // `data` is loaded anew.
    const chosen = pressed.id === stage?.id ? undefined : pressed;
    // A stage with the values 4, 5 and 6 gives [4]. A stage without values, or one that is taken
    // back, gives [].
    const ids = valuesOf(chosen)
      .slice(0, 1)
      .map(({id}) => id);
    setStage(chosen);
    setValueIds(ids);
    onPressStageItem(chosen?.id ?? 0, ids);
  }

  function toggleValue(id: number) {
    // With [4] chosen, a press on 5 gives [4, 5]: new values go to the end, unlike the topics,
    // where the newest comes first.
    const ids = valueIds.includes(id) ? valueIds.filter(other => other !== id) : [...valueIds, id];
    // With only [4] chosen, a press on 4 would leave nothing, so it changes neither the state nor
    // the parent's filters.
    if (ids.length === 0) return;
    setValueIds(ids);
    onPressValueItem(ids);
  }

  return (
    <>
      <ChipBlock title="Giai đoạn">
        {data.map(item => (
          <SearchValueFilterItem
            key={item.id}
            role="radio"
            label={item.name}
            selected={item.id === stage?.id}
            onPressItem={() => toggleStage(item)}
          />
        ))}
      </ChipBlock>
      <ChipBlock title={stage?.label}>
        {valuesOf(stage).map(({id, name}) => (
          <SearchValueFilterItem
            key={id}
            role="checkbox"
            label={name}
            selected={valueIds.includes(id)}
            onPressItem={() => toggleValue(id)}
          />
        ))}
      </ChipBlock>
    </>
  );
}

/** The source 0 is that of all posts. */
const NO_SOURCE = -1;

type SearchSourceFilterProps = {
  data: FilterSource[];
  onPressFilterItem: (sourceId: number) => void;
};

export function SearchSourceFilter({data, onPressFilterItem}: SearchSourceFilterProps) {
  // It starts at -1 and not at 0, since 0 is a real source whose chip would otherwise look chosen
  // from the start.
  const [sourceId, setSourceId] = useState(NO_SOURCE);
  function toggle(id: number) {
    const chosen = id === sourceId ? NO_SOURCE : id;
    setSourceId(chosen);
    // Taking a chip back reports -1, so the parent can tell "nothing chosen" from the source 0 and
    // has to handle both.
    onPressFilterItem(chosen);
  }
  return (
    <ChipBlock title="Loại bài">
      {data.map(({id, source}) => (
        <SearchValueFilterItem
          key={id}
          role="radio"
          label={source}
          selected={id === sourceId}
          onPressItem={() => toggle(id)}
        />
      ))}
    </ChipBlock>
  );
}

/**
 * The title is drawn only when there are chips under it; otherwise the result is `false`, which
 * React renders as nothing. The children must be one mapped array, because its length is read.
 */
const ChipBlock = ({title, children}: {title?: string | null; children: ReactNode[]}) =>
  children.length > 0 && (
    <View>
      <SearchSuggestHeader text={title} />
      <View style={styles.chips}>{children}</View>
    </View>
  );

/**
 * A radio is one of several that exclude each other, as stages and sources do; a checkbox can be
 * chosen along with others, as values can. The role only tells assistive technology so: the rule
 * itself is kept by the toggles above.
 */
type ChipProps = {
  role: 'radio' | 'checkbox';
  label?: string | null;
  selected: boolean;
  onPressItem: () => void;
};

function SearchValueFilterItem({role, label, selected, onPressItem}: ChipProps) {
  // The 48 are the row's side padding of 2 × 16 and two gaps of 8, so three chips fit in a row. A
  // window 412 wide gives 364 / 3 = 121.3, rounded down to 121; a wider chip could push the third
  // one onto the next row.
  const width = Math.floor((useWindowDimensions().width - 48) / 3);
  return (
    <TapArea
      role={role}
      aria-checked={selected}
      hitSlop={4}
      onPress={onPressItem}
      style={[styles.chip, selected && styles.selected, {width}]}
    >
      <Text numberOfLines={2} style={selected ? labels.selected : labels.plain}>
        {label}
      </Text>
    </TapArea>
  );
}

const styles = StyleSheet.create({
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16, paddingBottom: 8},
  chip: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: '#F7F7F7',
  },
  selected: {borderWidth: 0.5, borderColor: SELECTED_BORDER, backgroundColor: '#EDFAFF'},
});
