// How much of a post's title and text is shown. Lengths count the raw text, mention markup included.

type Text = {title: string; content: string};

type ShownText = {
  title: string;
  paragraphs: string[];
  /** A link to the rest follows the title, or the last paragraph. */
  hasMoreTitle: boolean;
  hasMore: boolean;
};

const paragraphsOf = (text: string) =>
  text
    .split(/(?:\r?\n){2,}/)
    .map(paragraph => paragraph.trim())
    .filter(Boolean);

/** At most `length` characters, up to the last space among them; nothing when they hold none. */
const cut = (text: string, length: number) => {
  const start = text.slice(0, length);
  return start.slice(0, Math.max(start.lastIndexOf(' '), 0));
};

const shorten = (text: string, length: number) =>
  text.length <= length ? text : `${cut(text, length)}...`;

export const inFull = ({title, content}: Text, limit: number): ShownText => ({
  title,
  paragraphs: paragraphsOf(content),
  hasMoreTitle: title.length > limit,
  hasMore: false,
});

/** Title and text share the limit. */
export function collapsed({title, content}: Text, limit: number): ShownText {
  const shownTitle = shorten(title, limit);
  const budget = limit - title.length;
  return {
    title: shownTitle,
    paragraphs: budget > 0 ? paragraphsOf(shorten(content, budget)) : [],
    hasMoreTitle: shownTitle.length > limit,
    hasMore: content.length + shownTitle.length > limit,
  };
}
