import {StyleSheet, Text} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {Avatar} from '@/components/images/Avatar';
import {Colors, Typography} from '@/theme';

type ProfileInfoRowProps = {
  label?: string;
  /** Stands in place of the label. */
  avatar?: {uri: string};
  enableText?: string | null;
  /** Shown in grey while there is no value. */
  disableText?: string;
  onPress?: () => void;
};

/** One fact about the user, which a press lets her change. */
export const ProfileInfoRow = ({
  label,
  avatar,
  enableText,
  disableText,
  onPress,
}: ProfileInfoRowProps) => (
  <TapArea disabled={!onPress} onPress={onPress} style={styles.row}>
    {avatar ? (
      <Avatar size={48} owner={avatar.uri} source={avatar} />
    ) : (
      <Text style={styles.label}>{label}</Text>
    )}
    <Text numberOfLines={1} style={[styles.value, !enableText && styles.missing]}>
      {enableText || disableText}
    </Text>
    <FontIcon name="ic-chevron-right" size={20} color={Colors.ink300} />
  </TapArea>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray6,
  },
  label: {...Typography['16r'], width: 88, color: Colors.ink400},
  value: {...Typography['16r'], flex: 1, color: Colors.ink900},
  missing: {color: Colors.ink300},
});
