// What stands around the game on both of its screens: the rules, and the card with its header.
import {LinearGradient} from 'expo-linear-gradient';
import type {ComponentProps, ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {Picture} from '@/components/images/Picture';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';

/**
 * Centred by `sheet`, the card leaves 24 on either side of a parent as wide as `Dimens.width`: 360
 * gives 312.
 */
export const CARD_WIDTH = Dimens.width - 48;
/**
 * Header and card both take this through `sheet`, so their edges run on in one colour.
 */
export const CARD_BORDER = '#ebecf0';

/**
 * How far the header is pulled up over what precedes it. The rules add the same amount to their
 * bottom padding: of 64, the header covers 48, and 16 stay free under the last rule.
 */
const OVERLAP = 48;
/**
 * Shown twice, as the heading of the rules and as the hint in the card's header; a change alters
 * both.
 */
const TITLE = 'Bắt đầu thực hành:';
/**
 * Each text also serves as its React key, so no two rules may be equal.
 */
const RULES = [
  'Sudoku gồm một lưới vuông với 9 hàng ngang và 9 hàng dọc',
  'Lưới được chia thành 9 bảng nhỏ, mỗi bảng gồm 3 hàng ngang và 3 hàng dọc',
  'Mẹ cần bấm vào ô cần tìm sau đó chọn các số từ 1 đến 9 để chiến thắng trò chơi',
];

/** The children stand above the rules. */
export const SudokuRules = ({top = 0, children}: {top?: number; children?: ReactNode}) => (
  <LinearGradient colors={['#3388EE', '#55CAF2']} style={{paddingTop: top}}>
    {children}
    <View style={styles.rules}>
      <Text role="heading" style={styles.title}>
        {TITLE}
      </Text>
      {RULES.map(rule => (
        <View key={rule} style={styles.rule}>
          <View style={styles.bullet} />
          <Text style={styles.ruleText}>{rule}</Text>
        </View>
      ))}
    </View>
  </LinearGradient>
);

/**
 * Taken from `Animated.View`, so a screen can pass an animated style, which is applied last and
 * wins over the header's own, and can learn the header's size and place.
 */
type SudokuCardHeaderProps = Pick<ComponentProps<typeof Animated.View>, 'style' | 'onLayout'> & {
  hasMarker?: boolean;
};

/** It lies over the lower edge of the rules. */
export const SudokuCardHeader = ({hasMarker = false, style, onLayout}: SudokuCardHeaderProps) => (
  <Animated.View onLayout={onLayout} style={[styles.header, style]}>
    <Picture source={require('@assets/imgs/survey/sudoku_badge.webp')} style={styles.badge} />
    <View style={styles.names}>
      <Text style={styles.name}>Chơi game Sudoku</Text>
      <Text style={styles.hint}>{TITLE}</Text>
    </View>
    {hasMarker ? (
      <Picture source={require('@assets/imgs/survey/sudoku_marker.webp')} style={styles.marker} />
    ) : null}
  </Animated.View>
);

/**
 * Continues the header downwards: it has no top border, because the header's bottom border already
 * draws that line, and rounds only its lower corners.
 */
export const SudokuCard = ({children}: {children: ReactNode}) => (
  <View style={styles.card}>{children}</View>
);

/**
 * Spread first into `header` and `card`, so that later entries override it, as `borderTopWidth: 0`
 * does. Without `as const`, 'center' would widen to a plain string, which the style types reject.
 */
const sheet = {
  alignSelf: 'center',
  width: CARD_WIDTH,
  borderWidth: 1,
  borderColor: CARD_BORDER,
  backgroundColor: Colors.white500,
} as const;

const styles = StyleSheet.create({
  rules: {gap: 6, paddingTop: 12, paddingHorizontal: 24, paddingBottom: OVERLAP + 16},
  title: {...Typography['16b'], color: Colors.white500},
  rule: {flexDirection: 'row', gap: 10},
  bullet: {width: 8, height: 8, marginTop: 7, borderRadius: 4, backgroundColor: Colors.yellow100},
  ruleText: {...Typography['14m'], flex: 1, color: Colors.white500},
  header: {
    ...sheet,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: -OVERLAP,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
  },
  badge: {width: 40, height: 40},
  names: {flex: 1},
  name: {...Typography['16b'], color: Colors.ink900},
  hint: {...Typography['12r'], color: Colors.ink400},
  marker: {width: 20, height: 20},
  card: {
    ...sheet,
    paddingBottom: 16,
    borderTopWidth: 0,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
});
