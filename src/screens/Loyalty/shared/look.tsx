// What the screens of points and rewards share of their looks.
import {StyleSheet, View} from 'react-native';
import {Picture} from '@/components/images/Picture';
import {Colors} from '@/theme';

export const ACCENT = '#ff6699';

export const CARD_SHADOW = '0 1px 4px rgba(0, 0, 0, 0.14)';

/** The props of a list that neither bounces nor shows a scroll bar. */
export const quietList = {
  bounces: false,
  overScrollMode: 'never',
  showsVerticalScrollIndicator: false,
  showsHorizontalScrollIndicator: false,
} as const;

export const {page, rest} = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white500},
  /** Takes the room that a header leaves. */
  rest: {flex: 1},
});

/** Makes the separator of a list. */
export const gapOf = (size: number) => () => <View style={{width: size, height: size}} />;

export const Coin = ({size}: {size: number}) => (
  <Picture source={require('@assets/imgs/loyalty/coin.webp')} style={{width: size, height: size}} />
);
