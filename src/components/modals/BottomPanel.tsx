import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useBackKey} from '@/components/hooks/useBackKey';
import {Colors, theme} from '@/theme';

type BottomPanelProps = {
  label: string;
  /** Called on a tap above the panel. */
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A white panel at the foot of a dimmed screen. Unlike a sheet it can't be dragged, so it may hold lists. */
export function BottomPanel({label, onClose, style, children}: BottomPanelProps) {
  const {top, bottom} = useSafeAreaInsets();
  useBackKey(onClose);
  return (
    <View style={[styles.screen, {paddingTop: top + 50}]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => onClose()}
        style={StyleSheet.absoluteFill}
      />
      <View
        role="dialog"
        aria-modal
        aria-label={label}
        style={[styles.panel, {paddingBottom: bottom}, style]}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'flex-end',
    backgroundColor: theme.BACKGROUND_COLOR_TRANSPARENT,
  },
  panel: {
    flexShrink: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white500,
  },
});
