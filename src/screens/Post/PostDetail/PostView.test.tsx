/*
 * Tests which parts PostBody and PostAttachment choose for a given post, not how those parts look.
 * The children are replaced by stubs that write their own name, so the text of the whole drawing
 * tells both the choice and its order.
 */
import {render} from '@testing-library/react';
import type {ReactElement} from 'react';
import type {PostRecord} from '@/api/posts';
import {PostAttachment} from './PostAttachment';
import {PostBody} from './PostBody';

// The two text stubs also give the length of their content, and the plain one its title, so an
// expected string shows what was passed down.
jest.mock('@/components/PostCards', () => ({
  CommentaryContent: () => 'origin',
  ListProduct: () => 'products',
  TextAdsArticle: () => 'advertisement',
  LightContent: ({title = '', content}: {title?: string; content: string}) =>
    `plain[${title}|${content.length}]`,
  PostCardTextColor: ({data}: {data: string}) => `coloured[${data.length}]`,
  TagsTopic: () => 'topics ',
}));
jest.mock('@/components/PostCards/PostMedia', () => ({
  PostMedia: ({showVideoPlayer}: {showVideoPlayer: boolean}) =>
    showVideoPlayer ? ' player' : ' preview',
}));
jest.mock('./ContentMarkdown', () => ({ContentMarkdown: () => 'markdown '}));
jest.mock('./ListProductLink', () => ({ListProductLink: () => 'links'}));
jest.mock('@/navigation/routing', () => ({directMentionAndTag: jest.fn()}));

/**
 * Joins the stubs' texts in document order, so a misplaced part fails as surely as a wrong one.
 */
const draw = (element: ReactElement) => render(element).container.textContent;

const text = (length: number) => 'a'.repeat(length);
/**
 * Has the content and action that the case with a bare {id: 3} lacks; that one doesn't count as a
 * sponsored article and gives way to the links.
 */
const ad = {id: 3, content: 'Lớp học', action: 'Đăng ký'};
const origin = {questionableId: 5, extraData: {title: 'Bài 1'}};

// The first two cases stand on either side of the limit of 150. In the last, two spaces meet
// because the topics stub ends with one and the media stub starts with one.
it.each<[string, Partial<PostRecord>, string]>([
  ['150 characters', {content: text(150)}, 'topics coloured[150] player'],
  ['151 characters', {title: 'none', content: text(151)}, 'topics plain[|151] player'],
  ['a photo', {title: 'A', content: 'a', images: [{}]}, 'topics plain[A|1] player'],
  ['a title of its own', {title: '', seoTitle: 'B', content: 'a'}, 'topics Bcoloured[1] player'],
  ['no title', {title: 'none', seoTitle: 'B', content: 'a'}, 'topics coloured[1] player'],
  ['an advertisement', {content: 'a', ads: {id: 3}}, 'topics coloured[1] preview'],
  ['a long read', {editMode: 2, ads: {id: 3}}, 'markdown topics  player'],
])('the body of a post with %s', (_what, post, expected) => {
  const body = <PostBody post={{id: 7, ...post}} onPressMedia={() => {}} onEngage={() => {}} />;
  expect(draw(body)).toBe(expected);
});

// The first column is both the name of the case and the text expected; an empty one means that
// nothing is drawn. The first three cases also carry attachments of lower rank, which proves the
// order. The last has an id but no extraData.
it.each<[string, Partial<PostRecord>]>([
  ['advertisement', {ads: ad, productLinks: ['https://a.vn'], products: [{id: 1}]}],
  ['links', {ads: {id: 3}, productLinks: ['https://a.vn'], products: [{id: 1}]}],
  ['products', {productLinks: [], products: [{id: 1}], questionableType: 'lesson', ...origin}],
  ['origin', {questionableType: 'practice', ...origin}],
  ['', {questionableType: 'question', ...origin}],
  ['', {questionableType: 'lesson', questionableId: 5}],
])('of all that is attached it shows: %s', (expected, post) => {
  expect(draw(<PostAttachment post={{id: 7, ...post}} onEngage={() => {}} />)).toBe(expected);
});
