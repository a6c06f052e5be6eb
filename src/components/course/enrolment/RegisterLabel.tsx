/*
 * Draws a title and, under it, an optional smaller description as one filled, rounded face. It
 * handles no press itself, so whatever wraps it must do that.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Colors, Typography} from '@/theme';

export type RegisterLabelProps = {title?: string | null; description?: string | null};

/** The face of the button that leads to a course's page. */
export const RegisterLabel = ({title, description}: RegisterLabelProps) => (
  <View style={styles.face}>
    <Text style={styles.title}>{title}</Text>
    {description ? <Text style={styles.description}>{description}</Text> : null}
  </View>
);

/**
 * The height is a minimum, so a title of several lines or a description makes the face taller.
 */
const styles = StyleSheet.create({
  face: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 12,
    backgroundColor: Colors.primaryA500,
  },
  title: {...Typography['16b'], textAlign: 'center', color: Colors.white500},
  description: {...Typography['12r'], textAlign: 'center', color: Colors.white500},
});
