// What is told about each day of a pregnancy or of a child's first years.

/** Centimetres and grams of the unborn child, by week from the 8th. */
export const growth = [
  [1.6, 1],
  [2.3, 2],
  [3.1, 4],
  [4.1, 7],
  [5.4, 14],
  [7.4, 23],
  [8.7, 43],
  [10.1, 70],
  [11.6, 100],
  [13, 140],
  [14.2, 190],
  [15.3, 240],
  [25.6, 300],
  [26.7, 360],
  [27.8, 430],
  [28.9, 501],
  [30, 600],
  [34.6, 660],
  [35.6, 760],
  [36.6, 875],
  [37.6, 1005],
  [38.6, 1153],
  [39.9, 1319],
  [41.1, 1502],
  [42.4, 1702],
  [43.7, 1918],
  [45, 2146],
  [46.2, 2383],
  [47.4, 2622],
  [48.6, 2859],
  [49.8, 3083],
  [50.7, 3288],
  [51.2, 3462],
] as const;

export const pregnancyTexts = [
  'Con đã nghe được giọng mẹ. Hôm nay mẹ dành mười phút trò chuyện và nghe nhạc cùng con nhé!',
  'Con ngủ gần cả ngày, và thức dậy khi mẹ nằm nghỉ. Mẹ đặt tay lên bụng để chào con.',
  'Mẹ vui thì con cũng thấy dễ chịu. Một bản nhạc và một câu chuyện là đủ cho hôm nay.',
];

export const infancyTexts = [
  'Con thích nhìn khuôn mặt mẹ nhất. Mẹ nói chuyện thật chậm và chờ con đáp lại bằng ánh mắt nhé!',
  'Hôm nay mẹ đặt con nằm sấp vài phút khi con vừa thức dậy, rồi nằm đối diện để gọi con.',
  'Con đang học với lấy đồ vật. Mẹ đưa con một món đồ mềm, nhiều màu và an toàn khi cho vào miệng.',
];

export const learnerActions = [
  'vừa học xong bài hôm nay',
  'đang nghe bài giảng',
  'vừa đặt một câu hỏi',
  'đang thực hành cùng con',
];
