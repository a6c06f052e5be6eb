import {useEffect, useState} from 'react';
import {ScrollView, StyleSheet, Text} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ActionButton} from '@/components/elements/ActionButton';
import {BottomInset} from '@/components/elements/BottomInset';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {useRetryOnReturn} from '@/components/hooks/useRetryOnReturn';
import {Avatar} from '@/components/images/Avatar';
import {PullToRefresh} from '@/components/lists/PullToRefresh';
import {pushSingleScreen} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import {useToday} from '@/session/today';
import type {AppDispatch} from '@/store';
import {getListChild} from '@/store/family/actions';
import {getInfoPregnant} from '@/store/family/reads';
import {selectChildren, selectPregnancy} from '@/store/family/slices';
import {Colors, Typography} from '@/theme';
import {ItemChild, ItemPregnancy} from './RecordRows';

const add = () =>
  pushSingleScreen(Storage.currentScreenStackId, Screens.CreateNewChild, 'Thông tin con');

/** The user's pregnancy and children. */
export function InfoBaby() {
  const dispatch = useDispatch<AppDispatch>();
  const children = useSelector(selectChildren);
  const pregnancy = useSelector(selectPregnancy);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const today = useToday();
  const hasRecords = Boolean(pregnancy.dueDate) || children.length > 0;

  const read = useLatestCallback(() => {
    const fail = () => setHasFailed(true);
    setHasFailed(false);
    dispatch(getListChild(undefined, fail));
    return dispatch(getInfoPregnant(undefined, fail));
  });
  // The service tells how old a child is on the day of the answer.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each day is read anew
  useEffect(() => void read(), [today, read]);
  useRetryOnReturn(hasFailed, read);

  async function refresh() {
    setIsRefreshing(true);
    await read();
    setIsRefreshing(false);
  }

  return (
    <ScrollView
      refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />}
      contentContainerStyle={styles.content}
    >
      <Avatar
        source={{uri: Storage.user?.avatar ?? ''}}
        size={64}
        aria-label={Storage.user?.name ?? ''}
        style={styles.avatar}
      />
      {pregnancy.dueDate ? <ItemPregnancy dueDate={pregnancy.dueDate} /> : null}
      {children.map(child => (
        <ItemChild key={child.id} child={child} />
      ))}
      {!hasRecords && (
        <Text style={styles.empty}>
          Bạn chưa có bất kỳ thông tin con nào. Cập nhật thông tin con của bạn để sử dụng các ứng
          dụng của Vemalo nhé.
        </Text>
      )}
      <ActionButton
        title={hasRecords ? 'Thêm con' : 'Cập nhật thông tin con'}
        onPress={add}
        textStyle={Typography['16m']}
      />
      <BottomInset />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: {flexGrow: 1, padding: 24},
  avatar: {alignSelf: 'center', marginBottom: 16},
  empty: {...Typography['16r'], textAlign: 'center', color: Colors.ink400},
});
