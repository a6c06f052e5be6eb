import {Image} from 'expo-image';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {Button} from '@/components/elements/Button';
import {Touchable} from '@/components/elements/Touchable';
import {useAndroidBackHandler} from '@/components/hooks/useAndroidBackHandler';
import type {ScreenProps} from '@/navigation';
import {Navigation} from '@/navigation/Navigation';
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
  const close = async (then?: () => void) => {
    await Navigation.dismissModal(componentId).catch(() => {});
    then?.();
    onBack?.();
  };
  useAndroidBackHandler(() => {
    close();
    return true;
  }, componentId);

  return (
    <View style={styles.screen}>
      <Touchable
        aria-label="Đóng"
        tabIndex={-1}
        activeOpacity={1}
        onPress={() => close()}
        style={StyleSheet.absoluteFill}
      />
      <View role="dialog" aria-modal aria-label={title} style={styles.card}>
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.text}>{content}</Text>
          <Image
            source={require('@assets/imgs/ecommerce/review_success.webp')}
            contentFit="contain"
            style={styles.picture}
          />
          {textNote ? <Text style={styles.note}>{textNote}</Text> : null}
          <ActionButton
            title={btnTitle}
            onPress={() => close(onPressButton)}
            style={styles.button}
          />
          {textButtonBack ? (
            <Button
              label={textButtonBack}
              labelStyle={styles.back}
              onPress={() => close()}
              style={styles.backButton}
            />
          ) : null}
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', padding: 24, backgroundColor: '#0000004D'},
  card: {maxHeight: '90%', borderRadius: 16, backgroundColor: Colors.white500},
  content: {alignItems: 'center', padding: 20},
  title: {...Typography['16b'], textAlign: 'center', color: Colors.ink900},
  text: {...Typography['14r'], marginTop: 8, textAlign: 'center', color: Colors.ink900},
  picture: {width: 150, height: 120, marginVertical: 16},
  note: {...Typography['12r'], fontStyle: 'italic', color: Colors.primaryA500},
  button: {marginTop: 12},
  back: {...Typography['14r'], color: Colors.ink400},
  backButton: {height: 40, marginTop: 8},
});
