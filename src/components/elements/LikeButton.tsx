import {useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import {requireLogin} from '@/navigation/guards';
import {Colors, Typography} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';
import {Button} from './Button';
import {Heart} from './Heart';

type LikeButtonProps = {
  isLike?: boolean;
  /** Called after a tap of a signed-in user; the caller sends the like. */
  onPress?: () => void;
  disabled?: boolean;
  size?: number;
  isCalm?: boolean;
  iconColor?: string;
  label?: string | number;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** The heart of post cards. It flips at once and follows `isLike` whenever that changes. */
export function LikeButton({
  isLike = false,
  onPress,
  disabled = false,
  size = 24,
  isCalm,
  iconColor = Colors.ink900,
  label,
  labelStyle,
  style,
}: LikeButtonProps) {
  const [isLiked, setIsLiked] = useState(isLike);
  const progress = useSharedValue(isLike ? 1 : 0);
  useEffect(() => setIsLiked(isLike), [isLike]);
  useEffect(() => {
    progress.value = isLiked ? withSpring(1) : 0;
  }, [isLiked, progress]);

  const tint = useAnimatedStyle(() => ({
    color: interpolateColor(progress.value, [0, 1], [iconColor, Colors.brandB]),
  }));
  const hasLabel = !isNullOrEmpty(label);
  const action = disabled ? 'Lượt thích' : isLiked ? 'Bỏ thích' : 'Thích';
  const isCount = hasLabel && /\d/.test(String(label));

  return (
    <Button
      aria-label={isCount ? `${action}, ${label}` : action}
      disabled={disabled}
      onPress={() =>
        requireLogin(() => {
          setIsLiked(liked => !liked);
          onPress?.();
        })
      }
      style={style}
    >
      <View style={styles.row}>
        <Heart progress={progress} size={size} plainColor={iconColor} isCalm={isCalm} />
        {hasLabel && (
          <Animated.Text style={[styles.label, tint, labelStyle]}>{label}</Animated.Text>
        )}
      </View>
    </Button>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'visible',
  },
  label: {...Typography['16r'], marginHorizontal: 6, marginBottom: 1},
});
