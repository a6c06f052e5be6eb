import {type ReactElement, type Ref, useImperativeHandle, useRef, useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {Dimens} from '@/utils/scaling';

export type CellStripHandle = {
  /** Brings a cell to the middle of the screen. An index that the strip lacks is ignored. */
  centre(index: number): void;
};

type CellStripProps<Item> = {
  ref?: Ref<CellStripHandle>;
  data: readonly Item[];
  cellWidth: number;
  /** The cell at the left edge when the strip first shows. */
  firstIndex: number;
  /** Keeps the last cell clear of what lies over the strip's end. */
  endSpace?: number;
  renderCell: (item: Item, index: number) => ReactElement;
};

/** A long row of tabs of one width. It finds any of them without measuring, and draws only a few. */
export function CellStrip<Item>({
  ref,
  data,
  cellWidth,
  firstIndex,
  endSpace = 0,
  renderCell,
}: CellStripProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const inView = Math.ceil(Dimens.width / cellWidth);
  const [start] = useState(Math.max(0, Math.min(firstIndex, data.length - inView)));

  useImperativeHandle(ref, () => ({
    centre(index) {
      if (!(index >= 0 && index < data.length)) return;
      const offset = Math.max(0, (index + 0.5) * cellWidth - Dimens.width / 2);
      list.current?.scrollToOffset({offset, animated: true});
    },
  }));

  return (
    <FlatList
      ref={list}
      horizontal
      role="tablist"
      data={data}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      initialScrollIndex={start}
      initialNumToRender={inView + 1}
      windowSize={5}
      updateCellsBatchingPeriod={20}
      getItemLayout={(_data, index) => ({index, length: cellWidth, offset: cellWidth * index})}
      keyExtractor={(_item, index) => String(index)}
      renderItem={({item, index}) => (
        <View style={[styles.cell, {width: cellWidth}]}>{renderCell(item, index)}</View>
      )}
      contentContainerStyle={{paddingRight: endSpace}}
    />
  );
}

const styles = StyleSheet.create({cell: {height: 48, justifyContent: 'center'}});
