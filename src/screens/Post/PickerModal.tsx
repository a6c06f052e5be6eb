import {StyleSheet, Text, View} from 'react-native';
import type {PostRecord} from '@/api/posts';
import {CloseOnDragModal} from '@/components/CloseOnDragModal';
import {FontIcon} from '@/components/elements/FontIcon';
import {useAndroidBackHandler} from '@/components/hooks/useAndroidBackHandler';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Touchable} from '@/components/Touchable';
import {USER_FEED_ACTIONS, USER_FEED_ACTIONS_KEY} from '@/config/constants/menus';
import {USER_TYPES} from '@/config/constants/users';
import {Navigation} from '@/navigation/Navigation';
import {Storage} from '@/session/Storage';
import {Colors, Typography} from '@/theme';

type MenuEntry = (typeof USER_FEED_ACTIONS)[number];
type Key = MenuEntry['key'];

type PickerModalProps = {
  componentId: string;
  post?: PostRecord;
  /** Whether the signed-in user follows the writer. */
  isFollowed?: boolean;
  /** Takes the chosen entry once the menu is gone. */
  onModalSelected?: (entry: MenuEntry) => void;
};

const {DELETE, MESSAGE, BLOCK, FOLLOW, UNFOLLOW} = USER_FEED_ACTIONS_KEY;
const ABOUT_OTHERS: readonly Key[] = [MESSAGE, BLOCK, FOLLOW, UNFOLLOW];
const NAMING_THE_WRITER: readonly Key[] = [MESSAGE, FOLLOW, UNFOLLOW];

function isOffered(key: Key, {post, isFollowed = false}: PickerModalProps): boolean {
  const {id: writerId = 0, type: writerType} = post?.user ?? {};
  const isOwn = writerId === Storage.user?.id;
  if (key === DELETE) return isOwn || Boolean(Storage.user?.isMaster);
  if (isOwn && ABOUT_OTHERS.includes(key)) return false;
  if (key === MESSAGE) return writerType !== USER_TYPES.teacher;
  if (key === FOLLOW) return !isFollowed;
  return key !== UNFOLLOW || isFollowed;
}

/** The menu of a post. It only tells what was chosen; whoever opened it acts. */
export function PickerModal(props: PickerModalProps) {
  const {componentId, post, onModalSelected} = props;
  const close = () => {
    Navigation.dismissModal(componentId).catch(() => {});
  };
  useAndroidBackHandler(() => {
    close();
    return true;
  }, componentId);
  const choose = usePressDebounce((entry: MenuEntry) => {
    Navigation.dismissModal(componentId).then(
      () => onModalSelected?.(entry),
      () => {},
    );
  });

  return (
    <CloseOnDragModal dismissModal={close}>
      <View style={styles.handle} />
      <View style={[styles.panel, {paddingBottom: Storage.deviceInfo?.hasNotch ? 24 : 16}]}>
        {USER_FEED_ACTIONS.filter(({key}) => isOffered(key, props)).map(entry => (
          <Touchable key={entry.key} onPress={() => choose(entry)} style={styles.row}>
            <FontIcon name={entry.icon} size={20} color={Colors.ink400} />
            <Text numberOfLines={2} style={styles.title}>
              {entry.title}
              {NAMING_THE_WRITER.includes(entry.key) && ` ${post?.user?.name ?? ''}`}
            </Text>
          </Touchable>
        ))}
      </View>
    </CloseOnDragModal>
  );
}

const styles = StyleSheet.create({
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginBottom: 8,
    borderRadius: 2,
    backgroundColor: Colors.white500,
  },
  panel: {
    paddingTop: 8,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white500,
  },
  row: {minHeight: 48, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16},
  title: {...Typography['16r'], flex: 1, marginLeft: 12, color: Colors.ink900},
});
