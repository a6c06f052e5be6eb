// The questions of the courses for mothers.
import {
  audio,
  choice,
  image,
  numbered,
  order,
  pictureChoice,
  type Question,
  several,
  text,
  video,
  writing,
} from './questions';

/**
 * Two runs of ids are joined here: 5305 and 5306, then 31001. The first run follows directly on
 * 5302 to 5304, which the market questions in school.ts hold, so neither list can grow at the
 * other's cost. A question is looked up by its id alone, so two with the same id could not be told
 * apart.
 */
export const pregnancy: Question[] = [
  ...numbered(5305, [
    choice(
      'Mẹ đọc, nhìn và nghe, rồi chọn việc nên làm đầu tiên trước giờ ngủ của con.',
      [
        '*Tắt bớt đèn và cất đồ chơi có tiếng động',
        'Hát ru thật to để con nghe rõ',
        'Cho con chơi thêm để con mệt và ngủ nhanh hơn',
      ],
      {
        context: several(
          text(
            'Trước giờ ngủ khoảng ba mươi phút, mẹ tắt bớt đèn và cất đồ chơi có tiếng động. Khi phòng đã dịu, mẹ mới bế con và hát ru. Mỗi tối làm theo cùng một thứ tự thì con sẽ nhận ra giờ đi ngủ.',
          ),
          image('baby-light+crescent-moon+star'),
          audio('lullaby.mp3'),
        ),
      },
    ),
    choice(
      'Theo đoạn sau, từ tuần nào con nghe rõ giọng của mẹ?',
      ['Tuần 12', '*Tuần 24', 'Tuần 36'],
      {
        context: text(
          'Tai của con bắt đầu hình thành từ rất sớm, nhưng phải đến khoảng tuần 24 con mới nghe rõ giọng mẹ. Khi đó tim con đập chậm lại lúc mẹ nói chuyện: con đang lắng nghe.',
        ),
      },
    ),
  ]),
  ...numbered(31_001, [
    pictureChoice(
      'Thực phẩm nào dưới đây giàu canxi nhất?',
      ['cookie', 'glass-of-milk', 'watermelon', 'cooked-rice'],
      'glass-of-milk',
      {why: [text('Một cốc sữa cho mẹ khoảng một phần tư lượng canxi cần trong ngày.')]},
    ),
  ]),
];

/**
 * These get the ids 63001 to 63003 from their places, so a new question belongs at the end; one
 * put in between would give its id to another question. The advice to be put in order is cut at
 * its spaces, here into five words, which makes the answer text the source of the words on offer
 * as well.
 */
export const recovery = numbered(63_001, [
  choice(
    'Mẹ xem đoạn phim. Nên bắt đầu vận động sau sinh bằng cách nào?',
    ['Gập bụng', '*Đi bộ chậm', 'Nhảy dây'],
    {context: video('walk.mp4')},
  ),
  choice('Khi tập mà thấy đau vết mổ, mẹ nên làm gì?', [
    '*Dừng lại và hỏi bác sĩ',
    'Cố thêm một chút',
  ]),
  order('Mẹ xếp các từ thành lời khuyên.', 'Uống đủ nước mỗi ngày'),
]);

/**
 * Ten questions, 9001 to 9010. In a picture question the right icon is named a second time after
 * the list, and both names are turned into addresses in the same way; the answer equals one of the
 * choices only while the two spellings agree. Where "why" is left out the explanation is
 * undefined, and it disappears when the question is turned into JSON.
 */
export const newborn = numbered(9001, [
  choice('Nước tắm cho bé sơ sinh nên ấm khoảng bao nhiêu độ?', ['30 độ', '*37 độ', '42 độ'], {
    context: video('bath.mp4'),
    why: [text('Nước ấm bằng thân nhiệt của con. Mẹ thử bằng khuỷu tay trước khi tắm.')],
  }),
  choice('Tư thế ngủ an toàn nhất cho con là gì?', ['Nằm sấp', 'Nằm nghiêng', '*Nằm ngửa'], {
    why: [text('Con nằm ngửa trên nệm phẳng, không gối, không thú bông.'), image('baby-light+bed')],
  }),
  pictureChoice(
    'Mẹ dùng vật nào để biết con có sốt không?',
    ['stopwatch', 'thermometer', 'balance-scale', 'lotion-bottle'],
    'thermometer',
  ),
  order('Mẹ xếp các từ thành lời nhắc trước khi bế con.', 'Rửa tay sạch trước khi bế con'),
  writing('Con nên bú mẹ hoàn toàn trong mấy tháng đầu? Mẹ viết bằng số.', '6', {
    why: [text('Trong 6 tháng đầu, sữa mẹ cho con đủ cả dinh dưỡng lẫn nước.')],
  }),
  choice('Mẹ nghe bản nhạc. Bản này hợp với lúc nào?', ['Giờ chơi', '*Giờ ngủ', 'Giờ tắm'], {
    context: audio('lullaby.mp3'),
    why: [text('Nhịp chậm và đều giúp con dịu lại.'), video('lullaby.mp4')],
  }),
  choice(
    'Theo đoạn sau, khi nào mẹ cần đưa con đi khám?',
    ['Rốn khô dần', '*Chân rốn đỏ, có mùi'],
    {
      context: text(
        'Cuống rốn khô dần và tự rụng sau một đến ba tuần. Mẹ chỉ cần giữ rốn sạch, khô và thoáng. Nếu chân rốn đỏ, chảy dịch hoặc có mùi, con cần được bác sĩ khám ngay.',
      ),
    },
  ),
  choice('Sau mỗi cữ bú, mẹ nên làm gì?', ['*Bế đứng và vỗ ợ hơi', 'Cho con uống thêm nước'], {
    context: image('breast-feeding-light+droplet'),
  }),
  choice('Dấu hiệu sớm cho thấy con đói là gì?', ['Khóc to', '*Quay đầu tìm ti', 'Nấc cụt']),
  choice('Trẻ sơ sinh thường bú mấy cữ một ngày?', ['3 đến 4', '5 đến 6', '*8 đến 12']),
]);

/**
 * Ids 13001 to 13005. A written answer is kept just as it stands here, with its accents, its space
 * and its small letters: "cà rốt". The star in a choice is removed before the choices are stored,
 * so it must stand at the very start of the text; anywhere else it would be shown and mark
 * nothing.
 */
export const solids = numbered(13_001, [
  choice('Con thường sẵn sàng ăn dặm từ khi nào?', ['3 tháng', '*6 tháng', '12 tháng']),
  pictureChoice(
    'Món nào không dùng cho con dưới một tuổi?',
    ['carrot', 'avocado', 'honey-pot', 'banana'],
    'honey-pot',
    {why: [text('Mật ong có thể gây ngộ độc cho trẻ dưới một tuổi.')]},
  ),
  order('Mẹ xếp các từ thành nguyên tắc ăn dặm.', 'Cho con ăn từ loãng đến đặc'),
  writing('Loại củ màu cam trong hình tên là gì?', 'cà rốt', {context: image('carrot')}),
  choice('Con quay mặt đi khi mẹ đưa thìa. Mẹ nên làm gì?', ['Bật ti vi', '*Dừng bữa ăn'], {
    context: image('baby-medium-light+bowl-with-spoon'),
  }),
]);
