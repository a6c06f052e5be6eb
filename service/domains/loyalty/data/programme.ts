// The rules of the community points, and the members with whom a user competes.
import {demoAccount, people} from '../../../data/people';

export const POINTS = {post: 50, comment: 10, like: 1, response: 2};

// biome-ignore format: a table
export const levels = [
  {name: 'Mầm xanh', icon: 'seedling', from: 0, benefits: ['Hạng của mọi thành viên mới', 'Đổi điểm lấy mã giảm giá']},
  {name: 'Nụ hồng', icon: 'tulip', from: 200, benefits: ['Từ 200 điểm', 'Câu hỏi được gợi ý tới các mẹ cùng tuần thai']},
  {name: 'Hoa đào', icon: 'cherry-blossom', from: 500, benefits: ['Từ 500 điểm', 'Bài chia sẻ được ưu tiên trên bảng tin']},
  {name: 'Ngôi sao', icon: 'star', from: 1500, benefits: ['Từ 1.500 điểm', 'Câu hỏi được bác sĩ trả lời trước']},
  {name: 'Mặt trời', icon: 'sun', from: 4000, benefits: ['Từ 4.000 điểm', 'Được mời dùng thử sản phẩm mới', 'Quà sinh nhật cho bé']},
  {name: 'Cúp vàng', icon: 'trophy', from: 10000, benefits: ['Từ 10.000 điểm', 'Khách mời của các buổi gặp gỡ chuyên gia']},
];

export const guide = `# Tích điểm cộng đồng

Mỗi điều mẹ chia sẻ đều có thể giúp một người mẹ khác. Vemalo cảm ơn mẹ bằng điểm cộng đồng.

## Cách nhận điểm

- Đăng một bài viết: **${POINTS.post} điểm**
- Viết một bình luận: **${POINTS.comment} điểm**
- Mỗi lượt thích mẹ nhận được: **${POINTS.like} điểm**
- Mỗi bình luận hoặc trả lời mẹ nhận được: **${POINTS.response} điểm**

## Dùng điểm

Mẹ vào mục **Đổi thưởng** để đổi điểm lấy mã giảm giá. Đổi thưởng không làm thay đổi hạng và vị trí của mẹ trên bảng xếp hạng.

### Lưu ý

Bài viết hoặc bình luận đã xoá sẽ không còn được tính điểm.`;

/** How many days back a period counts, and where the known account stands in it at the start. */
export const periods: Record<string, {days: number; knownPlace: number}> = {
  total: {days: Number.POSITIVE_INFINITY, knownPlace: 50},
  week: {days: 7, knownPlace: 5},
  month: {days: 30, knownPlace: 18},
};

const members = people.filter(({id, type}) => id !== demoAccount.id && [0, 1, 9].includes(type));

/** Readers who write nothing that the feed shows; each borrows from the names of two members. */
const readers = members.map(({name, picture}, index) => ({
  id: 500 + index,
  name: name.replace(/^\S+/, members[(index + 7) % members.length]?.name.split(' ')[0] ?? ''),
  picture: members[(index + 13) % members.length]?.picture ?? picture,
}));

export const rivals = [...members, ...readers];
