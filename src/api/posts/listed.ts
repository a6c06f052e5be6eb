// What every list of posts does with a page before it shows it.
import {anyPostCardColor} from '@/theme/postCardColors';
import type {AdPlacement} from '../feed/records';
import {hearFollows} from '../follows';
import {listOf} from '../records';
import type {PostRecord} from './records';
import {wellFormed} from './wellFormed';

/** An index outside the list means its nearer end. */
export const insertAt = <Item>(list: Item[], index: number, item: Item) =>
  list.splice(Math.max(index, 0), 0, item);

/** The positions of the ads count through the whole list; the page begins at `offset`. */
export function withSponsoredPosts(
  posts: PostRecord[],
  ads: AdPlacement[] | null | undefined,
  offset: number,
) {
  const page = [...posts];
  for (const ad of listOf(ads)) {
    if (ad?.post) insertAt(page, (ad.position ?? 0) - offset, ad.post);
  }
  return page;
}

/**
 * The posts of a page as a list shows them: with the colour behind a short text, and with the time at
 * which the list asked for them.
 */
export function listedPosts(posts: PostRecord[] | null | undefined, readAt: number) {
  const page = listOf(posts).filter(Boolean);
  hearFollows(
    'user',
    page.map(({user}) => user),
    readAt,
  );
  return page.map(post => ({
    ...wellFormed(post),
    colorBackground: anyPostCardColor() as string,
    readAt,
  }));
}
