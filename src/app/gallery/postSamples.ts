// Posts as the service sends them, for the blocks of the post card.

import type {CommentRecord, PostOrigin} from '@/api/posts';
import type {ProductRecord} from '@/api/shop/records';
import {settings} from '@/platform/settings';

/**
 * Icon names joined by a plus are part of one file name: 'carrot+bowl-with-spoon' as a square ends
 * in pictures/square/carrot+bowl-with-spoon.webp. No slash is added after the host root, so the
 * setting has to end with one.
 */
const picture = (shape: 'avatar' | 'square' | 'wide', icons: string) =>
  `${settings.apiHostRoot}pictures/${shape}/${icons}.webp`;

/**
 * The ids of the two authors return in the mentions of the texts and comments below: user(2) is
 * this one and user(5) the doctor.
 */
const lan = {id: 2, name: 'Nguyễn Ngọc Lan', avatar: picture('avatar', 'woman-light'), type: 0};
const doctor = {
  id: 5,
  name: 'Bác sĩ Trần Thị Thanh Hương, Bệnh viện Phụ sản',
  avatar: picture('avatar', 'woman-health-worker-light'),
  type: 6,
};
export const authors = {lan, doctor};

/**
 * The order matters: the plain post of the card samples takes the first two, so the long third
 * name shows only where the whole list is passed.
 */
export const topics = [
  {id: 1, name: 'Mang thai'},
  {id: 2, name: 'Dinh dưỡng cho mẹ'},
  {id: 3, name: 'Chuẩn bị đi sinh và những ngày đầu tiên bên con yêu của mẹ'},
];

/**
 * The card with ten photos relies on the number of squares, and the exercise samples take the
 * first three as answers, so add or move entries with care.
 */
export const photos = {
  wide: picture('wide', 'pregnant-woman-light+two-hearts'),
  broken: picture('wide', 'no-such-picture'),
  squares: [
    'carrot+bowl-with-spoon',
    'pot-of-food+potato',
    'teddy-bear',
    'baby-bottle',
    'open-book+crescent-moon',
    'school+backpack',
    'bicycle+wrench',
    'toothbrush+tooth',
    'umbrella-with-rain-drops+crayon',
    'crescent-moon+baby-medium-light',
  ].map(icons => picture('square', icons)),
};

/**
 * The short text has mentions of each kind, written as @[name]:kind(id), along with a line break
 * and a web address. The mentioned ids exist in this module, such as topic 2 and product 101. The
 * long one is six paragraphs parted by blank lines.
 */
export const texts = {
  title: 'Thực đơn 3 tháng đầu',
  short:
    'Chào @[Lan]:user(2) nhé, xem @[Dinh dưỡng cho mẹ]:topic(2) và @[Bình sữa]:product(101)\nĐọc thêm ở https://a.vn/an-dam rồi hỏi @[Hương]:user(5)',
  long: Array.from(
    {length: 6},
    (_, index) =>
      `Ngày ${index + 1}: cháo bí đỏ, một chút dầu ô liu, và thật nhiều kiên nhẫn. Con quay đi nghĩa là con no rồi, mẹ đừng ép nhé.`,
  ).join('\n\n'),
};

/**
 * Covers a short comment with a mention, a long one, a picture without words, and a disabled one
 * whose user has no avatar.
 */
export const comments: CommentRecord[] = [
  {id: 1, user: lan, content: 'Cảm ơn @[Hương]:user(5), em lưu lại rồi ạ! https://a.vn'},
  {id: 2, user: doctor, content: texts.long},
  {id: 3, user: lan, content: '', image: photos.squares[0]},
  {id: 4, user: {id: 3, name: 'Mẹ Bắp'}, content: 'Em cũng đang cần.', isDisabled: true},
];

/**
 * Adds a picture and a category. The last product of the list is written out in full because it
 * has neither.
 */
const product = (id: number, name: string, icon: string, fields: Partial<ProductRecord>) => ({
  id,
  name,
  images: [{url: picture('square', icon)}],
  category: {id: 2},
  ...fields,
});
/**
 * The first product has a best price of 199000 against 245000, the second a plain price.
 */
export const products: ProductRecord[] = [
  product(
    101,
    'Bình sữa cổ rộng chống sặc 240 ml, kèm hai núm vú và dây đeo cho bé',
    'baby-bottle',
    {
      price: 245000,
      promotions: {infoBestPrice: {bestPrice: 199000}},
      productBuy: 1250,
    },
  ),
  product(102, 'Gấu bông', 'teddy-bear', {price: 189000, referId: 2}),
  {id: 103, name: 'Khăn ướt không mùi', price: 99000},
];

/**
 * The card asked from a lesson repeats the unitId 5101 as its questionableId, so change the two
 * together.
 */
export const origin: PostOrigin = {
  courseId: 51,
  courseVemaloId: 5100,
  unitId: 5101,
  title: 'Mười phút thư giãn cho mẹ bầu',
  desc: 'Bài 3: Trò chuyện cùng con mỗi tối',
  image: picture('square', 'pregnant-woman-light+open-book'),
  exerciseId: 7,
  exerciseType: 1,
};

export const sponsored = {
  id: 9001,
  title: 'Lớp thai giáo miễn phí tối thứ Bảy',
  topics,
  user: lan,
  source: 'discovery',
};
