// The short lectures of the practice courses. Each is a film with a few lines under it.
export type Reading = {name: string; icons: string; text: string};

/**
 * familyDay picks one of these by the day's number in courses whose topic is pregnancy. Moving or
 * adding an entry therefore changes which lecture a day brings, while the practice ids stay the
 * same, since they are made of course, day and place. Texts are Markdown with \n\n between
 * paragraphs, and icons are names joined by "+".
 */
export const pregnancyLectures: Reading[] = [
  {
    name: 'Trò chuyện với con qua thành bụng',
    icons: 'pregnant-woman-light+two-hearts',
    text: 'Từ giữa thai kỳ con đã nghe được, và giọng mẹ là âm thanh rõ nhất.\n\n- Chọn một giờ cố định, lúc con hay cử động.\n- Gọi con bằng một cái tên thân mật.\n- Kể cho con nghe hôm nay mẹ đã làm gì.\n\nMỗi lần **năm phút** là đủ. Bố nói cùng thì càng tốt.',
  },
  {
    name: 'Hít thở chậm để mẹ ngủ ngon',
    icons: 'seedling+sparkles',
    text: 'Mẹ nằm nghiêng bên trái, kê một chiếc gối giữa hai đầu gối.\n\n1. Hít vào bằng mũi, đếm đến bốn.\n2. Thở ra bằng miệng, đếm đến sáu.\n3. Lặp lại mười lần.\n\nNếu thấy chóng mặt, mẹ dừng lại và thở bình thường.',
  },
  {
    name: 'Bữa sáng đủ chất cho mẹ bầu bận rộn',
    icons: 'egg+avocado+bread',
    text: 'Một bữa sáng tốt có đủ ba phần:\n\n- **Tinh bột**: bánh mì, khoai hoặc xôi.\n- **Đạm**: trứng chín kỹ, đậu hoặc thịt nạc.\n- **Rau quả**: một nắm tay là vừa.\n\nMẹ hay buồn nôn thì chia làm hai bữa nhỏ.',
  },
  {
    name: 'Đi bộ thế nào cho an toàn',
    icons: 'running-shoe+sun',
    text: 'Hai mươi phút mỗi ngày giúp mẹ đỡ đau lưng và ngủ sâu hơn.\n\nMẹ đi giày bệt, mang theo nước và giữ nhịp sao cho **vẫn nói chuyện được**. Khi đau bụng hoặc ra máu, mẹ dừng lại và đi khám ngay.',
  },
  {
    name: 'Những mốc khám thai mẹ cần nhớ',
    icons: 'stethoscope+hospital',
    text: 'Ba lần siêu âm quan trọng nhất:\n\n- Tuần 11 đến 13: đo độ mờ da gáy.\n- Tuần 20 đến 22: xem hình thái của con.\n- Tuần 30 đến 32: xem con lớn có đều không.\n\nMẹ ghi sẵn những điều muốn hỏi trước mỗi lần khám.',
  },
];

/**
 * For courses of the type earlyChildhood whose topic isn't pregnancy. Such a course runs 366 days,
 * from 0 to 365, so these few lectures come back many times and none should depend on the child's
 * exact age or on an earlier lecture.
 */
export const infancyLectures: Reading[] = [
  {
    name: 'Nằm sấp mỗi ngày để cổ và lưng con khoẻ hơn',
    icons: 'baby-light+teddy-bear',
    text: 'Mẹ đặt con nằm sấp khi con **thức và vui**, bắt đầu từ một phút mỗi lần.\n\nMẹ nằm đối diện và gọi con. Không bao giờ để con nằm sấp một mình.',
  },
  {
    name: 'Ú oà! Trò chơi đầu tiên của mẹ và con',
    icons: 'woman-light+baby-light',
    text: 'Trò ú oà dạy con rằng mẹ đi rồi mẹ sẽ quay lại.\n\n1. Che mặt bằng hai tay.\n2. Chờ một nhịp.\n3. Mở ra và cười thật tươi.',
  },
  {
    name: 'Nhận ra khi con buồn ngủ',
    icons: 'crescent-moon+zzz',
    text: 'Con ngáp, dụi mắt, nhìn xa xăm: đó là lúc đặt con xuống.\n\nChờ đến khi con khóc thì con đã **quá mệt** và khó ngủ hơn.',
  },
  {
    name: 'Mát-xa cho con sau khi tắm',
    icons: 'baby-light+bubbles',
    text: 'Mẹ xoa ấm hai tay, vuốt nhẹ từ đùi xuống bàn chân, rồi xoa bụng con theo chiều kim đồng hồ.\n\nCon quay đi hoặc khóc là con muốn nghỉ.',
  },
];

/**
 * What familyDay falls back to when the topic isn't pregnancy and the type isn't earlyChildhood. A
 * course of the type pregnancy with another topic lasts 28 days, which these two share.
 */
export const recoveryLectures: Reading[] = [
  {
    name: 'Thở bụng và tìm lại cơ sàn chậu',
    icons: 'seedling+sparkles',
    text: 'Mẹ nằm ngửa, co gối. Khi thở ra, mẹ siết nhẹ cơ sàn chậu và giữ **năm giây**. Lặp lại mười lần.',
  },
  {
    name: 'Mười phút đi bộ cùng xe đẩy',
    icons: 'running-shoe+sun',
    text: 'Lưng thẳng, vai thả lỏng, bước vừa phải. Mỗi tuần mẹ thêm năm phút.',
  },
];

/**
 * Shared by all courses that familyDay plans, whatever their topic. articleOf cuts the text at
 * "\n\n---\n\n" and puts a wide picture made of the icons after the first part: one separator, as
 * here, gives text, picture, text. The blank lines around the dashes are needed, or the text stays
 * in one block with the picture behind it. {origin} is replaced by the origin passed in, so links
 * to the site's own pages start with it.
 */
export const articles: Reading[] = [
  {
    name: 'Ăn gì để mẹ và con đủ sắt',
    icons: 'leafy-green+beans+tangerine',
    text: 'Thiếu sắt khiến mẹ mệt, hay chóng mặt và khó tập trung. Con cũng cần sắt để tạo máu và phát triển trí não, nhất là trong những tháng lớn nhanh.\n\n## Sắt có ở đâu\n\n- Thịt bò, thịt lợn nạc và lòng đỏ trứng.\n- Các loại đậu, vừng và hạt bí.\n- Rau dền, rau ngót và cải bó xôi.\n\n---\n\n## Ăn thế nào để hấp thu tốt\n\nVitamin C giúp cơ thể lấy được nhiều sắt hơn, nên sau bữa ăn mẹ dùng thêm một quả cam hoặc vài miếng ổi. Trà, cà phê và sữa thì ngược lại: mẹ uống cách bữa chính **hai tiếng**.\n\nViên sắt chỉ nên dùng theo liều bác sĩ kê. Mẹ đọc thêm ở [cẩm nang chăm sóc thai kỳ]({origin}/khoa-hoc/31/dang-ky).',
  },
  {
    name: 'Bố làm được gì mỗi ngày',
    icons: 'man-light+two-hearts',
    text: 'Con nhận ra giọng bố từ rất sớm, và mẹ thấy nhẹ nhõm hơn nhiều khi có người cùng lo. Bố không cần làm điều gì lớn, chỉ cần làm đều.\n\n## Ba việc nhỏ\n\n1. Chào con mỗi sáng và mỗi tối.\n2. Nhận hẳn một việc nhà, không đợi nhắc.\n3. Đi cùng mẹ trong những lần khám.\n\n---\n\n## Khi mẹ mệt\n\nCó những ngày mẹ buồn mà không rõ vì sao. Bố hãy nghe trước, đừng vội khuyên. Một cốc nước ấm và mười phút xoa lưng thường giúp được nhiều hơn mọi lời giải thích.\n\nNếu mẹ buồn kéo dài **quá hai tuần**, bố hãy cùng mẹ nói chuyện với bác sĩ. Đó là điều thường gặp, và chữa được.',
  },
];
