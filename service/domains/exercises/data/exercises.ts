// Questions of the exercises in the courses.
import {pictureUrl} from '../../../records';

/** How a question is answered. */
const QUESTION = {choice: 1, order: 2, speaking: 3, pictureChoice: 4};
/** What comes with it. */
const CONTEXT = {text: 1, image: 2, video: 3, audio: 4, several: 5, card: 6};

const text = (content: string) => ({type: CONTEXT.text, content});

export function exerciseItems(origin: string) {
  const clip = (file: string) => `${origin}/clips/${file}`;
  const image = (icons: string) => ({
    type: CONTEXT.image,
    content: pictureUrl(origin, icons, 'wide'),
  });
  const fruits = ['mango', 'pear', 'banana', 'red-apple'].map(icon =>
    pictureUrl(origin, icon, 'square'),
  );

  return [
    {
      id: 5301,
      type: QUESTION.choice,
      problem: 'Trong hình có mấy quả?',
      context: image('red-apple+pear+banana'),
      formatSolution: {
        choices: ['2 quả', '3 quả', '4 quả'],
        answer: '3 quả',
        explanation: [text('Một quả táo, một quả lê và một quả chuối: 1 + 1 + 1 = 3.')],
      },
    },
    {
      id: 5302,
      type: QUESTION.pictureChoice,
      problem: 'Con nghe và chọn loại quả mà mẹ mua nhiều nhất.',
      context: {type: CONTEXT.audio, content: encodeURIComponent(clip('market.mp3'))},
      formatSolution: {choices: fruits, answer: fruits[0]},
    },
    {
      id: 5303,
      type: QUESTION.order,
      problem: 'Xem đoạn phim rồi sắp xếp các từ thành câu.',
      context: {type: CONTEXT.video, content: clip('bath.mp4')},
      formatSolution: {
        words: ['taking', 'The', 'a', 'baby', 'bath.', 'is'],
        answer: 'The baby is taking a bath.',
      },
    },
    {
      id: 5304,
      type: QUESTION.speaking,
      problem: 'Chạm vào từ để nghe, rồi con đọc to theo nhé.',
      context: {
        type: CONTEXT.card,
        content: {
          term: 'carrot',
          phonetic: '/ˈkærət/',
          meaningShort: 'củ cà rốt',
          meaningLong: 'The rabbit eats a carrot.',
          image: pictureUrl(origin, 'carrot', 'wide'),
          audio: clip('carrot.mp3'),
        },
      },
      formatSolution: {answer: 'carrot'},
    },
    {
      id: 5305,
      type: QUESTION.choice,
      problem: 'Mẹ đọc, nhìn và nghe, rồi chọn việc nên làm đầu tiên trước giờ ngủ của con.',
      context: {
        type: CONTEXT.several,
        content: [
          text(
            'Trước giờ ngủ khoảng ba mươi phút, mẹ tắt bớt đèn và cất đồ chơi có tiếng động. Khi phòng đã dịu, mẹ mới bế con và hát ru. Mỗi tối làm theo cùng một thứ tự thì con sẽ nhận ra giờ đi ngủ.',
          ),
          image('baby-light+crescent-moon+star'),
          {type: CONTEXT.audio, content: clip('lullaby.mp3')},
        ],
      },
      formatSolution: {
        choices: [
          'Tắt bớt đèn và cất đồ chơi có tiếng động',
          'Hát ru thật to để con nghe rõ',
          'Cho con chơi thêm để con mệt và ngủ nhanh hơn',
        ],
        answer: 'Tắt bớt đèn và cất đồ chơi có tiếng động',
      },
    },
    {
      id: 5306,
      type: QUESTION.choice,
      problem: 'Theo đoạn sau, từ tuần nào con nghe rõ giọng của mẹ?',
      context: text(
        'Tai của con bắt đầu hình thành từ rất sớm, nhưng phải đến khoảng tuần 24 con mới nghe rõ giọng mẹ. Khi đó tim con đập chậm lại lúc mẹ nói chuyện: con đang lắng nghe.',
      ),
      formatSolution: {choices: ['Tuần 12', 'Tuần 24', 'Tuần 36'], answer: 'Tuần 24'},
    },
  ];
}
