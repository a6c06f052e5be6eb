import {ActivityIndicator, Keyboard, StyleSheet, Text} from 'react-native';
import {ScreenHeader} from '@/components/elements/ScreenHeader';
import {TapArea} from '@/components/elements/TapArea';
import {goBack} from '@/navigation/goBack';
import {requireLogin} from '@/navigation/guards';
import {Colors, Typography} from '@/theme';

const SAVE = 'Lưu lại';

type FormHeaderProps = {
  componentId: string;
  title: string;
  /** Only colours the button; a press of a signed-in user always reaches `onSave`. */
  isReady: boolean;
  isSaving?: boolean;
  onSave: () => void;
};

/** The top of a form: the way back, the title, and "Lưu lại". */
export function FormHeader({componentId, title, isReady, isSaving, onSave}: FormHeaderProps) {
  function leave() {
    Keyboard.dismiss();
    goBack(componentId);
  }
  return (
    <ScreenHeader
      onBack={leave}
      style={styles.bar}
      right={
        <TapArea aria-label={SAVE} onPress={() => requireLogin(onSave)} style={styles.button}>
          {isSaving ? (
            <ActivityIndicator color={Colors.primaryA500} />
          ) : (
            <Text style={[styles.save, isReady && styles.ready]}>{SAVE}</Text>
          )}
        </TapArea>
      }
    >
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </ScreenHeader>
  );
}

const styles = StyleSheet.create({
  bar: {borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.ink100},
  // The margin makes up for the wider button at the right.
  title: {...Typography['16b'], color: Colors.ink900, textAlign: 'center', marginLeft: 28},
  button: {minWidth: 76, height: 48, alignItems: 'center', justifyContent: 'center'},
  save: {...Typography['16m'], color: Colors.ink300},
  ready: {color: Colors.primaryA500},
});
