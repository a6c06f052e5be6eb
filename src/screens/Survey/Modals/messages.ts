// What the trial's dialogs show. In a text, the words between two asterisks are highlighted.
import type {ImageProps} from 'expo-image';

export type Message = {
  drawing: ImageProps['source'];
  size: {width: number; height: number};
  hasStars?: boolean;
  paragraphs: string[];
  done: string;
  /** The label of the second button, where there is one. */
  back?: string;
};

const WIDE = {width: 257, height: 165};

export const MESSAGES = {
  gift: {
    drawing: require('@assets/imgs/survey/gift.webp'),
    size: {width: 160, height: 126},
    paragraphs: [
      'Mẹ hãy hoàn thành khảo sát để nhận được món quà đặc biệt từ Piko và bác sĩ mẹ nhé',
    ],
    done: 'TIẾP TỤC',
    back: 'THOÁT',
  },
  done: {
    drawing: require('@assets/imgs/survey/profile_sent.webp'),
    size: WIDE,
    paragraphs: [
      'Hồ sơ cùa mẹ đã được cập nhật thành công và gửi tới bác sĩ phân tích!! Trong lúc đợi kết quả, mẹ hãy xem video tiếp theo và chơi trò chơi giải trí nhé!!',
    ],
    done: 'TIẾP TỤC',
  },
  gamePassed: {
    drawing: require('@assets/imgs/survey/game_passed.webp'),
    size: WIDE,
    hasStars: true,
    paragraphs: [
      'Mẹ đã xuất sắc vượt qua thử thách!!!',
      '*Kết quả phân tích sức khỏe* của mẹ đã sẵn sàng.',
      'Nhấn *Tiếp tục* để gặp bác sĩ ngay mẹ nhé!!!!',
    ],
    done: 'TIẾP TỤC',
  },
  result: {
    drawing: require('@assets/imgs/survey/result.webp'),
    size: {width: 120, height: 120},
    paragraphs: [
      'Bác sĩ đã phân tích xong hồ sơ của mẹ. Mẹ có muốn gặp ngay bác sĩ để *nhận kết quả phân tích không*?',
    ],
    done: 'NHẬN KẾT QUẢ',
    back: 'THOÁT',
  },
  doctor: {
    drawing: require('@assets/imgs/survey/doctor.webp'),
    size: WIDE,
    paragraphs: [
      'Bác sĩ sẽ gửi *bảng phân tích tình trạng sức khỏe* cho mẹ qua *Zalo*. Hãy nhấn vào nút dưới đây để kết nối với bác sĩ.',
    ],
    done: 'KẾT NỐI BÁC SĨ',
  },
  welcome: {
    drawing: require('@assets/imgs/survey/welcome.webp'),
    size: WIDE,
    paragraphs: [
      'Chào mừng mẹ đến với khóa học *Thai giáo & Chăm sóc sức khỏe thai kỳ*. Piko đã thiết kế *bài học cho riêng mẹ* dưới đây.',
    ],
    done: 'ĐÃ HIỂU',
  },
} satisfies Record<string, Message>;
