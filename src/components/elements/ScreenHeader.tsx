import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useBackKey} from '@/components/hooks/useBackKey';
import {Colors, Typography} from '@/theme';
import {Button} from './Button';

const SIDE = 48;

type ScreenHeaderProps = {
  title?: string | null;
  /** Usually `() => goBack(componentId)`. Without it there is no button. */
  onBack?: () => void;
  /** Shows a cross in place of the arrow. */
  isModal?: boolean;
  /** Controls at the right edge. */
  right?: ReactNode;
  /** Stands in place of the title. */
  children?: ReactNode;
  /** The colour of the title and the button. */
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** The top of a screen that hides the navigation's own bar. It keeps clear of the status bar. */
export function ScreenHeader({
  title,
  onBack,
  isModal = false,
  right,
  children,
  color = Colors.ink900,
  style,
}: ScreenHeaderProps) {
  const {top} = useSafeAreaInsets();
  useBackKey(onBack);
  return (
    <View style={[styles.bar, {paddingTop: top}, style]}>
      <View style={styles.side}>
        {onBack ? (
          <Button
            icon={isModal ? 'ic-close' : 'ic-chevron-left'}
            iconSize={24}
            iconColor={color}
            aria-label={isModal ? 'Đóng' : 'Quay lại'}
            onPress={onBack}
            style={styles.button}
          />
        ) : null}
      </View>
      <View style={styles.middle}>
        {children ??
          (title ? (
            <Text role="heading" numberOfLines={1} style={[styles.title, {color}]}>
              {title}
            </Text>
          ) : null)}
      </View>
      <View style={styles.side}>{right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 4,
    backgroundColor: Colors.white500,
  },
  side: {
    minWidth: SIDE,
    height: SIDE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  button: {width: SIDE, height: SIDE},
  middle: {flex: 1},
  title: {...Typography['16b'], textAlign: 'center'},
});
