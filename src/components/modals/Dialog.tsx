// A white card on a dimmed screen. Every part of it is optional, and they stand in this order:
// picture, title, text, children, buttons.
import {Image, type ImageProps} from 'expo-image';
import type {ComponentProps, ReactNode} from 'react';
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {Button} from '@/components/elements/Button';
import {useBackKey} from '@/components/hooks/useBackKey';
import {Colors, Typography, theme} from '@/theme';

/**
 * Whatever else an ActionButton takes is spread onto it after the default colour, so a button's
 * own `enabledColor` wins over the grey of `isSecondary`. Its `style` and `textStyle` come last in
 * their arrays and win in the same way.
 */
export type DialogButton = ComponentProps<typeof ActionButton> & {
  /**
   * Doubles as the React key, so the buttons of one dialog need different titles.
   */
  title: string;
  /** The grey button that declines. */
  isSecondary?: boolean;
};

type DialogProps = {
  picture?: ImageProps['source'];
  pictureStyle?: ImageProps['style'];
  /**
   * Null or an empty string leaves the heading out; with null the dialog also has no name for
   * screen readers unless `label` gives one.
   */
  title?: string | null;
  /** A text, or texts inside each other. */
  text?: ReactNode;
  children?: ReactNode;
  /** They stand side by side, unless they are stacked. */
  buttons?: readonly DialogButton[];
  /**
   * Side by side, the buttons share the width equally: two of them in 300 points with a gap of 12
   * get 144 each. Stacked, they lose that sharing and follow each other downwards in the order
   * given.
   */
  stacksButtons?: boolean;
  /** Without it, a tap beside the card does nothing. */
  onPressBackdrop?: () => void;
  /** Adds a cross to the card's corner. */
  onPressClose?: () => void;
  /**
   * With `status`, `aria-modal` is left off altogether, so the content behind isn't announced as
   * shut out; the other two roles set it.
   */
  role?: 'dialog' | 'alertdialog' | 'status';
  /** What a screen reader calls the dialog; by default its title. */
  label?: string;
  backdropColor?: string;
  /**
   * Goes on the outer card, which clips its content and is limited to 90% of the height; padding
   * for the parts belongs in `contentStyle`.
   */
  cardStyle?: StyleProp<ViewStyle>;
  /** The inside of the card, with its padding. */
  contentStyle?: StyleProp<ViewStyle>;
};

export function Dialog({
  picture,
  pictureStyle,
  title,
  text,
  children,
  buttons = [],
  stacksButtons = false,
  onPressBackdrop,
  onPressClose,
  role = 'dialog',
  label = title ?? undefined,
  backdropColor = theme.BACKGROUND_COLOR_TRANSPARENT,
  cardStyle,
  contentStyle,
}: DialogProps) {
  // The back key does what the cross does, and what a tap on the backdrop does only where there is
  // no cross.
  useBackKey(onPressClose ?? onPressBackdrop);
  // The order matters: the backdrop's Pressable comes before the card, so the card lies over it
  // and a tap on the card doesn't count as one beside it. The cross comes after the ScrollView and
  // outside it, so it stays in the corner while long content scrolls beneath.
  return (
    <View style={[styles.screen, {backgroundColor: backdropColor}]}>
      {onPressBackdrop ? (
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={() => onPressBackdrop()}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <View
        role={role}
        aria-modal={role !== 'status' || undefined}
        aria-label={label}
        style={[styles.card, cardStyle]}
      >
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, contentStyle]}
        >
          {picture ? (
            <Image source={picture} contentFit="contain" style={[styles.picture, pictureStyle]} />
          ) : null}
          {title ? (
            <Text role="heading" style={[styles.title, onPressClose && styles.besideCross]}>
              {title}
            </Text>
          ) : null}
          {text ? <Text style={styles.text}>{text}</Text> : null}
          {children}
          {buttons.length > 0 && (
            <View style={[styles.buttons, !stacksButtons && styles.row]}>
              {buttons.map(({isSecondary, style, textStyle, ...button}) => (
                <ActionButton
                  key={button.title}
                  enabledColor={isSecondary ? Colors.ink50 : undefined}
                  {...button}
                  style={[styles.button, !stacksButtons && styles.inRow, style]}
                  textStyle={[styles.buttonText, isSecondary && styles.secondaryText, textStyle]}
                />
              ))}
            </View>
          )}
        </ScrollView>
        {onPressClose ? (
          <Button icon="ic-close" iconSize={20} onPress={onPressClose} style={styles.cross} />
        ) : null}
      </View>
    </View>
  );
}

/**
 * `besideCross` keeps a long title off the cross: with the padding of 20, its margin of 24 starts
 * the text 44 from the card's edge, while the icon, 20 wide in the middle of a 44 wide button at
 * `right: 4`, ends 36 from it. The margin is on both sides so that the title stays centred.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, justifyContent: 'center', paddingHorizontal: 20},
  card: {maxHeight: '90%', borderRadius: 16, overflow: 'hidden', backgroundColor: Colors.white500},
  content: {padding: 20, gap: 12},
  picture: {alignSelf: 'center', width: 150, height: 120},
  title: {...Typography['16b'], textAlign: 'center', color: Colors.ink900},
  besideCross: {marginHorizontal: 24},
  text: {...Typography['14r'], textAlign: 'center', color: Colors.ink900},
  buttons: {gap: 12, marginTop: 8},
  row: {flexDirection: 'row'},
  button: {marginTop: 0},
  inRow: {flex: 1, width: 'auto'},
  buttonText: Typography['14b'],
  secondaryText: {color: Colors.ink900},
  cross: {position: 'absolute', top: 8, right: 4, width: 44, height: 44},
});
