// A friendly page with a few words and one way on. It needs no provider.
import type {ReactNode} from 'react';
import {Image, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';
import {Colors, Typography} from '@/theme';

/**
 * The literal path lets the bundler include the picture in the app.
 */
const picture = require('@assets/imgs/onboarding/img_onboarding_pregnant.webp');

type NoticeProps = {
  title: string;
  text: string;
  /**
   * Without a label no button is drawn and `onPress` has no effect. `NotBuiltYet` relies on this:
   * for a tab it passes `onPress` but no label, and gives the tab bar as the footer.
   */
  button?: string;
  onPress?: () => void;
  /** Stands at the lower edge. */
  footer?: ReactNode;
};

/**
 * The footer stands outside the `ScrollView`, so it keeps its place while the content scrolls.
 */
export function Notice({title, text, button, onPress, footer}: NoticeProps) {
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image aria-hidden source={picture} style={styles.picture} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>{text}</Text>
        {button ? (
          <Pressable
            role="button"
            onPress={onPress}
            style={({pressed}) => [styles.button, pressed && styles.pressed]}
          >
            <Text style={styles.label}>{button}</Text>
          </Pressable>
        ) : null}
      </ScrollView>
      {footer}
    </View>
  );
}

/**
 * With `flexGrow` short content fills the free height and is centred, while long content can still
 * grow past it and scroll, as it may with large system fonts.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  content: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32},
  picture: {width: 160, height: 160, marginBottom: 24},
  title: {...Typography['20b'], color: Colors.ink900, textAlign: 'center', marginBottom: 8},
  text: {...Typography['16r'], color: Colors.ink400, textAlign: 'center'},
  button: {
    minHeight: 48,
    marginTop: 24,
    paddingHorizontal: 32,
    borderRadius: 24,
    justifyContent: 'center',
    backgroundColor: Colors.primaryA500,
  },
  pressed: {opacity: 0.8},
  label: {...Typography['16b'], color: Colors.white500},
});
