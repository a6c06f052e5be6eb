// The conversations that the known account starts with.
import {members} from '../../../data/members';
import {SUPPORT} from '../../profiles/data/support';

/** A line that begins with ">" is the known account's; one with "photo:" names small pictures. */
export type Talk = {id: number; with: number; hours: number; isUnread?: boolean; lines: string[]};

/**
 * The lines run from the oldest to the newest, so a new one that continues the talk goes at the
 * end. Its last line comes from the other side, which fits the unread mark that the talk gets
 * below. In a picture line the ">" stands before "photo:", and "+" joins the names of the
 * pictures.
 */
const WITH_LAN = [
  'Chị Hà ơi, chị ngủ chưa ạ?',
  '>Chưa em, bé nhà chị vừa mới chịu nằm xuống',
  'Bắp nhà em mấy đêm nay cứ 2 giờ là dậy khóc',
  'Em bế lên thì nín, đặt xuống lại khóc',
  '>Bắp được 8 tháng rồi nhỉ?',
  'Vâng, tuần sau tròn 8 tháng ạ',
  '>Em sờ thử lợi con xem có sưng không',
  '>Tầm này hay mọc răng lắm',
  'Ôi đúng là lợi dưới hơi trắng chị ạ',
  'Mà con chảy dãi nhiều nữa',
  '>Thế thì chắc rồi. Hồi bé nhà chị mọc hai cái đầu tiên, cả nhà thức trắng ba đêm liền, xong lại đâu vào đấy em ạ',
  'Có cách nào cho con dễ chịu hơn không chị?',
  '>Chị để gặm nướu vào ngăn mát rồi cho con cầm',
  '>Nhớ là ngăn mát thôi, đừng để ngăn đá nhé',
  'Vâng để em thử',
  'Con có hơi âm ấm, 37 độ 6',
  '>Em theo dõi thêm, sốt từ 38 độ hoặc bỏ bú thì cho con đi khám nhé',
  'Em cảm ơn chị nhiều',
  '>Cố lên em, tranh thủ chợp mắt đi',
  'Chị ơi, nhú rồi ạ!',
  'Một cái bé xíu như hạt gạo',
  '>Chúc mừng Bắp nhé',
  '>Đêm qua con ngủ được không em?',
  'Dậy có một lần thôi chị, em mừng quá',
  'Mà con lại lười ăn cháo',
  '>Lợi còn đau mà em. Em nấu loãng hơn, để nguội hẳn rồi hãy đút',
  'Chị hay nấu món gì ạ?',
  '>Cháo bí đỏ thịt gà, hoặc bơ nghiền với chuối',
  '>photo:bowl-with-spoon+avocado+banana',
  'Nhìn ngon thế',
  'Bơ thì ăn mấy bữa một tuần được chị?',
  '>Chị cho ăn hai, ba bữa, mỗi bữa vài thìa thôi',
  'Vâng, chiều em ra chợ mua',
  'Dạo này chị còn nghén không?',
  '>Sang tuần 12 đỡ hẳn rồi em',
  '>Giờ chỉ thèm xoài xanh thôi',
  'Nhà ngoại em có cây xoài, để em gửi chị một túi',
  '>Thế thì còn gì bằng',
  'Bắp ăn hết nửa bát bơ rồi chị ạ',
  'photo:baby-light+avocado+spoon',
  '>Yêu quá đi mất',
  '>Trộm vía con nhé',
  'Sáng Chủ nhật chị có rảnh không?',
  'Em định cho Bắp ra công viên Thống Nhất',
  'Hai mẹ con chị đi cùng cho vui nhé, em mang xoài luôn',
];

/**
 * Shared out in turn among the members below, so each pair must suit any of them and name nobody.
 * Adding or removing a pair changes which member gets which talk.
 */
const SHORT_TALKS = [
  ['>Mẹ cho mình xin địa chỉ lớp tiền sản với', 'Mình học ở bệnh viện Phụ sản, sáng thứ Bảy nhé'],
  ['Xe đẩy nhà mẹ gấp có gọn không?', '>Gọn lắm, mình xách một tay được'],
  ['>Bé nhà mẹ đỡ ho chưa?', 'Đỡ nhiều rồi, cảm ơn mẹ hỏi thăm nhé'],
  ['Mình còn ít đồ sơ sinh mới tinh, mẹ lấy không?', '>Ôi quý quá, cuối tuần mình qua nhé'],
  ['>Công thức bánh chuối hôm trước ngon lắm', 'Mẹ thêm chút yến mạch nữa là bé mê luôn'],
];

/**
 * The ids fall while the hours grow, so a higher id is a more recent talk. The written ones take
 * 55 to 52, and up to 21 members follow from 51 downwards, 31 hours apart: index 7 gets id 44, 70
 * + 7 * 31 = 287 hours and, as 7 % 5 is 2, the third short talk. A further talk written by hand
 * needs an id outside 31 to 55, or the generated ones have to start elsewhere.
 */
export const talks: Talk[] = [
  {id: 55, with: 2, hours: 0.2, isUnread: true, lines: WITH_LAN},
  {
    id: 54,
    with: 3,
    hours: 3,
    isUnread: true,
    lines: ['>Chị ơi, hôm nay bé nhà chị ăn gì thế?', 'photo:pot-of-food+carrot+broccoli'],
  },
  {
    id: 53,
    with: SUPPORT.courses.id,
    hours: 26,
    lines: [
      '>Mình đổi điện thoại thì có phải kích hoạt lại khoá học không?',
      'Dạ không ạ. Mẹ chỉ cần đăng nhập bằng số điện thoại cũ là học tiếp được ngay.',
    ],
  },
  {id: 52, with: 4, hours: 50, lines: ['Cho mình xem con gấu mẹ kể với', '>photo:teddy-bear+star']},
  ...members.slice(0, 21).map(({id}, index) => ({
    id: 51 - index,
    with: id,
    hours: 70 + index * 31,
    lines: SHORT_TALKS[index % SHORT_TALKS.length] ?? [],
  })),
];
