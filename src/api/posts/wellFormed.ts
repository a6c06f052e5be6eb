// A field that isn't the list or the text that belongs there must not bring down a screen.
import type {CommentRecord, PostRecord} from './records';

/**
 * The fields of a record that must hold a list, and those that must hold text.
 */
type Fields<Name> = {lists: readonly Name[]; texts: readonly Name[]};

const POST: Fields<keyof PostRecord> = {
  lists: ['images', 'videos', 'topics', 'products', 'productLinks', 'contentHeadings', 'comments'],
  texts: ['title', 'seoTitle', 'content', 'shortDescription', 'sapo'],
};
const COMMENT: Fields<keyof CommentRecord> = {lists: ['replies'], texts: ['content']};

const asText = (value: unknown) => (typeof value === 'number' ? String(value) : '');

/**
 * Replaces a wrong list by an empty one and a wrong text by `asText`: `{content: 12, replies:
 * 'x'}` becomes `{content: '12', replies: []}`. Falsy values are left alone, so a missing field
 * stays missing.
 */
function mend<Value extends object>(record: Value, {lists, texts}: Fields<keyof Value>): Value {
  const isList = (name: keyof Value) => Array.isArray(record[name]);
  const isText = (name: keyof Value) => typeof record[name] === 'string';
  const mended = [
    ...lists.flatMap(name => (record[name] && !isList(name) ? [[name, []]] : [])),
    ...texts.flatMap(name => (record[name] && !isText(name) ? [[name, asText(record[name])]] : [])),
  ];
  // A record with nothing to mend is returned as the same object, so comparisons by reference see
  // no change; otherwise a copy is made and the original stays untouched.
  return mended.length > 0 ? {...record, ...Object.fromEntries(mended)} : record;
}

export const wellFormed = <Post extends PostRecord>(post: Post): Post =>
  mend<PostRecord>(post, POST) as Post;

export const wellFormedComment = (comment: CommentRecord): CommentRecord => mend(comment, COMMENT);
