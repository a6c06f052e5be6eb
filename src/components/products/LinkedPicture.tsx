import {type ImageStyle, type StyleProp, View} from 'react-native';
import {Picture} from '@/components/images/Picture';
import type {PictureProps} from '@/components/images/pictureProps';
import {isLink} from '@/utils/validators';

type LinkedPictureProps = Pick<PictureProps, 'contentFit'> & {
  url?: string | null;
  style: StyleProp<ImageStyle>;
};

/** A picture that the service names. Where the address is no link, its place stays empty. */
export const LinkedPicture = ({url, contentFit, style}: LinkedPictureProps) =>
  isLink(url) ? (
    <Picture source={{uri: url}} contentFit={contentFit} style={style} />
  ) : (
    <View style={style} />
  );
