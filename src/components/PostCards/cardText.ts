// The texts of a post on its card.
import type {PostRecord} from '@/api/posts';
import {readableText} from '@/components/comments/mentions/markup';
import {POST_EDIT_MODE} from '@/config/constants/content';
import {firstOf} from '@/utils/texts';

const LIMIT = 75;
const SPONSORED_LIMIT = 35;

export const titleOf = ({title, seoTitle}: PostRecord) =>
  title === 'none' ? '' : title || seoTitle || '';

/** A sponsored article leads to its advertiser; nobody comments on it. */
export const isSponsoredArticle = ({ads}: PostRecord) => Boolean(ads?.content && ads.action);

/** What stands beside photos or a video: one paragraph, cut when it is long. */
export function summaryOf(post: PostRecord): {text: string; isCut: boolean} {
  const isMarkdown = post.editMode === POST_EDIT_MODE.textMarkDown;
  const source = (isMarkdown ? post.shortDescription : post.content) ?? '';
  const text = readableText(source).replace(/\r\n|\n|\r/g, ' ');
  const limit = isSponsoredArticle(post) ? SPONSORED_LIMIT : LIMIT;
  const isCut = text.length > limit;
  return {text: isCut ? firstOf(text, limit) : text, isCut};
}
