// What buyers say and ask about products, and what the shop answers.

/** Reviews of goods, by their stars. */
export const GOODS_REVIEWS: Record<number, string[]> = {
  5: [
    'Hàng chính hãng, tem mác đầy đủ. Shop gói kỹ, đặt tối hôm trước mà chiều hôm sau đã tới. Nhà em dùng hai tuần rồi, rất ưng, sẽ mua thêm cho em gái sắp sinh.',
    'Lần thứ ba em mua rồi, chất lượng vẫn như lần đầu.',
    'Giống hình, giá tốt hơn ngoài cửa hàng. Cảm ơn shop tư vấn lúc nửa đêm.',
    'Bà ngoại khó tính mà cũng khen. Các mẹ nên canh mã giảm giá nhé.',
    'Giao nhanh, anh shipper biết nhà có em bé nên gọi chứ không bấm chuông.',
    'Mua theo lời các mẹ trong nhóm, đúng là đáng tiền.',
    'Hộp còn nguyên, có hướng dẫn tiếng Việt rõ ràng. Mười điểm!',
  ],
  4: [
    'Dùng ổn, chỉ tiếc là giao chậm hơn hẹn một ngày.',
    'Chất lượng tốt so với giá. Hộp hơi móp nhưng bên trong không sao.',
    'Nhà em hài lòng. Mong shop có thêm nhiều loại để chọn.',
  ],
  3: ['Tạm được, ở ngoài nhỏ hơn em tưởng.', 'Cũng bình thường, không có gì nổi bật.'],
  2: ['Đợi gần một tuần mới nhận được, shop nên báo trước.'],
  1: ['Shop giao nhầm loại. Em được đổi lại nhưng mất thêm ba ngày.'],
};

export const COURSE_REVIEWS: Record<number, string[]> = {
  5: [
    'Mỗi tối mười phút, vừa đủ cho người đi làm như em. Bác sĩ giảng dễ hiểu, hỏi gì cũng được trả lời trong ngày.',
    'Hai vợ chồng học cùng nhau, giờ bố còn nhớ bài hơn mẹ.',
    'Học xong em bớt lo hẳn, không còn nửa đêm lên mạng tra lung tung nữa.',
    'Bài ngắn, có hình minh hoạ, bà ngoại xem cũng làm theo được.',
  ],
  4: [
    'Nội dung hay, em chỉ mong có thêm bài để nghe lúc đi đường.',
    'Đáng tiền. Em đã giới thiệu cho hai chị cùng cơ quan.',
  ],
  3: ['Vài bài đầu hơi dễ, từ tuần thứ hai mới có nhiều điều mới.'],
  2: ['Mạng nhà em yếu nên video hay bị dừng giữa chừng.'],
  1: ['Em bận quá nên không theo kịp lịch học mỗi ngày.'],
};

export const THANKS = 'Cảm ơn mẹ đã tin chọn Vemalo ạ!';
export const APOLOGY = 'Vemalo xin lỗi mẹ. Bên em đã nhắn tin để hỗ trợ mẹ ngay ạ.';

/** The small pictures that stand beside a product in a buyer's photo. */
export const SURROUNDINGS = [
  'baby-light',
  'basket',
  'bed',
  'teddy-bear',
  'tulip',
  'shopping-bags',
  'cat',
];

type Question = [question: string, answer?: string];

// biome-ignore format: a table
export const GOODS_QUESTIONS: Question[] = [
  ['Em ở Đà Nẵng thì mấy ngày nhận được ạ?', 'Dạ 2 đến 4 ngày mẹ nhé, nội thành Hà Nội và Sài Gòn thì trong 24 giờ ạ.'],
  ['Có được mở hộp xem trước khi trả tiền không shop?', 'Dạ được ạ, mẹ cứ kiểm tra hàng rồi mới thanh toán nhé.'],
  ['Mua làm quà thì shop có gói giúp không?', 'Dạ có ạ, mẹ ghi chú lúc đặt hàng, bên em gói và viết thiệp miễn phí.'],
  ['Nếu không hợp thì đổi thế nào ạ?', 'Trong 7 ngày mẹ nhắn cho shop, sẽ có người tới tận nhà đổi ạ.'],
  ['Mẹ nào dùng lâu rồi cho em xin ý kiến với.'],
];

// biome-ignore format: a table
export const COURSE_QUESTIONS: Question[] = [
  ['Mua xong thì học được trong bao lâu ạ?', 'Mẹ học lại không giới hạn thời gian ạ.'],
  ['Hai vợ chồng học chung một tài khoản được không?', 'Dạ được ạ, bố mẹ đăng nhập cùng số điện thoại là học được.'],
  ['Lỡ mất vài ngày thì có học bù được không ạ?'],
];

const criteria = (id: number, titles: string[], answers: string[]) => [
  {id, option: titles.map(title => ({title, option: answers.map(value => ({value}))}))},
];

/** What a review is asked for beside its stars, by what it is about. */
export const CRITERIA = new Map([
  [
    'product',
    criteria(1, ['Chất lượng sản phẩm', 'Đóng gói và giao hàng'], ['Hài lòng', 'Chưa hài lòng']),
  ],
  [
    'practice',
    criteria(2, ['Hướng dẫn dễ làm theo', 'Thời lượng vừa phải'], ['Đúng', 'Chưa đúng']),
  ],
]);
