import {Image} from 'expo-image';
import {memo, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {Colors, Typography} from '@/theme';

const small = {width: 87, height: 80, marginTop: 65};

const pictures = new Map([
  ['user', {source: require('@assets/imgs/empty/empty-user.webp'), size: small}],
  ['picture', {source: require('@assets/imgs/empty/empty-picture.webp'), size: small}],
  ['comment', {source: require('@assets/imgs/empty/empty-comment.webp'), size: small}],
  [
    'product',
    {
      source: require('@assets/imgs/empty/empty-product.webp'),
      size: {width: 87, height: 112, marginTop: 40},
    },
  ],
  [
    'cart',
    {
      source: require('@assets/imgs/empty/empty_cart.webp'),
      size: {width: 177, height: 130, marginTop: 60},
    },
  ],
  ['coupon', {source: require('@assets/imgs/empty/empty_coupon.webp'), size: small}],
  [
    'course',
    {
      source: require('@assets/imgs/empty/empty-course.webp'),
      size: {width: 180, height: 150, marginTop: 60},
    },
  ],
]);
const anyOther = {source: require('@assets/imgs/empty/empty-post.webp'), size: small};

type EmptyListProps = {
  /** "user", "picture", "comment", "product", "cart", "coupon" or "course"; any other is a post. */
  type?: string;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  /** Shown under the message. */
  children?: ReactNode;
};

/** What stands in place of a list that has nothing to show. */
export const EmptyList = memo(function EmptyList({
  type = 'post',
  label = 'Không có nội dung phù hợp',
  labelStyle,
  style,
  children,
}: EmptyListProps) {
  const {source, size} = pictures.get(type) ?? anyOther;
  return (
    <View style={[styles.column, style]}>
      <Image source={source} style={size} contentFit="contain" />
      <Text style={[styles.label, labelStyle]}>{label}</Text>
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  column: {alignItems: 'center'},
  label: {
    ...Typography['12r'],
    color: Colors.ink400,
    textAlign: 'center',
    marginTop: 16,
    marginHorizontal: 16,
    marginBottom: 65,
  },
});
