// What is told about each day of a pregnancy or of a child's first years.

export const pregnancyTexts = [
  'Con đã nghe được giọng mẹ. Hôm nay mẹ dành mười phút trò chuyện và nghe nhạc cùng con nhé!',
  'Con ngủ gần cả ngày, và thức dậy khi mẹ nằm nghỉ. Mẹ đặt tay lên bụng để chào con.',
  'Mẹ vui thì con cũng thấy dễ chịu. Một bản nhạc và một câu chuyện là đủ cho hôm nay.',
];

/**
 * Speaks of a child already born, where pregnancyTexts speaks of one in the womb. No line names an
 * age.
 */
export const infancyTexts = [
  'Con thích nhìn khuôn mặt mẹ nhất. Mẹ nói chuyện thật chậm và chờ con đáp lại bằng ánh mắt nhé!',
  'Hôm nay mẹ đặt con nằm sấp vài phút khi con vừa thức dậy, rồi nằm đối diện để gọi con.',
  'Con đang học với lấy đồ vật. Mẹ đưa con một món đồ mềm, nhiều màu và an toàn khi cho vào miệng.',
];

/**
 * Phrases without a subject and in lower case, to stand after a name or a word such as "Mẹ": "Mẹ
 * đang nghe bài giảng".
 */
export const learnerActions = [
  'vừa học xong bài hôm nay',
  'đang nghe bài giảng',
  'vừa đặt một câu hỏi',
  'đang thực hành cùng con',
];
