// Stories to read aloud, and music to listen to together.
import type {Reading} from './lectures';

/**
 * familyDay uses this list twice on odd days: the story to read is taken by day, the narrated one
 * by day + 1. Day 1 thus asks for 1 and 2, and the two differ as long as the list holds more than
 * one story. The narration gets "Nghe kể: " before the name. For a story practice the text is
 * passed on whole, with one wide picture made of the icons.
 */
export const stories: Reading[] = [
  {
    name: 'Chú gấu và vầng trăng',
    icons: 'bear+crescent-moon+star',
    text: 'Đêm ấy Gấu con mãi không ngủ được. Chú ra ngồi trước cửa hang và thấy Trăng cũng đang thức.\n\n"Bạn ở trên ấy một mình có lạnh không?" Gấu hỏi. Trăng không nói gì, chỉ sáng thêm một chút.\n\nGấu ôm chiếc chăn nhỏ leo lên đồi. Chú kiễng chân, rồi nhảy thật cao, nhưng Trăng vẫn ở xa lắm. Trên đường về, chú bỗng thấy Trăng nằm ngay dưới mặt hồ. Gấu nhẹ nhàng trải chăn bên bờ nước và thì thầm: "Ngủ ngon nhé!"\n\nSáng hôm sau, Gấu mẹ tìm thấy con cuộn tròn bên hồ. Mẹ bế con lên và bảo: **"Đêm qua Trăng đã thức để trông con ngủ đấy."**',
  },
  {
    name: 'Hạt mầm dũng cảm',
    icons: 'seedling+sun+cloud',
    text: 'Dưới lớp đất ấm có một hạt mầm bé xíu. Ở đó tối và êm, nên hạt mầm chẳng muốn đi đâu cả.\n\nMột hôm có tiếng gõ cửa: tí tách, tí tách. "Chị Mưa đây. Em uống nước đi cho chóng lớn!" Hôm sau lại có ai đó xoa lưng ấm áp. "Ông Mặt Trời đây. Cháu cứ thong thả, bao giờ sẵn sàng thì lên chơi."\n\nHạt mầm lớn dần, lớn dần, đến khi căn nhà nhỏ chật quá. Nó hít một hơi thật sâu và vươn vai.\n\nÔi, bầu trời mới rộng làm sao! Cả khu vườn reo lên: **"Chào em! Mọi người chờ em mãi."**',
  },
  {
    name: 'Vịt con đi tìm mẹ',
    icons: 'duck+herb',
    text: 'Vịt con mải đuổi theo một cánh bướm, ngoảnh lại thì không thấy mẹ đâu.\n\nChú hỏi bác Mèo. Bác Mèo kêu "meo meo". Không phải tiếng mẹ rồi. Chú hỏi cô Thỏ. Cô Thỏ vẫy tai bảo: "Cháu thử đứng yên và lắng nghe xem."\n\nVịt con nhắm mắt lại. Có tiếng gió, tiếng lá, và từ phía bờ ao, một tiếng "cạp cạp" rất quen. Chú đã nghe tiếng ấy từ hồi còn nằm trong trứng.\n\nVịt con chạy một mạch về rúc vào cánh mẹ. **Tiếng của mẹ thì ở đâu con cũng nhận ra.**',
  },
];

/**
 * The text is left out because familyDay sets the same one for each title, after the spread, so a
 * text given here would be lost. A title changes only the name and icons of the day's music; the
 * tracks below are the same for each.
 */
export const musicTitles: Omit<Reading, 'text'>[] = [
  {name: 'Nghe nhạc êm cùng con', icons: 'crescent-moon+star'},
  {name: 'Hộp nhạc buổi sáng', icons: 'musical-keyboard+sun'},
  {name: 'Khúc ru trước giờ ngủ', icons: 'teddy-bear+zzz'},
];

/** Files in media/clips. */
export const tracks = [
  {title: 'Khúc ru êm đềm', file: 'lullaby.mp3'},
  {title: 'Ngôi sao nhỏ lấp lánh', file: 'star.mp3'},
  {title: 'Kìa con bướm vàng', file: 'butterfly.mp3'},
];
