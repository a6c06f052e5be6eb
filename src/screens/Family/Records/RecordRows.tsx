// The rows of the family: a tap edits the record, and "Xóa" deletes it.
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {type ChildRecord, GENDER} from '@/api/family/records';
import {Button} from '@/components/elements/Button';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Picture} from '@/components/images/Picture';
import type {PictureSource} from '@/components/images/sources';
import {type ParamsOf, pushSingleScreen, showToast} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import {useToday} from '@/session/today';
import type {AppDispatch} from '@/store';
import {askWorker} from '@/store/askWorker';
import {deletePregnancyInfo, getListChild, removeChild} from '@/store/family/actions';
import {getInfoPregnant} from '@/store/family/reads';
import {Colors, Typography} from '@/theme';
import {weeksPregnant} from '@/utils/pregnancy';
import {FAMILY_ICONS} from '../icons';
import {announce} from './announce';

type RecordRowProps = {
  title: string;
  picture: PictureSource;
  record: ParamsOf<typeof Screens.UpdateInfoChild>;
  /** Rejects when the record stays. */
  remove: () => Promise<unknown>;
};

function RecordRow({title, picture, record, remove}: RecordRowProps) {
  const [isDeleting, setIsDeleting] = useState(false);
  const edit = () =>
    pushSingleScreen(
      Storage.currentScreenStackId,
      Screens.UpdateInfoChild,
      'Cập nhật thông tin',
      record,
    );
  async function onDelete() {
    setIsDeleting(true);
    await remove().then(
      () => announce('Bạn đã xóa thông tin con thành công!'),
      () => showToast({message: 'Xóa thông tin con thất bại!'}),
    );
    setIsDeleting(false);
  }

  return (
    <View style={styles.row}>
      <Button aria-label={title} hitSlop={{}} onPress={edit} style={styles.record}>
        <Picture source={picture} style={styles.picture} />
        <Text style={styles.title}>{title}</Text>
      </Button>
      {isDeleting ? (
        <ProgressBar size={18} style={styles.delete} />
      ) : (
        <Button
          label="Xóa"
          aria-label={`Xóa ${title}`}
          hitSlop={{}}
          labelStyle={styles.deleteText}
          onPress={onDelete}
          style={styles.delete}
        />
      )}
    </View>
  );
}

export function ItemPregnancy({dueDate}: {dueDate: string}) {
  const dispatch = useDispatch<AppDispatch>();
  const week = weeksPregnant(dueDate, useToday());
  async function remove() {
    await askWorker(callbacks => dispatch(deletePregnancyInfo.request(callbacks)));
    dispatch(getInfoPregnant());
  }
  return (
    <RecordRow
      title={`Thai ${week} tuần tuổi`}
      picture={FAMILY_ICONS.pregnancy}
      record={{dueDate}}
      remove={remove}
    />
  );
}

export function ItemChild({child}: {child: ChildRecord}) {
  const dispatch = useDispatch();
  const {id, gender, image, info} = child;
  const isBoy = gender === GENDER.boy;
  const remove = () =>
    askWorker(({callbackSuccess, callbackError}) =>
      id ? dispatch(removeChild(id, callbackSuccess, callbackError)) : callbackError(),
    ).finally(() => dispatch(getListChild()));
  return (
    <RecordRow
      title={`Con ${isBoy ? 'trai' : 'gái'} ${info?.age ?? ''}`.trim()}
      picture={image ? {uri: image} : FAMILY_ICONS[isBoy ? 'boy' : 'girl']}
      record={{dataChild: child}}
      remove={remove}
    />
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: Colors.black200},
  record: {flex: 1, minHeight: 64, gap: 12},
  picture: {width: 40, height: 40, borderRadius: 20},
  title: {...Typography['16r'], flex: 1, color: Colors.ink900},
  delete: {width: 56, height: 64},
  deleteText: {...Typography['14m'], color: Colors.red500},
});
