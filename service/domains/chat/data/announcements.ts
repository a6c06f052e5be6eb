// What the community itself has told the known account: one notification of each kind.

export type Announcement = {
  /**
   * A type has a meaning only together with its group: type 8 announces a sale in group 2 and
   * suggests a book in group 4. Code that reads these entries has to look at both.
   */
  group: number;
  type: number;
  /**
   * Left undefined where the entry points at no single object. Some of those carry their ids
   * within `data` instead, such as `courseId` or `lessonId`.
   */
  objectId?: number;
  /** "{origin}" in a text stands for the address of the service. */
  data: {title?: string; message: string; [field: string]: string | number | undefined};
};

/**
 * Fills in group 2, so entries of groups 1, 3 and 4 are written out in full below: push(4, 205,
 * data) becomes group 2, type 4, object 205. The object's id must be passed even when there is
 * none, as `data` is the third argument. The entries made here have a title, while those written
 * out have only a message.
 */
const push = (type: number, objectId: number | undefined, data: Announcement['data']) => ({
  group: 2,
  type,
  objectId,
  data,
});

// biome-ignore format: one line for each
export const announcements: Announcement[] = [
  push(8, undefined, {title: 'Flash Sale đang diễn ra', message: 'Bỉm, sữa và đồ ăn dặm giảm giá trong hôm nay.'}),
  {group: 3, type: 7, objectId: 3001, data: {message: 'Mẹ đã sang tuần thai mới. Cùng xem các mẹ bầu đang nói gì nhé!'}},
  push(12, undefined, {title: 'Đến giờ thai giáo rồi', message: 'Bài tập hôm nay chỉ mất năm phút của mẹ.', practice_type: 5, course_id: 31, practice_id: 310860}),
  push(2, 3101, {title: 'Bài viết nổi bật tuần này', message: 'Cẩm nang được nhiều mẹ lưu lại nhất.'}),
  {group: 1, type: 0, data: {message: 'Đơn hàng 896 đã được giao. Cảm ơn mẹ đã mua sắm!'}},
  push(3, 101, {title: 'Mua là có quà', message: 'Món mẹ vừa xem đang có quà tặng kèm.'}),
  push(4, 205, {title: 'Chủ đề Ăn dặm', message: 'Nhiều thực đơn mới vừa được các mẹ chia sẻ.'}),
  {group: 4, type: 8, objectId: 3102, data: {message: 'Bé sắp tròn một tuổi. Mẹ đã chọn được cuốn sách đầu tiên cho con chưa?'}},
  push(6, 2, {title: 'Sẵn sàng đi sinh', message: 'Đủ đồ cho mẹ và bé trong một giỏ hàng.'}),
  push(11, undefined, {title: 'Khoá học của mẹ', message: 'Các khoá học đang chờ mẹ học tiếp.'}),
  push(10, undefined, {title: 'Thai giáo mỗi ngày', message: 'Bài tập của tuần này đã mở.', courseId: 31, courseType: 2}),
  push(13, undefined, {title: 'Học tiếp bài đang dở', message: 'Mẹ chỉ còn vài phút nữa là xong bài học.', postType: 10, lessonId: 901, unitId: 901, courseId: 9, courseVemaloId: 900}),
  push(14, undefined, {title: 'Ôn lại kiến thức', message: 'Vài câu hỏi ngắn giúp mẹ nhớ bài lâu hơn.', exerciseId: 5201, exerciseType: 1}),
  push(15, undefined, {title: 'Chỉ số BMI của mẹ', message: 'Mẹ đang chuẩn bị mang thai hoặc đã sinh bé thì tính thử nhé.', webviewUrl: '{origin}/edu/tool/bmi'}),
];
