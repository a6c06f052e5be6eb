/*
 * Samples of the picture components: avatars, lazy and resized images, a row of avatars and the
 * placeholder for deleted content. Working addresses stand beside ones that cannot load, so the
 * fallback of each image component can be compared with its normal look.
 */
import {StyleSheet, View} from 'react-native';
import {getUserIndicator} from '@/components/elements/UserIndicator';
import {Avatar, LazyImage} from '@/components/images';
import {ResizeImage} from '@/components/images/ResizeImage';
import {ListAvatarUser} from '@/components/people/ListAvatarUser';
import {Deleted} from '@/components/placeholders/Deleted';
import {USER_TYPES} from '@/config/constants';
import {Colors} from '@/theme';
import {Row} from '../Row';
import {samplePictures} from '../samplePictures';
import type {Section} from '../section';

const {avatar, wide, tall} = samplePictures;
/**
 * Eight users who share one picture; they carry no id or name.
 */
const users = Array.from({length: 8}, () => ({avatar}));

export const Pictures: Section = {
  // The last two sources are a bare path without a scheme and an empty address. The grey
  // background makes the area of the empty one visible.
  Avatar: () => (
    <Row>
      <Avatar source={{uri: avatar}} onPress={() => {}} />
      <Avatar
        source={{uri: avatar}}
        indicator={getUserIndicator(USER_TYPES.student, 20).indicate}
      />
      <Avatar source={{uri: avatar}} processing />
      <Avatar source={{uri: '/data/photo.jpg'}} size={40} />
      <Avatar source={{uri: ''}} size={40} style={styles.onGrey} />
    </Row>
  ),
  // The second address is made to fail by swapping '/assets' for '/nowhere' in the working one.
  // The third names a file on the device.
  LazyImage: () => (
    <Row>
      <LazyImage source={{uri: wide}} style={styles.picture} />
      <LazyImage
        source={{uri: `${wide}?missing`.replace('/assets', '/nowhere')}}
        style={styles.picture}
      />
      <LazyImage source={{uri: 'file:///photo.jpg'}} style={styles.picture} />
    </Row>
  ),
  // Only a width is passed, for a wide and a tall picture. The .invalid domain is reserved and
  // never resolves, so the last one must fail.
  ResizeImage: () => (
    <Row>
      <ResizeImage url={wide} width={140} />
      <ResizeImage url={tall} width={80} />
      <ResizeImage url="https://nowhere.invalid/picture.png" width={80} />
    </Row>
  ),
  // The same eight users with default settings, then with numberAvatar={3} and smaller pictures.
  ListAvatarUser: () => (
    <Row>
      <ListAvatarUser data={users} />
      <ListAvatarUser data={users} numberAvatar={3} size={24} isShowIconActive />
    </Row>
  ),
  Deleted: () => (
    <View style={styles.page}>
      <Deleted onPressBack={() => {}} />
    </View>
  ),
};

const styles = StyleSheet.create({
  onGrey: {backgroundColor: Colors.ink100},
  picture: {width: 100, height: 80, backgroundColor: Colors.ink50},
  page: {height: 220, backgroundColor: Colors.black50},
});
