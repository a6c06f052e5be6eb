import {memo} from 'react';
import {StyleSheet, Text} from 'react-native';
import {ProgressBar} from '@/components/elements';
import {type LateComponent, useLateComponent} from '@/components/hooks/useLateComponent';
import {Colors, Typography} from '@/theme';
import type {MarkdownContentProps, MarkdownStyles} from './MarkdownContent';

/** Over a weak connection the renderer may not arrive: the words do without it. */
const PlainText = ({text, style}: MarkdownContentProps) => (
  <Text style={[style.body as object, style.text]}>{text}</Text>
);

const renderer: LateComponent<MarkdownContentProps> = {
  load: () => import('./MarkdownContent').then(({MarkdownContent}) => MarkdownContent),
  substitute: PlainText,
};

type TextMarkDownProps = {
  text?: string | null;
  /** Takes the place of the whole built-in table. */
  style?: MarkdownStyles;
} & Pick<MarkdownContentProps, 'onPressLink'>;

/** A text in Markdown; its links open like those of other texts. */
export const TextMarkDown = memo(function TextMarkDown({
  text,
  style = styles,
  onPressLink,
}: TextMarkDownProps) {
  const Content = useLateComponent(renderer);
  if (!text) return null;
  return Content ? (
    <Content text={String(text)} style={style} onPressLink={onPressLink} />
  ) : (
    <ProgressBar style={{height: 48}} />
  );
});

const color = Colors.ink900;
// The face carries the weight; the renderer's own would thicken it once more.
const heading = {color, fontWeight: 'normal', borderBottomWidth: 0, paddingBottom: 0} as const;

const styles: MarkdownStyles = StyleSheet.create({
  body: {marginHorizontal: 12, marginBottom: 12},
  h1: {...Typography['24b'], ...heading},
  h2: {...Typography['20b'], ...heading},
  h3: {...Typography['16b'], ...heading},
  strong: {...Typography['16m'], color, fontWeight: 'normal'},
  paragraph: {paddingVertical: 6},
  text: {...Typography['16r'], color},
  em: {...Typography['16r'], color},
  li: {...Typography['16r'], color},
  link: {...Typography['16r'], color: Colors.primaryA500, fontStyle: 'normal'},
});
