import {StyleSheet, Text, View} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {Colors, Typography} from '@/theme';

/** The stars that one review gives. */
export const StarBadge = ({star}: {star?: number | null}) =>
  star ? (
    <View role="img" aria-label={`${star} sao`} style={styles.badge}>
      <Text style={styles.number}>{star}</Text>
      <FontIcon name="ic-star" size={11} color={Colors.white500} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 9,
    backgroundColor: '#FFA000',
  },
  number: {...Typography['12b'], color: Colors.white500},
});
