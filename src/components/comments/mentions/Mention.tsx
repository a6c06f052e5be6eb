import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native';
import {textLink} from '@/components/elements/Touchable/browserGaps';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {handleDeeplinkNavigation} from '@/navigation/routing';
import {Colors} from '@/theme';
import {type GlyphName, glyphOf} from '@/theme/iconFont';
import type {TextTag} from './markup';

const glyphs = new Map<string, GlyphName>([
  ['product', 'tag-product'],
  ['location', 'tag-location'],
  ['topic', 'tag-topic'],
]);

type MentionProps = TextTag & {
  onPressTag?: (tag: TextTag) => void;
  textMentionsStyle?: StyleProp<TextStyle>;
};

/** One mention or web address, inside the text that it stands in. */
export const Mention = memo(function Mention({
  id,
  display,
  type,
  onPressTag,
  textMentionsStyle,
}: MentionProps) {
  const isLink = type === 'link';
  const press = usePressDebounce(() => {
    if (isLink) handleDeeplinkNavigation(display);
    else onPressTag?.({id, display, type});
  });
  const glyph = glyphs.get(type);
  // Without a handler the tap still ends here: what surrounds the text doesn't get it.
  const isActive = isLink || Boolean(onPressTag);
  return (
    <Text
      onPress={() => press()}
      {...(isActive && textLink)}
      style={[styles.tag, isLink && styles.link, textMentionsStyle]}
    >
      {glyph && (
        <Text aria-hidden style={styles.glyph}>
          {glyphOf(glyph)}
        </Text>
      )}
      {type === 'user' && '@'}
      {display}
    </Text>
  );
});

// The size and the face are those of the sentence around it.
const styles = StyleSheet.create({
  tag: {color: Colors.primaryA500},
  link: {textDecorationLine: 'underline'},
  glyph: {fontFamily: 'icomoon', fontSize: 13, lineHeight: 16, marginRight: 2},
});
