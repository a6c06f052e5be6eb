/*
 * Holds a table of Markdown styles with larger headings and justified text, in the shape that
 * TextMarkDown takes as its style. Since it replaces the built-in table as a whole, it has to name
 * each element it wants styled.
 */
import type {MarkdownStyles} from '@/components/elements/TextMarkDown/MarkdownContent';
import {Colors, Typography} from '@/theme';

const color = Colors.ink900;
/**
 * Shared by several entries below; what they add after the spread wins, as the line height of 25
 * does.
 */
const text = {...Typography['16r'], color};

// The face carries the weight; the renderer's own would thicken it once more.
const heading = (fontSize: number) =>
  ({
    ...Typography['16b'],
    color,
    fontSize,
    lineHeight: fontSize * 1.35,
    fontWeight: 'normal',
    borderBottomWidth: 0,
    paddingBottom: 0,
  }) as const;

/**
 * The line height grows with the size: h1 gets 32 * 1.35 = 43.2 and h6 gets 11 * 1.35 = 14.85.
 */
export const articleStyles: MarkdownStyles = {
  body: {marginHorizontal: 16, marginBottom: 8},
  h1: heading(32),
  h2: heading(24),
  h3: heading(18),
  h4: heading(16),
  h5: heading(13),
  h6: heading(11),
  paragraph: {paddingVertical: 6},
  text: {...text, lineHeight: 25, textAlign: 'justify'},
  li: text,
  em: text,
  strong: {...Typography['16b'], color, fontWeight: 'normal'},
  link: {...text, color: Colors.primaryA500, fontStyle: 'normal'},
};
