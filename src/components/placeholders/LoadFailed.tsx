// What stands in place of content that could not be loaded.
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {Button} from '@/components/elements/Button';
import {FontIcon} from '@/components/elements/FontIcon';
import {ScreenHeader} from '@/components/elements/ScreenHeader';
import {signInAgain} from '@/navigation/signInAgain';
import {hasSignInEnded} from '@/session/endedSignIn';
import {Colors, Typography} from '@/theme';

/**
 * The row always shows this text; the page takes it only as the default for `message`.
 */
const MESSAGE = 'Đã xảy ra lỗi, vui lòng thử lại sau!';
/**
 * The label is the same even where the press leads to the sign-in, because `retryOrSignIn` chooses
 * at the moment of the press and not when the view is drawn.
 */
const RETRY = 'Thử lại';

/** No read succeeds for someone whose sign-in has ended. */
const retryOrSignIn = (retry: () => void) => (hasSignInEnded() ? signInAgain() : retry());

type LoadFailedProps = {
  /**
   * Runs only if the sign-in still holds when the button is pressed. Otherwise `signInAgain` takes
   * its place, so a caller can't count on hearing of each press.
   */
  onRetry: () => void;
  message?: string;
  /** Adds a header with the way back, for a screen that shows none of its own. */
  onBack?: () => void;
  /**
   * Comes last in the style arrays of both forms, so it also wins over the white background that
   * `onBack` brings.
   */
  style?: StyleProp<ViewStyle>;
};

/**
 * With `onBack` the view acts as a screen of its own, with a header and a white background;
 * without it, the surroundings show through. The alert role sits on the inner view, which leaves
 * the header outside the alert.
 */
export const LoadFailed = ({onRetry, message = MESSAGE, onBack, style}: LoadFailedProps) => (
  <View style={[styles.page, onBack && styles.screen, style]}>
    {onBack ? <ScreenHeader onBack={onBack} /> : null}
    <View role="alert" style={styles.content}>
      <View style={styles.badge}>
        <FontIcon name="ic-warnning" size={36} color={Colors.primaryA500} />
      </View>
      <Text style={styles.message}>{message}</Text>
      <ActionButton
        title={RETRY}
        enabledColor={Colors.primaryA500}
        onPress={() => retryOrSignIn(onRetry)}
        style={styles.button}
        textStyle={Typography['14b']}
      />
    </View>
  </View>
);

/** The small form, for the end of a list or for one block of a screen. */
export const LoadFailedRow = ({onRetry, style}: Pick<LoadFailedProps, 'onRetry' | 'style'>) => (
  <View role="alert" style={[styles.row, style]}>
    <Text style={styles.rowMessage}>{MESSAGE}</Text>
    <Button
      label={RETRY}
      onPress={() => retryOrSignIn(onRetry)}
      labelStyle={styles.link}
      style={styles.rowButton}
    />
  </View>
);

/**
 * `page` and `content` both grow, so the message is centred in whatever height the parent leaves.
 * In the row, `flexShrink` lets the text wrap instead of pushing the button out.
 */
const styles = StyleSheet.create({
  page: {flexGrow: 1},
  screen: {backgroundColor: Colors.white500},
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingVertical: 64,
  },
  badge: {
    width: 80,
    height: 80,
    borderRadius: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primaryB50,
  },
  message: {...Typography['16r'], marginTop: 16, textAlign: 'center', color: Colors.ink900},
  button: {width: 160, marginTop: 20},
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
  },
  rowMessage: {...Typography['14r'], flexShrink: 1, color: Colors.ink400},
  rowButton: {height: 44, paddingHorizontal: 12},
  link: {...Typography['14b'], color: Colors.primaryA500},
});
