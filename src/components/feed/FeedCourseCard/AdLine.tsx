/*
 * Draws the strip that advertises a course: the web domain above the title on the left and, if
 * there is an action text, a button on the right.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {settings} from '@/platform/settings';
import {Colors, Typography} from '@/theme';

/**
 * A missing or empty action leaves out the button, not the strip. The handler is called without
 * arguments, so the touch event never reaches the caller.
 */
type AdLineProps = {title?: string | null; action?: string | null; onPress: () => void};

/** Offers the course to those who don't own it. */
export const AdLine = ({title, action, onPress}: AdLineProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text style={styles.domain}>{settings.webDomain}</Text>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
    </View>
    {action ? (
      <Touchable onPress={() => onPress()} style={styles.button}>
        <Text style={styles.action}>{action}</Text>
      </Touchable>
    ) : null}
  </View>
);

/**
 * The texts take the width that the button leaves, so a long title wraps to its two lines instead
 * of pushing the button out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: Colors.ink50,
  },
  texts: {flex: 1},
  domain: {...Typography['12r'], color: Colors.ink400},
  title: {...Typography['14m'], color: Colors.ink900},
  button: {
    minHeight: 40,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: Colors.white500,
    justifyContent: 'center',
  },
  action: {...Typography['14m'], color: Colors.primaryA500},
});
