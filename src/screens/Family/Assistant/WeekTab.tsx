import {StyleSheet, Text, View} from 'react-native';
import {Picture} from '@/components/images/Picture';
import type {PictureSource} from '@/components/images/sources';
import {Colors, Typography} from '@/theme';
import {isNarrow} from '@/utils/scaling';

/** Five titles such as "10 Tháng" must fit side by side. */
const TITLE = Typography[isNarrow ? '12b' : '14b'];

type WeekTabProps = {
  /** The bold upper line. */
  title?: string;
  subtitle: string;
  isActiveTab: boolean;
  /** Lies under the chosen week in place of the white label. */
  picture?: PictureSource;
};

/** The two lines of a week. The chosen week lies on a white label that points at its card. */
export function WeekTab({title, subtitle, isActiveTab, picture}: WeekTabProps) {
  const color = {color: isActiveTab ? Colors.primaryB500 : Colors.ink900};
  const ground = picture ? (
    <Picture source={picture} contentFit="fill" style={styles.picture} />
  ) : (
    <View style={styles.label}>
      <View style={styles.pointer} />
    </View>
  );
  return (
    <View style={styles.tab}>
      {isActiveTab && ground}
      {title ? <Text style={[TITLE, color]}>{title}</Text> : null}
      <Text style={[title ? Typography['12r'] : TITLE, color]}>{subtitle}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tab: {height: 47, alignItems: 'center', justifyContent: 'center'},
  picture: {position: 'absolute', top: 0, width: '100%', height: 54},
  label: {
    ...StyleSheet.absoluteFill,
    marginHorizontal: 3,
    alignItems: 'center',
    borderRadius: 10,
    backgroundColor: Colors.white500,
  },
  pointer: {
    position: 'absolute',
    bottom: -4,
    width: 10,
    height: 10,
    backgroundColor: Colors.white500,
    transform: [{rotate: '45deg'}],
  },
});
