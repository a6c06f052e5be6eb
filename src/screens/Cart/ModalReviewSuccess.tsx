import {Image} from 'expo-image';
import {StyleSheet, Text} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {Button} from '@/components/elements/Button';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';

/** Thanks for a review, and offers what can be done next. */
export function ModalReviewSuccess({
  componentId,
  title,
  content,
  btnTitle = 'TIẾP TỤC',
  textNote,
  textButtonBack,
  onPressButton,
  onBack,
}: ScreenProps<typeof Screens.ModalReviewSuccess>) {
  const close = (then = onBack) => closeModal(componentId, then);

  return (
    <Dialog
      title={title}
      text={content}
      onPressBackdrop={() => close()}
      contentStyle={styles.content}
    >
      <Image
        source={require('@assets/imgs/ecommerce/review_success.webp')}
        contentFit="contain"
        style={styles.picture}
      />
      {textNote ? <Text style={styles.note}>{textNote}</Text> : null}
      <ActionButton title={btnTitle} onPress={() => close(onPressButton)} style={styles.button} />
      {textButtonBack ? (
        <Button
          label={textButtonBack}
          labelStyle={styles.back}
          onPress={() => close()}
          style={styles.backButton}
        />
      ) : null}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: {alignItems: 'center'},
  picture: {width: 150, height: 120},
  note: {...Typography['12r'], fontStyle: 'italic', color: Colors.primaryA500},
  button: {marginTop: 0},
  back: {...Typography['14r'], color: Colors.ink400},
  backButton: {height: 40},
});
