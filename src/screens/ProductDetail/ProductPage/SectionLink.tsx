/*
 * Draws a title and, where a handler is passed, a link beside it in one 44-point row. Without
 * `onPress` there is no button, so `label` shows nowhere. The button's accessible name joins both
 * texts, so that links with the same label on one page can be told apart.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Button} from '@/components/elements/Button';
import {Colors, Typography} from '@/theme';
import {section} from './section';

type SectionLinkProps = {title: string; label: string; onPress?: () => void};

/** A section of one line: a title and, with `onPress`, a link at its right end. */
export const SectionLink = ({title, label, onPress}: SectionLinkProps) => (
  <View style={[section.box, section.row, styles.row]}>
    <Text role="heading" style={[section.title, section.fill]}>
      {title}
    </Text>
    {onPress && (
      <Button
        label={label}
        aria-label={`${title}: ${label}`}
        icon="ic-chevron-right"
        iconSize={18}
        iconColor={Colors.brandB}
        onPress={onPress}
        style={styles.link}
        labelStyle={styles.label}
      />
    )}
  </View>
);

/**
 * `row-reverse` flips the order in which the button lays out its icon and label.
 */
const styles = StyleSheet.create({
  row: {height: 44, paddingLeft: 12, paddingRight: 8},
  link: {flexDirection: 'row-reverse', height: 28},
  label: {...Typography['14r'], color: Colors.brandB},
});
