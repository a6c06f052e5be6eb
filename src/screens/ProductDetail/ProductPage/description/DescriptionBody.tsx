// What a shop partner has written. Known tags become views, and no script runs.
import {StyleSheet} from 'react-native';
import {Html} from '@/components/elements/Html';
import {TextMarkDown} from '@/components/elements/TextMarkDown';
import type {MarkdownStyles} from '@/components/elements/TextMarkDown/MarkdownContent';
import {PRODUCT_DETAIL_CONTENT_TYPE} from '@/config/constants/shop';
import {handleLinkDirect} from '@/navigation/routing/handleLinkDirect';
import {Colors, Typography} from '@/theme';

const IGNORED_TAGS = ['script', 'style', 'iframe', 'object', 'embed', 'form'];

/**
 * Drops the result of `handleLinkDirect`, so the renderer gets nothing back from a press.
 */
const followLink = (url: string) => void handleLinkDirect({url});

/**
 * The format decides the renderer. With a missing or unknown format nothing is drawn, rather than
 * showing raw markup as text.
 */
export function DescriptionBody({text, format}: {text: string; format?: number | null}) {
  if (format === PRODUCT_DETAIL_CONTENT_TYPE.html)
    return <Html html={text} ignoredTags={IGNORED_TAGS} />;
  if (format !== PRODUCT_DETAIL_CONTENT_TYPE.markdown) return null;
  return <TextMarkDown text={text} style={markdown} onPressLink={followLink} />;
}

const plain = {...Typography['14r'], color: Colors.ink900};
// The face carries the weight; the renderer's own would thicken it once more.
const medium = {...Typography['14m'], color: Colors.ink900, fontWeight: 'normal'} as const;
/**
 * The spread of the 16-point face comes after `medium` so that its values win. The zeros leave no
 * line or space under a heading.
 */
const heading = {...medium, ...Typography['16m'], borderBottomWidth: 0, paddingBottom: 0};

/**
 * `em` shares the plain style with paragraphs and list items, and `strong` shares the medium face
 * with `h3`.
 */
const markdown: MarkdownStyles = StyleSheet.create({
  h1: heading,
  h2: heading,
  h3: medium,
  strong: medium,
  paragraph: {paddingVertical: 6},
  text: plain,
  em: plain,
  li: plain,
  link: {...plain, color: 'rgba(40, 162, 223, 1)', fontStyle: 'normal'},
});
