// Reads the markup inside posts, comments and messages: "Chào @[Lan]:user(12) nhé". Web addresses
// carry no markup; they are recognised where a text is shown.
import {ownHosts} from '@/utils/validators';

// Nothing in a mention holds a "[", so no stretch is read twice: a pasted "@[@[@[…" would otherwise
// take minutes.
const MENTION = String.raw`@\[([^[\]]+)\]:([^[(]+)\(([^[)]+)\)`;
const HOST = String.raw`(?:www\.)?[a-z0-9]+(?:[-.][a-z0-9]+)*\.[a-z]{2,}(?::[0-9]{1,5})?`;
const OWN_HOSTS = [...ownHosts].map(host => host.replaceAll('.', String.raw`\.`)).join('|');
// The signs that end a sentence or a bracket around an address are none of its own.
const PATH = String.raw`[/?#]\S*[^\s.,:;!?…)\]}>"'”’]`;
const ADDRESS = String.raw`https?:\/\/(?:${HOST}|${OWN_HOSTS})(?![\wÀ-ỹ-])(?:${PATH})?\/?`;

/** What a chip shows. Of a web address, `display` is the whole of it. */
export type TextTag = {id: string; display: string; type: string};

/** What `findMentions` tells of each mention; `end` is the index of its last character. */
export type MentionToken = {
  start: number;
  end: number;
  name: string;
  obj: string;
  id: string;
  type: 'mention';
};

/** The mention for the text that is stored and sent. */
export const markupOf = ({name, obj, id}: Pick<MentionToken, 'name' | 'obj' | 'id'>) =>
  `@[${name}]:${obj}(${id})`;

/** The text's plain stretches and its tags, in order. A text may come as a number. */
export function parseText(content: string): (string | TextTag)[] {
  const text = String(content);
  const parts: (string | TextTag)[] = [];
  let shown = 0;
  for (const match of text.matchAll(new RegExp(`${MENTION}|${ADDRESS}`, 'gi'))) {
    const [all, display, type = 'link', id = all] = match;
    if (match.index > shown) parts.push(text.slice(shown, match.index));
    parts.push({id, type, display: display ?? all});
    shown = match.index + all.length;
  }
  if (shown < text.length) parts.push(text.slice(shown));
  return parts;
}

export function findMentions(text: string): MentionToken[] {
  return Array.from(
    String(text).matchAll(new RegExp(MENTION, 'g')),
    ({index, 0: all, 1: name = '', 2: obj = '', 3: id = ''}) => ({
      start: index,
      end: index + all.length - 1,
      name,
      obj,
      id,
      type: 'mention',
    }),
  );
}

/** The text as it reads, without its markup: "Chào @Lan nhé". For where nothing in it is tapped. */
export const readableText = (text: string): string =>
  String(text).replace(new RegExp(MENTION, 'g'), (_all, display: string, type: string) =>
    type === 'user' ? `@${display}` : display,
  );
