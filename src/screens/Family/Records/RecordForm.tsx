import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {BottomInset} from '@/components/elements/BottomInset';
import {ItemPickDate} from '@/components/elements/ItemPickDate';
import {ScrollableTabBar} from '@/components/elements/ScrollableTabBar';
import {Avatar} from '@/components/images/Avatar';
import {Storage} from '@/session/Storage';
import {Colors, Typography} from '@/theme';
import type {DateWindow} from '../dates';

/** A kind is the pregnancy, or the gender of a child. */
export const PREGNANCY = 0;

export const KINDS = [
  {title: 'Mang thai', kind: PREGNANCY},
  {title: 'Con trai', kind: 1},
  {title: 'Con gái', kind: 2},
];

type RecordFormProps = {
  tabs: typeof KINDS;
  kind?: number | null;
  onChangeKind?: (kind: number) => void;
  label: string;
  date: string;
  datesNow: () => DateWindow;
  onChangeDate: (date: string) => void;
  isSaving: boolean;
  onSave: () => void;
};

/** Asks for the due date of a pregnancy or the birthday of a child. */
export function RecordForm({
  tabs,
  kind,
  onChangeKind,
  label,
  date,
  datesNow,
  onChangeDate,
  isSaving,
  onSave,
}: RecordFormProps) {
  const {name, avatar} = Storage.user ?? {};
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Avatar
        source={{uri: avatar ?? ''}}
        size={64}
        aria-label={name ?? ''}
        style={styles.centred}
      />
      <View style={styles.pointer} />
      <Text style={styles.greeting}>Chào {name}! Nhập thông tin con của bạn</Text>
      <ScrollableTabBar
        data={tabs}
        activeTabIndex={tabs.findIndex(tab => tab.kind === kind)}
        onChangeTab={tab => isSaving || onChangeKind?.(tab.kind)}
        tabStyle={styles.tab}
        activeTabStyle={styles.tab}
        tabsContainerStyle={styles.tabs}
      />
      <Text style={styles.label}>{label}</Text>
      <ItemPickDate
        aria-label={label}
        value={date}
        getDate={onChangeDate}
        datesNow={datesNow}
        disabled={isSaving}
      />
      <ActionButton
        title="Cập nhật"
        disabled={!date}
        loading={isSaving}
        onPress={onSave}
        textStyle={Typography['16m']}
      />
      <BottomInset />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: {padding: 24},
  centred: {alignSelf: 'center'},
  pointer: {
    alignSelf: 'center',
    width: 14,
    height: 14,
    marginTop: 12,
    marginBottom: -7,
    backgroundColor: Colors.primaryB50,
    transform: [{rotate: '45deg'}],
  },
  greeting: {
    ...Typography['16r'],
    marginBottom: 16,
    padding: 16,
    borderRadius: 16,
    textAlign: 'center',
    color: Colors.ink900,
    backgroundColor: Colors.primaryB50,
  },
  tabs: {flexGrow: 1},
  tab: {flexGrow: 1, height: 48},
  label: {...Typography['14m'], marginTop: 24, marginBottom: 12, color: Colors.ink900},
});
