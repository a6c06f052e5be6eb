/*
 * Shows the entries of a plan in a bottom sheet and hands the pressed one to its caller. It holds
 * no state of its own: the caller mounts it to open it and must unmount it when onClose is called,
 * be it after a choice or a pull down.
 */
import BottomSheet, {
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import {StyleSheet, Text} from 'react-native';
import type {PlanEntry} from '@/api/classes/records';
import {BottomInset} from '@/components/elements/BottomInset';
import {TapArea} from '@/components/elements/TapArea';
import {SheetBackdrop} from '@/components/modals/SheetBackdrop';
import {UNSPOKEN} from '@/components/modals/unspoken';
import {Colors, Typography} from '@/theme';

/**
 * The sheet opens at the first stop. Kept outside the component so that every render passes the
 * same array.
 */
const STOPS = ['75%', '100%'];

/**
 * UNSPOKEN comes after the library's props so that it overrides them. Defined at module level, the
 * handle keeps its identity and is not remounted on each render.
 */
const Handle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle {...props} {...UNSPOKEN} accessibilityHint={null} />
);

type SelectorSheetProps = {
  entries: PlanEntry[];
  onChoose: (entry: PlanEntry) => void;
  onClose: () => void;
};

/** The weeks or items of a plan, to choose one. It can be pulled up over the whole screen. */
export function SelectorSheet({entries, onChoose, onClose}: SelectorSheetProps) {
  // Dynamic sizing is off because it would add the content height as a further stop. Entries are
  // keyed by their whole JSON, so two identical entries would share a key.
  return (
    <BottomSheet
      snapPoints={STOPS}
      enableDynamicSizing={false}
      enablePanDownToClose
      {...UNSPOKEN}
      handleComponent={Handle}
      backgroundComponent={null}
      backdropComponent={SheetBackdrop}
      onClose={onClose}
      style={styles.sheet}
    >
      <BottomSheetScrollView>
        {entries.map(entry => (
          <TapArea
            key={JSON.stringify(entry)}
            onPress={() => {
              // Both calls run in one press, so closing does not wait for the load that the choice
              // starts.
              onClose();
              onChoose(entry);
            }}
            style={styles.entry}
          >
            <Text style={styles.title}>{entry.title}</Text>
          </TapArea>
        ))}
        <BottomInset />
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: {borderRadius: 15, backgroundColor: Colors.white500},
  entry: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.ink100,
  },
  title: {...Typography['16r'], color: Colors.ink900},
});
