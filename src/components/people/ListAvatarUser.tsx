import {StyleSheet, View} from 'react-native';
import {Image} from '@/components/images/Image';
import {Colors} from '@/theme';

type ListAvatarUserProps = {
  data?: readonly {avatar?: string | null}[];
  numberAvatar?: number;
  /** How far each picture lies over the one after it. */
  marginAvatar?: number;
  size?: number;
  isShowIconActive?: boolean;
};

/** The first few users of a list as overlapping pictures, the first on top. */
export function ListAvatarUser({
  data = [],
  numberAvatar = 5,
  marginAvatar = 10,
  size = 32,
  isShowIconActive = false,
}: ListAvatarUserProps) {
  if (data.length === 0) return null;
  return (
    <View style={[styles.row, {marginLeft: marginAvatar}]}>
      {data.slice(0, numberAvatar).map(({avatar}, index) => (
        <Image
          // biome-ignore lint/suspicious/noArrayIndexKey: the pictures have no other identity
          key={index}
          source={{uri: avatar ?? undefined}}
          recyclingKey={avatar}
          style={[
            styles.picture,
            {width: size, height: size, marginLeft: -marginAvatar, zIndex: numberAvatar - index},
          ]}
        />
      ))}
      {isShowIconActive && <View style={[styles.online, {zIndex: numberAvatar + 1}]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignSelf: 'flex-start'},
  picture: {
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.white500,
    backgroundColor: Colors.ink50,
  },
  online: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: '#09E212',
  },
});
