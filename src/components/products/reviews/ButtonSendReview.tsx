import {StyleSheet, Text} from 'react-native';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';

type ButtonSendReviewProps = {
  loading: boolean;
  /** The review has been sent. */
  disabled: boolean;
  isEmptyReviewContent: boolean;
  onPressWriteReview: () => void;
};

export function ButtonSendReview({
  loading,
  disabled,
  isEmptyReviewContent,
  onPressWriteReview,
}: ButtonSendReviewProps) {
  const press = usePressDebounce(onPressWriteReview);
  const isGrey = disabled || isEmptyReviewContent;
  const title = disabled ? 'Đã đánh giá' : 'Gửi đánh giá';
  return (
    <Touchable
      aria-label={title}
      aria-busy={loading}
      disabled={isGrey || loading}
      onPress={() => press()}
      style={[styles.button, isGrey && styles.grey]}
    >
      {loading ? (
        <ProgressBar color={Colors.white500} />
      ) : (
        <>
          {disabled && <Icon source={IconAssets.green_tick} width={18} height={18} />}
          <Text style={styles.title}>{title}</Text>
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 8,
    backgroundColor: Colors.primaryA500,
  },
  grey: {backgroundColor: Colors.ink300},
  title: {...Typography['14b'], color: Colors.white500},
});
