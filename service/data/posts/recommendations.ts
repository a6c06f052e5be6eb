// Posts that show what to look at: things tagged on a photo, and web pages.
import type {Seed} from './seed';

/**
 * Type code of a tag whose `id` is that of a product.
 */
const PRODUCT = 1;
/**
 * Type code of a tag whose `id` is that of a topic, such as 205 for `solids` in `topics.ts`.
 */
const TOPIC = 5;

/**
 * A tag repeats the name of what it points to, so renaming a topic means changing it here as well.
 * Tags lie on the first photo only; putting another photo in front would leave them on the wrong
 * picture. Ids follow the place in the list, from 3201.
 */
export const recommendations: Seed[] = [
  {
    by: 3,
    topic: 'solids',
    kind: 'review',
    hours: 5.2,
    likes: 92,
    title: 'Góc ăn dặm của nhà mình',
    text: 'Nhiều mẹ hỏi nên mình chụp lại góc ăn dặm của bé Bắp. Món nào mình hay dùng thì mình đã gắn tên lên ảnh, các mẹ chạm vào là thấy. Không cần mua đủ ngay đâu ạ, bắt đầu chỉ cần một cái bát, một cái thìa mềm và thật nhiều kiên nhẫn.',
    photos: ['bowl-with-spoon+carrot', 'baby-bottle'],
    tags: [
      {type: PRODUCT, id: 105, name: 'Bột yến mạch', x: 40, y: 60},
      {type: TOPIC, id: 205, name: 'Ăn dặm', x: 130, y: 190},
    ],
    comments: [[4, 'Gọn gàng quá mẹ ơi, em học theo nhé!']],
  },
  {
    by: 5,
    topic: 'pregnancy',
    kind: 'article',
    hours: 20.4,
    likes: 77,
    title: 'Hai lớp học mẹ có thể bắt đầu tuần này',
    text: 'Mỗi ngày mười phút thôi, mẹ học lúc nào cũng được. Lớp đầu dành cho mẹ đang mang thai, lớp sau dành cho mẹ có bé dưới một tuổi. Cả hai đều có buổi học thử miễn phí, mẹ xem trước rồi hãy quyết định nhé.',
    links: ['/khoa-hoc/31/dang-ky', '/khoa-hoc/41/dang-ky'],
    comments: [[1, 'Em vừa đăng ký học thử, cảm ơn bác sĩ ạ.']],
  },
];
