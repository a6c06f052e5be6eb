import {ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {Colors, Typography} from '@/theme';
import {Sheet} from './Sheet';

type DescriptionSheetProps = {description: string; onClose: () => void};

/** The whole description of a topic or a class, over the lower half of its screen. */
export function DescriptionSheet({description, onClose}: DescriptionSheetProps) {
  const {height} = useWindowDimensions();
  return (
    <View style={styles.overlay}>
      <Sheet dismissModal={onClose}>
        <ScrollView nestedScrollEnabled style={{height: height / 2}}>
          <Text style={styles.text}>{description}</Text>
        </ScrollView>
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {...StyleSheet.absoluteFill, zIndex: 2},
  text: {...Typography['16r'], color: Colors.ink900, padding: 16},
});
