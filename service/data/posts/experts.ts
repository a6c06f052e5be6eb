// Questions to the experts, each with an answer.
import type {Seed} from './seed';

/**
 * Post ids come from the place in this list, 4001 for the first and 4014 for the last, so a new
 * question belongs at the end whatever its hour; `index.ts` sorts by `hours` afterwards. The
 * archived questions start at 4101, which leaves room for 100 entries. All hours lie below 134,
 * where the archive begins, and this keeps the handwritten questions ahead of the archived ones.
 * No remarks are added to these posts, so an entry without a comment would stand unanswered. The
 * answers come from people 5, 6 and 7, whose types mark them as helpers or teacher.
 */
export const expertPosts: Seed[] = [
  {
    by: 1,
    topic: 'pregnancy',
    kind: 'question',
    hours: 1,
    likes: 21,
    title: 'Bầu 20 tuần chưa thấy thai máy',
    text: 'Thưa bác sĩ, em mang thai con đầu, 20 tuần mà chưa cảm nhận rõ con đạp. Em có cần đi khám sớm không ạ?',
    comments: [
      [
        5,
        'Con đầu thường cảm nhận rõ từ tuần 18 đến 22, em yên tâm. Đến hết tuần 22 vẫn chưa thấy thì em đi khám nhé.',
      ],
    ],
  },
  {
    by: 2,
    topic: 'health',
    kind: 'question',
    hours: 2.5,
    likes: 16,
    title: 'Bé 8 tháng bị táo bón khi ăn dặm',
    text: 'Ba ngày con mới đi một lần, phân cứng. Em nên đổi thực đơn thế nào ạ?',
    photos: ['pear+bowl-with-spoon'],
    comments: [
      [
        6,
        'Em thêm nước, rau mềm và lê hấp, xoa bụng theo chiều kim đồng hồ. Có máu hoặc con nôn thì đi khám ngay.',
      ],
    ],
  },
  {
    by: 10,
    topic: 'birth',
    kind: 'question',
    hours: 4.5,
    likes: 27,
    title: 'Phân biệt cơn gò giả và chuyển dạ thật',
    text: 'Em 32 tuần, bụng thỉnh thoảng cứng lên vài giây rồi hết. Khi nào thì em cần vào viện ạ?',
    comments: [
      [
        5,
        'Cơn gò thật đều hơn, gần nhau hơn và không hết khi nghỉ. Ở tuần 32, nếu gò hơn 4 lần trong một giờ, ra nước hay ra máu thì em vào viện ngay nhé.',
      ],
    ],
  },
  {
    by: 14,
    topic: 'breastfeeding',
    kind: 'question',
    hours: 7.5,
    likes: 18,
    title: 'Sữa rã đông để được bao lâu?',
    text: 'Em rã đông sữa trong ngăn mát từ tối hôm trước. Chiều hôm sau con còn uống được không ạ?',
    photos: ['glass-of-milk+snowflake'],
    comments: [
      [
        5,
        'Trong ngăn mát dùng trong 24 giờ kể từ lúc rã hoàn toàn. Không cấp đông lại, và phần con uống dở thì bỏ.',
      ],
    ],
  },
  {
    by: 4,
    topic: 'health',
    kind: 'question',
    hours: 12,
    likes: 33,
    title: 'Con 2 tuổi nói được ít từ',
    text: 'Sóc nói khoảng 20 từ đơn, hiểu lời người lớn và thích chơi với bạn. Em có nên lo không ạ?',
    comments: [
      [7, 'Mỗi ngày chị gọi tên đồ vật, chờ con đáp và đọc sách cùng con.'],
      [
        6,
        'Con hiểu lời và giao tiếp tốt là dấu hiệu mừng. Dưới 50 từ lúc 2 tuổi thì nên cho con đi đánh giá ngôn ngữ, càng sớm càng dễ.',
      ],
    ],
  },
  {
    by: 11,
    topic: 'newborn',
    kind: 'question',
    hours: 17,
    likes: 24,
    title: 'Bé 5 tuần hay trớ sữa',
    text: 'Hai bạn nhà em bú xong đều trớ một ít. Tăng cân vẫn đều. Có cần đổi cách bú không ạ?',
    photos: ['baby-light+baby-bottle'],
    comments: [
      [
        6,
        'Em bế đứng 20 phút sau bú và vỗ ợ hơi giữa bữa. Trớ vọt thành tia hay chậm tăng cân thì cho bé đi khám.',
      ],
    ],
  },
  {
    by: 9,
    topic: 'newborn',
    kind: 'question',
    hours: 25,
    likes: 20,
    title: 'Cho bé nằm sấp từ khi nào?',
    text: 'Gạo hơn 3 tháng, nằm sấp được một phút là khóc. Tôi có nên tập tiếp không bác sĩ?',
    comments: [
      [
        6,
        'Nên anh nhé, mỗi lần một phút, ngày nhiều lần, lúc bé thức và có người bên cạnh. Anh nằm đối mặt với con thì con sẽ thích hơn.',
      ],
    ],
  },
  {
    by: 1,
    topic: 'pregnancy',
    kind: 'question',
    hours: 32,
    likes: 13,
    title: 'Uống sắt bị buồn nôn',
    text: 'Em uống viên sắt buổi sáng thì buồn nôn cả ngày. Em đổi sang buổi tối được không ạ?',
    photos: ['pill+tangerine'],
    comments: [
      [
        5,
        'Được em, uống buổi tối cùng nước cam, cách xa sữa và canxi 2 giờ. Vẫn khó chịu thì bác sĩ đổi loại khác cho em.',
      ],
    ],
  },
  {
    by: 3,
    topic: 'solids',
    kind: 'question',
    hours: 43,
    likes: 29,
    title: 'Khi nào cho bé ăn hải sản?',
    text: 'Bạn thứ hai nhà em 7 tháng, anh trai từng nổi mẩn khi ăn tôm. Em nên bắt đầu thế nào ạ?',
    photos: ['shrimp+baby-light'],
    comments: [
      [
        6,
        'Chị bắt đầu bằng cá trắng, lượng nhỏ, buổi sáng để theo dõi. Vì anh trai có tiền sử, chị trao đổi với bác sĩ trước khi thử tôm nhé.',
      ],
    ],
  },
  {
    by: 10,
    topic: 'pregnancy',
    kind: 'question',
    hours: 54,
    likes: 11,
    title: 'Bầu 8 tháng còn bơi được không?',
    text: 'Em bơi từ trước khi có thai, giờ vẫn thấy khoẻ. Em bơi tiếp đến lúc sinh được không ạ?',
    comments: [
      [
        5,
        'Nếu thai bình thường, em bơi nhẹ được đến gần ngày sinh. Tránh nhảy xuống nước, và dừng lại nếu đau bụng hay ra máu.',
      ],
    ],
  },
  {
    by: 14,
    topic: 'sleep',
    kind: 'question',
    hours: 68,
    likes: 19,
    title: 'Bé chỉ ngủ khi được bế',
    text: 'Con 6 tháng, đặt xuống là dậy. Em sắp đi làm lại nên rất lo.',
    comments: [
      [
        6,
        'Em đặt con xuống khi còn lơ mơ, tay để lên ngực con thêm một phút. Mỗi tối cùng một trình tự, thường một đến hai tuần là khá hơn.',
      ],
    ],
  },
  {
    by: 2,
    topic: 'play',
    kind: 'question',
    hours: 88,
    likes: 15,
    title: 'Chơi gì để con tập bò?',
    text: 'Bắp trườn rất nhanh nhưng chưa chịu bò. Em có cần tập cho con không ạ?',
    photos: ['baby-medium-light+soccer-ball'],
    comments: [
      [
        7,
        'Chị lăn bóng ra xa một chút cho con đuổi theo, và để con chơi nhiều dưới sàn nhé. Có bạn bỏ qua bò mà đi luôn.',
      ],
    ],
  },
  {
    by: 13,
    topic: 'health',
    kind: 'question',
    hours: 104,
    likes: 22,
    title: 'Cháu có nên uống mật ong?',
    text: 'Cháu tôi 10 tháng bị ho. Bà hàng xóm mách cho uống mật ong. Tôi hỏi lại bác sĩ cho chắc.',
    photos: ['honey-pot+spoon'],
    comments: [
      [
        6,
        'Cảm ơn bác đã hỏi. Trẻ dưới 1 tuổi tuyệt đối không dùng mật ong, bác nhé. Cháu ho thì cho bú nhiều và đi khám nếu thở nhanh.',
      ],
    ],
  },
  {
    by: 4,
    topic: 'health',
    kind: 'question',
    hours: 125,
    likes: 9,
    title: 'Lịch tẩy giun cho bé 2 tuổi',
    text: 'Bé 2 tuổi đã tẩy giun được chưa bác sĩ? Bao lâu thì nhắc lại ạ?',
    comments: [
      [
        6,
        'Từ 2 tuổi, 6 tháng một lần. Em mang cân nặng của con khi đi mua thuốc để được hướng dẫn đúng liều.',
      ],
    ],
  },
];
