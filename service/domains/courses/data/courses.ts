// The courses that the onboarding offers, with what can be tried of them.
export type Course = {
  id: number;
  name: string;
  /** 2 a pregnancy course, 4 one for young children. */
  type: number;
  productId: number;
  icons: string;
  trials: {id: number; title: string; description: string; icon: string; text: string}[];
  lessons: {title: string; practices: string[]}[];
};

export const courses: Course[] = [
  {
    id: 31,
    name: 'Thai giáo 280 ngày',
    type: 2,
    productId: 131,
    icons: 'pregnant-woman-light+two-hearts',
    trials: [
      {
        id: 3101,
        title: 'Trò chuyện cùng con',
        description: 'Năm phút mỗi tối để con quen giọng mẹ',
        icon: 'woman-light',
        text: 'Mẹ ngồi thoải mái, đặt hai tay lên bụng và kể cho con nghe một điều vui trong ngày.',
      },
      {
        id: 3102,
        title: 'Hít thở để ngủ ngon',
        description: 'Bài tập nhẹ nhàng trước giờ ngủ',
        icon: 'crescent-moon',
        text: 'Hít vào bằng mũi trong bốn nhịp, thở ra thật chậm trong sáu nhịp. Lặp lại mười lần.',
      },
    ],
    lessons: [
      {title: 'Tuần này của mẹ', practices: ['Trò chuyện cùng con', 'Nghe nhạc thư giãn']},
      {title: 'Chuẩn bị đón con', practices: ['Giỏ đồ đi sinh', 'Dấu hiệu chuyển dạ']},
    ],
  },
  {
    id: 41,
    name: 'Chăm sóc bé 0-1 tuổi',
    type: 4,
    productId: 141,
    icons: 'baby-light+baby-bottle',
    trials: [
      {
        id: 4101,
        title: 'Nằm sấp mỗi ngày',
        description: 'Giúp cổ và lưng bé khoẻ hơn',
        icon: 'baby-light',
        text: 'Khi bé vừa thức và vui, mẹ đặt bé nằm sấp vài phút và nằm đối diện để gọi bé.',
      },
    ],
    lessons: [{title: 'Ăn và ngủ', practices: ['Lịch bú theo tháng', 'Trình tự đi ngủ']}],
  },
  {
    id: 46,
    name: 'Lấy lại vóc dáng sau sinh',
    type: 2,
    productId: 146,
    icons: 'running-shoe+sparkles',
    trials: [
      {
        id: 4601,
        title: 'Đánh thức cơ bụng',
        description: 'Bài tập đầu tiên sau sinh sáu tuần',
        icon: 'woman-light',
        text: 'Nằm ngửa, co gối. Thở ra và kéo nhẹ rốn về phía lưng, giữ ba nhịp rồi thả lỏng.',
      },
    ],
    lessons: [{title: 'Bốn tuần đầu', practices: ['Đánh thức cơ bụng', 'Đi bộ cùng xe nôi']}],
  },
];
