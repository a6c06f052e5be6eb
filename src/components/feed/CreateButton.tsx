import {StyleSheet, View} from 'react-native';
import {PressableScale} from '@/components/elements';
import {Colors} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';

type CreateButtonProps = {
  onPress: () => void;
  /** What it keeps clear of at the bottom, where no tab bar does. */
  inset?: number;
};

/** The round button over a feed that leads to the post composer. */
export const CreateButton = ({onPress, inset = 0}: CreateButtonProps) => (
  <View style={[styles.place, {marginBottom: inset}]}>
    <PressableScale aria-label="Viết bài" onPress={onPress} style={styles.button}>
      <IconAssets.editor width={24} height={24} fill={Colors.white500} />
    </PressableScale>
  </View>
);

const styles = StyleSheet.create({
  place: {position: 'absolute', right: 16, bottom: 16},
  button: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primaryA500,
    ...Colors.shadow_3,
  },
});
