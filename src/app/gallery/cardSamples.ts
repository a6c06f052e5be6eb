// Whole posts as the service sends them, one for each look of the card.
import type {PostRecord} from '@/api/posts';
import {settings} from '@/platform/settings';
import {authors, comments, origin, photos, products, texts, topics} from './postSamples';

/**
 * In whole seconds, the unit of createdAt. It is read once on loading, so each post starts out
 * 7200 seconds, or two hours, old.
 */
const now = Math.floor(Date.now() / 1000);
/**
 * The samples cut this text at 40, 76 and 151 characters. As slice takes whatever there is, a
 * shorter text would change their look without any error.
 */
const long =
  'Con mình được 8 tháng, ăn dặm hai bữa một ngày mà vẫn chưa chịu ngồi ghế ăn quá mười phút. Các mẹ cho con ngồi thế nào để cả nhà cùng ăn vui vẻ ạ? Mình thử đủ cách rồi.';

/**
 * Makes a plain post without pictures, likes or comments. The given fields are spread last and
 * replace the defaults whole, without merging: a sample that sets its own user has to bring
 * hasTick again, and has no isFollow unless it says so.
 */
const post = (id: number, fields: Partial<PostRecord>): PostRecord => ({
  id,
  user: {...authors.lan, hasTick: 0, isFollow: 0},
  title: '',
  content: long,
  editMode: 1,
  contentType: 1,
  type: 2,
  createdAt: now - 7200,
  images: [],
  videos: [],
  topics: topics.slice(0, 2),
  products: [],
  comments: [],
  numberLike: 0,
  isLikePost: 0,
  numberComment: 0,
  url: `${settings.apiHostRoot}post/${id}`,
  ...fields,
});

/**
 * One address serves all three sizes, and a picture without a ratio counts as square. Callers that
 * map over addresses need an arrow function: passed to map directly, this would take the index as
 * the ratio.
 */
const image = (url = '', ratio = 1) => ({url, full_url: url, bigger_url: url, ratio, tags: []});
const photo = [image(photos.wide, 1.5)];
const ads = {
  id: 3,
  type: 1,
  content: 'Lớp thai giáo tối thứ Bảy',
  action: 'Đăng ký',
  targetType: 1,
};

/**
 * Each entry names only the fields that make its look; the rest comes from the plain post. The
 * counts are independent of the lists: the first card brings two comments but a numberComment of
 * 28.
 */
export const cards = {
  'With a photo': post(3001, {
    title: 'Tập ngồi ghế ăn',
    content: long.slice(0, 76),
    images: photo,
    comments: comments.slice(0, 2),
    numberComment: 28,
    numberLike: 1250,
  }),
  'With ten photos': post(3002, {
    user: {...authors.doctor, hasTick: 1},
    images: photos.squares.map(url => image(url)),
    isLikePost: 1,
    numberLike: 5,
    topics,
  }),
  'With a video': post(3003, {
    title: 'none',
    seoTitle: 'Không hiện',
    videos: [
      {
        url: `${settings.apiHostRoot}clips/bath.mp4`,
        thumbnail: photos.wide,
        gifUrl: photos.wide,
        ratio: 1.5,
      },
    ],
  }),
  'A short text': post(3004, {
    content: `Chào @[Lan]:user(2), ${long.slice(0, 40)}`,
    colorBackground: '#14274E',
    contentType: 2,
  }),
  'A long text': post(3005, {content: long.slice(0, 151), colorBackground: '#FFE3E1', topics: []}),
  Markdown: post(3006, {
    editMode: 2,
    title: texts.title,
    content: '## Không hiện',
    shortDescription: 'Bảy ngày,\nbảy món.',
    images: photo,
  }),
  'A sponsored article': post(3007, {images: photo, ads}),
  'Asked from a lesson': post(3008, {
    contentType: 2,
    images: photo,
    extraData: origin,
    questionableId: 5101,
    questionableType: 'lesson',
  }),
  'With products': post(3009, {images: photo, products: products as PostRecord['products']}),
  Deleted: post(3010, {title: '0123456789', hasDeleted: true}),
  'Deleted, without texts': post(3011, {title: '', content: '', hasDeleted: true}),
};
