// The texts of practices: they are read from a course, not in the feed.
import type {Post} from '.';

/**
 * These are finished posts rather than seeds, so each brings its own id, which must differ from
 * the ranges that `index.ts` hands out from 3001 to 5400. They are not in its lists either:
 * despite 512 and 347 likes they get no remarks there. The texts are ordinary strings, so
 * paragraphs and numbered steps depend on the written `\n`.
 */
export const lecturePosts: Post[] = [
  {
    id: 31010,
    by: 5,
    topic: 'pregnancy',
    kind: 'article',
    hours: 400,
    likes: 512,
    title: 'Trò chuyện với con qua thành bụng',
    text: 'Từ khoảng tuần 24, con nghe được giọng của mẹ rõ hơn mọi âm thanh khác.\n\nMỗi tối mẹ dành năm phút: đặt tay lên bụng, gọi tên con, kể hôm nay mẹ đã ăn gì, gặp ai. Giọng chậm và đều là đủ.\n\nBố cũng tham gia nhé. Giọng trầm truyền qua nước ối rất tốt, và con sẽ nhận ra giọng ấy sau khi chào đời.',
    photos: ['pregnant-woman-light+two-hearts'],
    comments: [
      [17, 'Tối qua bố vừa nói là con đạp một cái luôn ạ.'],
      [22, 'Em kể chuyện đi chợ, con im lặng nghe hết.'],
    ],
  },
  {
    id: 41010,
    by: 7,
    topic: 'books',
    kind: 'article',
    hours: 500,
    likes: 347,
    title: 'Kể chuyện cho con trước giờ ngủ',
    text: 'Chọn một câu chuyện ngắn và kể lại nhiều tối liền. Sự lặp lại làm con yên tâm.\n\n1. Tắt bớt đèn, bế con vào lòng\n2. Kể thật chậm, đổi giọng cho từng nhân vật\n3. Kết thúc bằng cùng một câu, ví dụ: "Và chú gấu nhắm mắt lại."\n\nCon chưa hiểu hết lời, nhưng con hiểu đây là lúc được yêu thương.',
    photos: ['open-book+crescent-moon+teddy-bear'],
    comments: [[15, 'Nhà em kết thúc bằng câu "chúc trăng ngủ ngon", con nghe là dụi mắt.']],
  },
];
