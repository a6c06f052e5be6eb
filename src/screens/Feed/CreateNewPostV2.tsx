import {StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import {Touchable} from '@/components/elements/Touchable';
import {Image} from '@/components/images/Image';
import type {RootState} from '@/store';
import {Colors} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';

type CreateNewPostV2Props = {
  onPressCreate?: () => void;
  /** Invites to write. */
  data?: string;
};

/** The bar above the posts: it looks like a field, and opens the post composer. */
export function CreateNewPostV2({onPressCreate, data = 'Bạn đang nghĩ gì?'}: CreateNewPostV2Props) {
  const avatar = useSelector(({app}: RootState) => app.user?.avatar);
  return (
    <View style={styles.bar}>
      {avatar ? <Image source={avatar} style={styles.avatar} /> : null}
      <Touchable onPress={onPressCreate} style={styles.field}>
        <Text numberOfLines={1} style={styles.prompt}>
          {data}
        </Text>
        <Icon source={IconAssets.image} width={24} height={24} fill={TEXT_COLOR} />
      </Touchable>
    </View>
  );
}

const TEXT_COLOR = '#636365';

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: Colors.white500,
  },
  avatar: {width: 40, height: 40, borderRadius: 20},
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    height: 40,
    borderRadius: 20,
    paddingHorizontal: 16,
    backgroundColor: '#F5F6F8',
  },
  prompt: {flexShrink: 1, fontSize: 15, color: TEXT_COLOR, fontFamily: 'Roboto-Regular'},
});
