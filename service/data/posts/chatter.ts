// What people say under any post that many have read.

import {inTurn} from '../../numbers';
import {members} from '../members';
import {people} from '../people';
import type {SeedComment} from './seed';

/**
 * The length of this list, 36, is also the most remarks that one post can get. `remarks` asks for
 * neighbouring places, beginning at five times its start number, so the order matters: the mother
 * awake at three is answered by the line after hers, and somebody who will try it tonight comes
 * just before somebody who has. The count may be a fraction, since `index.ts` passes likes / 12;
 * the array length drops the rest, so 143 likes give 11 remarks.
 */
const REMARKS = [
  'Em lưu bài này lại nhé ạ.',
  'Đọc mà như thấy nhà mình.',
  'Cảm ơn mẹ nó đã chia sẻ!',
  'Chuẩn luôn, nhà em y như vậy.',
  'Cười mà thương quá.',
  'Hóng thêm kinh nghiệm của các mẹ ạ.',
  'Gửi cho chồng đọc ngay đây.',
  'Ôi dễ thương xỉu.',
  'Đúng lúc em đang cần, cảm ơn chị.',
  'Chúc cả nhà nhiều sức khoẻ nhé.',
  'Nửa đêm cho con bú đọc được bài này, ấm lòng ghê.',
  'Em đọc hết phần bình luận luôn, học được nhiều thứ.',
  'Lần sau kể tiếp nha mẹ!',
  'Mẹ em cũng hay nói vậy.',
  'Bé thứ hai rồi mà chị vẫn bỡ ngỡ như lần đầu.',
  'Thả tim cho mẹ nó.',
  'Cả tuần nay em mới có một bài làm em cười.',
  'Cho em hỏi thêm, mình làm vậy lúc con mấy tháng ạ?',
  'Nhà chị thì ngược lại hoàn toàn 😂',
  'Ai rồi cũng qua thôi, cố lên các mẹ ơi.',
  'Em mới tham gia, chào cả nhà ạ!',
  'Mỗi bé mỗi khác, đọc để yên tâm hơn thôi.',
  'Ước gì em đọc được sớm hơn một tháng.',
  'Chồng em đọc xong tự đi rửa bình sữa luôn.',
  'Giữ sức khoẻ nha mẹ, mẹ khoẻ thì con mới vui.',
  'Hay quá, em chia sẻ cho chị gái rồi.',
  'Đồng ý cả hai tay hai chân.',
  'Tối nay nhà em thử, mai em báo kết quả.',
  'Em thử rồi, được lắm các mẹ ạ!',
  'Đọc xong muốn ôm con một cái.',
  'Có ai ở Cần Thơ giống em không ạ?',
  'Cảm ơn vì đã nói ra điều em nghĩ mà ngại hỏi.',
  'Ba giờ sáng, còn mẹ nào thức không?',
  'Còn em đây, vừa thay tã xong.',
  'Bình luận để tối về đọc lại.',
  'Mình cũng từng lo y như vậy, giờ nhớ lại thấy thương mình ghê.',
];

/**
 * Said by the writer of the post in reply to a comment, so the lines have to fit under advice as
 * well as under a joke. Among the remarks only the second of every four, at index 1, 5, 9 and so
 * on, can get one.
 */
const THANKS = [
  'Dạ em cảm ơn ạ!',
  'Nghe chị nói em nhẹ cả người.',
  'Để tối nay em thử ạ.',
  'Haha, đúng là không chỉ có nhà mình.',
  'Cảm ơn mẹ nó nhiều nha ❤️',
  'Em ghi lại rồi ạ.',
];

/** Members other than the writer, each time somebody else. */
export function readerOf(writer: number, index: number): number {
  // Steps of 7 keep neighbouring comments from going to neighbouring members, and adding the
  // writer's id makes the same index begin elsewhere for another writer. Writer 1 at index 2 asks
  // for place 15.
  const {id} = inTurn(members, index * 7 + writer);
  // If the place drawn is the writer, the next place is taken, here 16, so nobody comments as a
  // reader on their own post.
  return id === writer ? inTurn(members, index * 7 + writer + 1).id : id;
}

/** Ordinary members thank for a word; those who give advice let it stand. */
export const thanksOf = (writer: number, index: number): [number, string][] =>
  people.find(({id}) => id === writer)?.type === 0 ? [[writer, inTurn(THANKS, index)]] : [];

/** No remark comes twice under one post. */
export const remarks = (writer: number, count: number, start: number): SeedComment[] =>
  Array.from({length: Math.min(count, REMARKS.length)}, (_, index) => [
    readerOf(writer, start + index),
    inTurn(REMARKS, start * 5 + index),
    index % 4 === 1 ? thanksOf(writer, start + index) : [],
  ]);
