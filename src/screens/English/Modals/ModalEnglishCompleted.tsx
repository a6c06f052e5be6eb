/*
 * Shows the closing dialog of an exercise, with a picture, a title, one or two buttons and, where
 * a mark is given, up to three stars. Every way out goes through closeModal and differs in the
 * callback handed over. The main button, labelled by desc, passes onComplete. The second passes
 * onPressClose and exists when closeBtnText is not empty. The dialog's own close control and its
 * backdrop both pass onBack.
 */
import {Image} from 'expo-image';
import {StyleSheet, Text, View} from 'react-native';
import {getRating} from '@/components/course/coursePractice/rules';
import {ActionButton} from '@/components/elements/ActionButton';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography, theme} from '@/theme';

/**
 * Shared by the content and the picture at its lower edge, whose negative margin takes this
 * padding back so that it spans the full width.
 */
const PADDING = 20;
const fullStar = require('@assets/imgs/english/star_full.webp');
const emptyStar = require('@assets/imgs/english/star_empty.webp');

/** Tells how a practice, a session or a test has ended. */
export function ModalEnglishCompleted({
  componentId,
  mark,
  title = 'Chúc mừng bạn\nhoàn thành thử thách',
  desc = 'TIẾP TỤC',
  closeBtnText = '',
  imgSource = require('@assets/imgs/english/completed.webp'),
  titleStyle,
  btnCompleteStyle,
  onComplete,
  onPressClose,
  onBack,
}: ScreenProps<typeof Screens.ModalEnglishCompleted>) {
  // Builds the handler for a button. Without a callback, the modal just closes.
  const close = (then?: () => void) => () => closeModal(componentId, then);

  // The test for the mark is against null, not for truth, so a mark of 0 still shows the row of
  // stars, while a missing one hides it.
  return (
    <Dialog
      picture={imgSource}
      label={title}
      onPressClose={close(onBack)}
      onPressBackdrop={close(onBack)}
      contentStyle={styles.content}
    >
      {mark != null && <Stars count={getRating(mark)} />}
      <Text role="heading" style={[styles.title, titleStyle]}>
        {title}
      </Text>
      <ActionButton
        title={desc}
        onPress={close(onComplete)}
        enabledColor={theme.PRIMARY_COLOR}
        style={[styles.button, btnCompleteStyle]}
        textStyle={styles.buttonText}
      />
      {closeBtnText ? (
        <ActionButton
          title={closeBtnText}
          onPress={close(onPressClose)}
          enabledColor={Colors.ink50}
          style={styles.button}
          textStyle={[styles.buttonText, styles.secondText]}
        />
      ) : null}
      <Image source={require('@assets/imgs/english/card_edge.webp')} style={styles.edge} />
    </Dialog>
  );
}

/**
 * With a count of 2, stars 1 and 2 are full and star 3 is empty. The row carries one label for the
 * whole picture.
 */
const Stars = ({count}: {count: number}) => (
  <View role="img" aria-label={`${count}/3 sao`} style={styles.stars}>
    {[1, 2, 3].map(star => (
      <Image key={star} source={star <= count ? fullStar : emptyStar} style={styles.star} />
    ))}
  </View>
);

/**
 * The content has no bottom padding, so the edge picture ends flush with the dialog's content.
 */
const styles = StyleSheet.create({
  content: {padding: PADDING, paddingBottom: 0},
  stars: {flexDirection: 'row', justifyContent: 'center', gap: 8},
  star: {width: 40, height: 40},
  title: {...Typography['20b'], marginBottom: 8, textAlign: 'center', color: Colors.ink900},
  button: {marginTop: 0},
  buttonText: Typography['14b'],
  secondText: {color: Colors.ink900},
  edge: {height: 48, marginHorizontal: -PADDING},
});
