// Longer articles, in markdown, and a question that was asked from a lesson.
import type {Seed} from './seed';

/**
 * Ids run from 3101 by place, and 3201 is already taken by the recommendations. Posts with 140
 * likes or more get remarks after their written comments: 356 / 12 gives 29 for the first article,
 * 143 / 12 gives 11 for the second, while the question with 19 likes gets none. The choice of
 * remarks starts from the post id, so reordering changes them too. The markdown stands at the left
 * margin because indentation inside a template string becomes part of the text, and four spaces
 * would turn a paragraph into a code block. An article in markdown needs a `summary` for its card.
 */
export const guidePosts: Seed[] = [
  {
    by: 5,
    topic: 'pregnancy',
    kind: 'article',
    hours: 8.5,
    likes: 356,
    title: 'Ba tháng đầu thai kỳ: điều gì bình thường, điều gì cần đi khám',
    summary:
      'Mệt, buồn nôn, đau tức ngực: phần lớn là bình thường. Bài này giúp mẹ biết khi nào cứ yên tâm nghỉ ngơi và khi nào nên gọi bác sĩ.',
    photos: ['woman-health-worker-light+pregnant-woman-light'],
    text: `## Những thay đổi thường gặp

Cơ thể mẹ đang làm một việc rất lớn. Trong mười hai tuần đầu, nhiều mẹ thấy:

- mệt và buồn ngủ cả ngày
- buồn nôn, nhất là khi đói
- ngực căng và đau nhẹ

### Buồn nôn

Ăn từng bữa nhỏ, hai đến ba tiếng một lần. Bánh quy nhạt đặt cạnh giường giúp nhiều mẹ dậy dễ hơn.

## Ăn uống

**Axit folic** mỗi ngày theo lời dặn của bác sĩ. Thịt, trứng và hải sản cần chín kỹ.

## Vận động

Đi bộ, bơi nhẹ hay yoga bầu đều tốt nếu thai bình thường. Dừng lại khi thấy chóng mặt.

## Lịch khám

1. Khám lần đầu khi trễ kinh hai đến ba tuần
2. Siêu âm ở tuần 11 đến 13
3. Xét nghiệm máu theo hẹn

## Khi nào cần đi khám ngay

> Ra máu, đau bụng nhiều, sốt trên 38 độ, hoặc nôn đến mức không uống được nước.

Mẹ đừng ngại gọi. Không có câu hỏi nào là thừa cả.`,
    comments: [
      [17, 'Em in ra dán tủ lạnh luôn ạ.', [[5, 'Chúc em một thai kỳ nhẹ nhàng nhé!']]],
      [22, 'Phần lịch khám dễ hiểu quá, cảm ơn bác sĩ.'],
      [1, 'Bác sĩ viết thêm về ba tháng giữa được không ạ?'],
    ],
  },
  {
    by: 7,
    topic: 'books',
    kind: 'article',
    hours: 58,
    likes: 143,
    title: 'Chọn sách cho bé theo từng độ tuổi',
    summary:
      'Từ sách vải đen trắng đến truyện tranh đầu tiên: mỗi độ tuổi một kiểu sách, một cách đọc.',
    photos: ['open-book+bear+star'],
    text: `## Từ 0 đến 6 tháng

Hình đen trắng, nét to. Đọc chậm, nhìn vào mắt con.

## Từ 6 đến 12 tháng

Sách bìa cứng hoặc sách vải. Con sẽ gặm, và đó cũng là một cách làm quen.

## Từ 1 đến 2 tuổi

Tranh rõ từng đồ vật. Chỉ tay, gọi tên, *đợi con đáp lại*.

## Từ 2 đến 3 tuổi

Truyện ngắn có đoạn lặp. Con đoán được câu tiếp theo và rất tự hào.`,
    comments: [[24, 'Nhà em đang ở đoạn gặm sách đây cô ạ.']],
  },
  {
    by: 10,
    topic: 'exercise',
    kind: 'question',
    hours: 38,
    likes: 19,
    text: 'Em học bài thở trong khoá thai giáo, đến đoạn giữ hơi thì hơi chóng mặt. Em bỏ qua đoạn đó có sao không ạ?',
    origin: {
      type: 'lesson',
      id: 5101,
      title: 'Hít thở cùng con',
      desc: 'Mười phút thư giãn cho mẹ bầu',
      icons: 'seedling+star',
      inCourse: {courseId: 51, courseVemaloId: 5100, unitId: 5101},
    },
    comments: [[5, 'Em bỏ qua được nhé, cứ thở đều và chậm. Chóng mặt thì ngồi dậy từ từ.']],
  },
];
