// A baby's first year: twelve months of four weeks each, and a piece of advice for each day.

/** The usual weight in kilograms and length in centimetres, a picture, and the news of each week. */
type Month = [weight: number, height: number, icon: string, weeks: string[]];

// biome-ignore format: one month a line
const MONTHS: Month[] = [
  [3.3, 50, 'baby-bottle', ['Bé ngủ gần cả ngày và bú 8 đến 12 cữ.', 'Rốn khô và rụng, bé lấy lại cân nặng lúc sinh.', 'Bé nhìn rõ nhất ở khoảng cách tới gương mặt mẹ khi bú.', 'Bé nhấc đầu được vài giây khi nằm sấp.']],
  [4.4, 54, 'crescent-moon', ['Bé dõi mắt theo đồ vật di chuyển chậm.', 'Nụ cười đầu tiên dành cho mẹ có thể đến tuần này.', 'Bé hay quấy vào chiều tối, rồi sẽ bớt dần.', 'Bé bắt đầu ê a khi có người trò chuyện.']],
  [5.4, 58, 'syringe', ['Đã đến lịch tiêm chủng của bé hai tháng tuổi.', 'Bé phát hiện ra đôi tay và ngắm mãi không chán.', 'Giấc đêm của bé dài hơn một chút.', 'Bé quay đầu về phía có giọng nói quen.']],
  [6.1, 61, 'teddy-bear', ['Cổ bé đã cứng cáp hơn khi được bế đứng.', 'Bé chống khuỷu tay nâng ngực khi nằm sấp.', 'Bé cầm được chiếc xúc xắc nhẹ.', 'Bé cười thành tiếng khi được trêu.']],
  [6.7, 63, 'star', ['Bé tập lẫy, mẹ đừng để bé một mình trên giường cao.', 'Nếp ngủ thay đổi, bé có thể thức đêm nhiều hơn.', 'Thứ gì cầm được bé cũng đưa lên miệng.', 'Bé thích thú với em bé trong gương.']],
  [7.2, 65, 'socks', ['Bé nắm lấy bàn chân mình để chơi.', 'Bé quay lại khi nghe gọi tên.', 'Bé ngồi được một lát khi có người đỡ.', 'Bé chăm chú nhìn cả nhà ăn cơm.']],
  [7.6, 67, 'bowl-with-spoon', ['Tròn sáu tháng, bé sẵn sàng ăn dặm.', 'Bé chuyền đồ chơi từ tay này sang tay kia.', 'Chiếc răng đầu tiên có thể nhú lên.', 'Bé bập bẹ "ba ba", "ma ma".']],
  [8, 68, 'carrot', ['Bé ngồi vững hơn và rảnh tay để chơi.', 'Bé biết lạ và bám mẹ nhiều hơn.', 'Bé gõ hai món đồ vào nhau để nghe tiếng.', 'Bé trườn tới món đồ mình thích.']],
  [8.3, 70, 'bear', ['Bé tập bò, mẹ che ổ điện và chặn cầu thang nhé.', 'Ú oà là trò chơi bé mê nhất.', 'Bé tự bốc những miếng thức ăn mềm.', 'Bé biết tìm món đồ bị giấu dưới khăn.']],
  [8.6, 71, 'open-book', ['Đã đến lịch tiêm phòng sởi của bé.', 'Bé vịn vào ghế để đứng lên.', 'Bé nhặt đồ nhỏ bằng hai ngón tay.', 'Bé hiểu khi mẹ nói "không".']],
  [8.9, 72, 'puzzle-piece', ['Bé vẫy tay chào tạm biệt.', 'Bé lần theo thành giường để đi.', 'Bé thích bỏ đồ vào hộp rồi lại đổ ra.', 'Bé bắt chước việc người lớn làm.']],
  [9.1, 74, 'birthday-cake', ['Bé đứng một mình được vài giây.', 'Bé chỉ tay vào thứ mình muốn.', 'Bé nói được một, hai từ có nghĩa.', 'Sắp thôi nôi rồi! Những bước đi đầu tiên đang đến gần.']],
];

/** The seven days of a week each have their subject; the advice follows the baby's stage. */
// biome-ignore format: one subject a line
export const DAILY_ADVICE: [subject: string, icon: string, byStage: string[]][] = [
  ['Bữa ăn của bé', 'baby-bottle', ['Cho bé bú theo nhu cầu. Sáu chiếc tã ướt mỗi ngày cho biết bé đã bú đủ.', 'Sữa vẫn là nguồn dinh dưỡng chính. Từ tròn sáu tháng, mẹ cho bé thử từng món mới, ít một.', 'Bé ăn ba bữa với đủ bốn nhóm chất. Không nêm muối và không cho bé dùng mật ong.']],
  ['Giấc ngủ', 'crescent-moon', ['Luôn đặt bé nằm ngửa trên đệm phẳng, không gối và không thú bông.', 'Tắm, đọc sách rồi hát ru theo cùng một thứ tự giúp bé biết đã đến giờ ngủ.', 'Bé cần hai giấc ngày. Khi bé thức đêm, mẹ vỗ về nhẹ và giữ phòng tối.']],
  ['Tắm và vệ sinh', 'bubbles', ['Tắm cho bé bằng nước ấm khoảng 37 độ, trong năm phút, ở nơi kín gió.', 'Lau lợi cho bé bằng gạc ẩm và thấm khô các nếp gấp da sau khi tắm.', 'Chải răng cho bé ngày hai lần. Không rời mắt khỏi bé trong chậu tắm, dù chỉ một giây.']],
  ['Vận động', 'soccer-ball', ['Cho bé nằm sấp vài phút mỗi lần khi bé thức và có mẹ ở bên.', 'Đặt đồ chơi xa tầm tay một chút để bé tập với, tập lẫy và tập trườn.', 'Để bé đi chân trần và tự vịn đứng. Bé không cần xe tròn tập đi.']],
  ['Trò chuyện cùng con', 'open-book', ['Nhìn vào mắt bé và kể cho bé nghe mẹ đang làm gì.', 'Nhắc lại những âm bé bập bẹ rồi chờ bé đáp lời.', 'Gọi tên đồ vật bé chỉ và cùng bé lật sách mỗi tối.']],
  ['Sức khoẻ', 'stethoscope', ['Bé dưới ba tháng sốt từ 38 độ, bỏ bú hoặc li bì cần được khám ngay.', 'Mẹ xem lại sổ tiêm chủng và cân bé mỗi tháng một lần.', 'Cất thuốc, pin cúc áo và đồ vật nhỏ ngoài tầm với của bé.']],
  ['Dành cho mẹ', 'bouquet', ['Bé ngủ thì mẹ ngủ. Nếu buồn bã kéo dài quá hai tuần, mẹ hãy nói với bác sĩ.', 'Sắp đi làm lại, mẹ tập trữ sữa và cho bé làm quen với người chăm.', 'Mỗi tuần mẹ dành một buổi cho riêng mình. Mẹ khoẻ thì con vui.']],
];

/**
 * With twelve months, dividing the month by four and rounding down gives stages 0, 1 and 2: months
 * 0 to 3, 4 to 7 and 8 to 11. That matches the three texts every subject in `DAILY_ADVICE` has. At
 * three months a stage, month 9 would reach stage 3, for which there is no text.
 */
const MONTHS_A_STAGE = 4;
/**
 * The ids run without a gap from 101 to 148, one for each of the 48 weeks. `newborn.ts` finds a
 * week by this id and derives its day topics and its club topic from it, so another start would
 * move all of those too.
 */
const FIRST_ID = 101;

/**
 * Flattens the months into one list in order of age. `recordAt` in `newborn.ts` depends on that
 * order: it takes months times four plus the week as a position. The third week of month 5 stands
 * at position 22 and gets id 101 + 5 * 4 + 2 = 123, stage 1 and the name "Bé 5 tháng, tuần 3".
 * Month 0 is falsy, so its entries are named by weeks of age instead. Every month needs four
 * weeks: five in month 1 would take ids 106 to 110, while month 2 would start at 109.
 */
export const newbornWeeks = MONTHS.flatMap(([weight, height, icon, weeks], month) =>
  weeks.map((news, index) => ({
    id: FIRST_ID + month * weeks.length + index,
    month,
    week: index + 1,
    name: month ? `Bé ${month} tháng, tuần ${index + 1}` : `Bé ${index + 1} tuần tuổi`,
    stage: Math.floor(month / MONTHS_A_STAGE),
    weight,
    height,
    icon,
    news,
  })),
);

/**
 * One entry of the flattened list, with its type taken from the mapping above, so a field added
 * there appears here by itself. `month` counts from 0 but `week` from 1 to 4 within its month.
 * Weight and height belong to the month and repeat in its four weeks. `newborn.ts` recognises the
 * last entry by identity, not by id, so a copied entry would no longer count as the last week.
 */
export type NewbornWeek = (typeof newbornWeeks)[number];
