// What the page of a product says about it. Partners write HTML or Markdown, at any length.
import {pictureUrl} from '../../records';
import type {Product} from './data/products';

const HTML = 1;
const MARKDOWN = 2;

const COURSE_POINTS = [
  'Mỗi ngày chỉ 15 phút',
  'Chuyên gia giải đáp mọi câu hỏi',
  'Học lại không giới hạn',
];
const COURSE_STEPS = [
  'Kích hoạt khoá học ngay sau khi thanh toán.',
  'Mỗi ngày mở một bài học và làm cùng con.',
  'Đặt câu hỏi dưới bài học, chuyên gia sẽ trả lời trong ngày.',
];
const GOODS_STEPS = [
  'Đọc kỹ hướng dẫn trên bao bì trước lần dùng đầu tiên.',
  'Để nơi khô ráo, thoáng mát, tránh ánh nắng trực tiếp.',
  'Luôn có người lớn ở bên khi bé sử dụng.',
];
const PROMISE =
  'Mẹ được đổi trả miễn phí trong 7 ngày nếu sản phẩm có lỗi hoặc không đúng mô tả. Cần tư vấn thêm, mẹ cứ nhắn cho shop, kể cả buổi tối nhé.';

/**
 * A set courseId picks the three fixed course points. Otherwise the points are built from the
 * product's own brand and origin. The origin here is the product's country, not the web address
 * that descriptionOf takes under the same name.
 */
export const sellingPointsOf = ({courseId, brand, origin}: Product) =>
  courseId
    ? COURSE_POINTS
    : [`Hàng chính hãng ${brand}`, `Xuất xứ ${origin}, có tem kiểm định`, 'Đổi trả trong 7 ngày'];

/**
 * The remainder of id by 4 picks the shape: 8 gives the promise alone, 5 HTML with hook and
 * picture, 6 the same without the picture, and 11 Markdown with a hook. Readers must go by
 * typeData, and expect hook and image to be absent.
 */
export function descriptionOf(product: Product, origin: string) {
  const {id, name, brand, category, courseId} = product;
  const hook = `${name} được hơn ${product.sold.toLocaleString('vi-VN')} mẹ tin chọn.`;
  const image = pictureUrl(origin, product.icon, 'wide');
  const facts = [
    `Thương hiệu: ${brand}`,
    `Xuất xứ: ${product.origin}`,
    `Danh mục: ${category.name}`,
  ];
  const sections: [title: string, lines: string[]][] = [
    ['Thông tin sản phẩm', facts],
    ['Điểm nổi bật', sellingPointsOf(product)],
    ['Hướng dẫn sử dụng', courseId ? COURSE_STEPS : GOODS_STEPS],
  ];
  if (id % 4 === 0) return {desc: `<p>${PROMISE}</p>`, typeData: HTML};
  if (id % 4 === 3) {
    // The title is the first element of the joined list, so the separator puts a dash before each
    // line but not before the heading.
    const text = sections.map(([title, lines]) => [`### ${title}`, ...lines].join('\n- '));
    return {hook, desc: [...text, PROMISE].join('\n\n'), typeData: MARKDOWN};
  }
  // The separator closes one item and opens the next, while the outer tags supply the first
  // opening and the last closing.
  const text = sections.map(
    ([title, lines]) => `<h3>${title}</h3><ul><li>${lines.join('</li><li>')}</li></ul>`,
  );
  const desc = `${text.join('')}<p>${PROMISE}</p>`;
  return {hook, image: id % 4 === 1 ? image : undefined, desc, typeData: HTML};
}
