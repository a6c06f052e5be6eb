import {memo, type ReactNode, useMemo} from 'react';
import {type StyleProp, Text, type TextProps, type TextStyle} from 'react-native';
import {Mention} from './Mention';
import {parseText, type TextTag} from './markup';

type MentionsProps = {
  /** The text with its markup. */
  value?: string | null;
  textStyle?: StyleProp<TextStyle>;
  textMentionsStyle?: StyleProp<TextStyle>;
  /** These props go to the whole text, such as the most lines that it may take. */
  textProps?: TextProps;
  /** Hears of taps on mentions; links open by themselves. */
  onPressTag?: (tag: TextTag) => void;
  /** Follows the text on its last line. */
  children?: ReactNode;
};

/** A text with its mentions as coloured chips and its web addresses as links. */
export const Mentions = memo(function Mentions({
  value,
  textStyle,
  textMentionsStyle,
  textProps,
  onPressTag,
  children,
}: MentionsProps) {
  const parts = useMemo(() => withKeys(parseText(value ?? '')), [value]);
  return (
    <Text {...textProps} style={[textStyle, textProps?.style]}>
      {parts.map(({key, part}) =>
        typeof part === 'string' ? (
          part
        ) : (
          <Mention
            {...part}
            key={key}
            textMentionsStyle={textMentionsStyle}
            onPressTag={onPressTag}
          />
        ),
      )}
      {children}
    </Text>
  );
});

/** The same person may be mentioned twice. */
function withKeys(parts: (string | TextTag)[]) {
  const seen = new Map<string, number>();
  return parts.map(part => {
    if (typeof part === 'string') return {part};
    const count = seen.get(part.id) ?? 0;
    seen.set(part.id, count + 1);
    return {part, key: `${part.id}_${count}`};
  });
}
