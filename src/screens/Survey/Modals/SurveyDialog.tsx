import {Image, type ImageProps} from 'expo-image';
import {StyleSheet, Text, View} from 'react-native';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Dialog, type DialogButton} from '@/components/modals/Dialog';
import {Colors, Typography} from '@/theme';
import type {Message} from './messages';

export const BACKDROP = 'rgba(0, 0, 0, 0.8)';

type SurveyDialogProps = {
  message: Message;
  onDone?: () => void;
  onBack?: () => void;
  onPressBackdrop: () => void;
  /** The first button waits. */
  isLoading?: boolean;
  highlightColor?: string;
  /** The picture along the lower edge. */
  ground?: ImageProps['source'];
};

/** The card of all dialogs of the trial. */
export function SurveyDialog({
  message: {drawing, size, hasStars, paragraphs, done, back},
  onDone,
  onBack,
  onPressBackdrop,
  isLoading = false,
  highlightColor = '#009FE0',
  ground = require('@assets/imgs/practice/img_background_modal_warning.webp'),
}: SurveyDialogProps) {
  const pressBackdrop = usePressDebounce(onPressBackdrop);
  const buttons: DialogButton[] = [
    {title: done, enabledColor: Colors.primaryA500, loading: isLoading, onPress: onDone},
  ];
  if (back) {
    buttons.push({
      title: back,
      isSecondary: true,
      enabledColor: Colors.white500,
      style: styles.back,
      onPress: onBack,
    });
  }

  return (
    <Dialog
      label={paragraphs[0]?.replaceAll('*', '')}
      picture={drawing}
      pictureStyle={size}
      backdropColor={BACKDROP}
      cardStyle={styles.card}
      onPressBackdrop={pressBackdrop}
      stacksButtons
      buttons={buttons.map(button => ({...button, textStyle: Typography['16b']}))}
    >
      <Image source={ground} contentFit="fill" style={styles.ground} />
      {hasStars ? (
        <View style={styles.stars}>
          {[1, 2, 3].map(star => (
            <Image
              key={star}
              source={require('@assets/imgs/english/star_full.webp')}
              style={styles.star}
            />
          ))}
        </View>
      ) : null}
      {paragraphs.map(paragraph => (
        <Text key={paragraph} style={styles.text}>
          {paragraph.split('*').map((words, index) =>
            index % 2 ? (
              <Text key={words} style={[Typography['16b'], {color: highlightColor}]}>
                {words}
              </Text>
            ) : (
              words
            ),
          )}
        </Text>
      ))}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: {borderRadius: 20},
  ground: {position: 'absolute', left: 0, right: 0, bottom: 0, height: 90},
  stars: {flexDirection: 'row', justifyContent: 'center', gap: 8},
  star: {width: 36, height: 36},
  text: {...Typography['16m'], textAlign: 'center', color: Colors.ink900},
  back: {borderWidth: 1, borderColor: Colors.primaryB100},
});
