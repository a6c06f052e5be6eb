// The posts inside courses: the lessons themselves, which can be liked, and what students asked.
import type {Post} from '../../../data/posts';
import type {TopicName} from '../../../data/topics';
import {vemaloIdOf} from './courses';
import {findLesson, lessons} from './units';

/**
 * One question in the tables below: the id of the person asking, the text, and the expert's reply.
 * Leaving out the third element makes the question an unanswered one, because question() then
 * builds a post with no comments. The order of entries matters too, since a question's place in
 * the tables decides its id, age and likes.
 */
type Asked = [by: number, question: string, answer?: string];

/** By lesson id. */
const ABOUT_LESSONS: Record<number, Asked[]> = {
  901: [
    [
      2,
      'Con em 10 ngày, em bế vác lên vai được chưa ạ?',
      'Được em nhé, miễn là một tay luôn đỡ sau gáy con.',
    ],
    [
      9,
      'Tôi bế là con ưỡn người khóc, mẹ bế thì không. Có phải tôi bế sai không bác sĩ?',
      'Anh thử ôm con sát ngực hơn và đi lại chậm. Vài hôm là con quen hơi bố.',
    ],
    [
      11,
      'Bà bảo bế nhiều con sẽ bện hơi, nên cứ để con nằm cho quen. Nhưng con khóc là em không chịu được, cứ phải bế lên ngay, đêm nào hai mẹ con cũng ôm nhau đến gần sáng. Em làm vậy có tạo thói quen xấu cho con về sau không ạ, và đến mấy tháng thì nên tập cho con tự nằm?',
      'Ba tháng đầu em cứ bế khi con cần. Con được đáp lại sẽ yên tâm và ít khóc hơn.',
    ],
    [16, 'Em bế lâu bị đau cổ tay, có cách nào đỡ không ạ?'],
    [
      19,
      'Sinh mổ thì bế tư thế nào để không chạm vết mổ ạ?',
      'Em bế kiểu ôm bóng, kê gối dưới khuỷu tay nhé.',
    ],
  ],
  902: [
    [
      4,
      'Mùa đông có cần tắm cho con mỗi ngày không ạ?',
      'Hai, ba lần một tuần là đủ. Những ngày khác em lau cổ, nách và bẹn cho con.',
    ],
    [17, 'Nước vào tai con một chút thì có sao không ạ?'],
  ],
  903: [
    [
      14,
      'Rốn con 18 ngày chưa rụng, vẫn khô. Em có cần đưa đi khám không?',
      'Rốn khô, không đỏ thì em chờ thêm được đến ba tuần.',
    ],
    [
      21,
      'Rụng rốn xong có dính chút máu ở tã, em lo quá ạ.',
      'Vài vệt nhỏ là bình thường. Nếu rỉ máu quá ba ngày thì em cho con đi khám.',
    ],
    [23, 'Có nên băng rốn không bác sĩ?', 'Không em nhé, để thoáng thì rốn mau khô hơn.'],
  ],
  904: [
    [
      18,
      'Con bị hăm đỏ hai hôm nay, em bôi phấn rôm được không ạ?',
      'Em đừng dùng phấn. Rửa nước ấm, để khô rồi bôi một lớp kem kẽm mỏng.',
    ],
  ],
  905: [
    [
      22,
      'Con chỉ chịu bú một bên thì làm sao ạ?',
      'Em cho bên con chê trước, lúc con còn ngái ngủ.',
    ],
    [24, 'Em bị nứt đầu ti, có nên cho con nghỉ bú không?'],
  ],
  906: [
    [
      25,
      'Con bú năm phút là ngủ, vậy có đủ không ạ?',
      'Em đếm tã ướt nhé. Đủ sáu chiếc và con lên cân là ổn.',
    ],
  ],
  907: [
    [
      26,
      'Vỗ mãi con không ợ thì có đặt nằm được không?',
      'Được em. Bế đứng thêm mười phút rồi đặt con nằm ngửa.',
    ],
  ],
  908: [
    [
      27,
      'Con nằm ngửa mãi có bị bẹt đầu không ạ?',
      'Em đổi hướng đầu mỗi giấc và cho con nằm sấp lúc thức.',
    ],
  ],
  909: [[28, 'Con cứ đạp tung khăn quấn, có phải con không thích không?']],
  1301: [
    [
      2,
      'Con 5 tháng rưỡi, nhìn mẹ ăn là nhóp nhép. Em bắt đầu được chưa ạ?',
      'Con ngồi vững có đỡ rồi thì em thử được, mỗi ngày một bữa nhỏ.',
    ],
    [29, 'Bé sinh non thì tính tuổi ăn dặm thế nào ạ?', 'Em tính theo ngày dự sinh nhé.'],
  ],
  1302: [
    [
      30,
      'Con ăn hai thìa rồi quay mặt đi, em có nên dỗ thêm không?',
      'Em dừng ở đó. Tuần đầu chỉ là làm quen thôi.',
    ],
  ],
  3101: [
    [
      10,
      'Em nghén nặng, không ăn được gì thì con có thiếu chất không ạ?',
      'Ba tháng đầu con cần rất ít. Em uống đủ nước và ăn từng chút một.',
    ],
    [
      17,
      'Em đi làm về muộn, học bù vào cuối tuần được không ạ?',
      'Được em nhé, bài của những ngày trước vẫn mở.',
    ],
  ],
  4101: [
    [
      4,
      'Con không chịu nằm sấp, cứ úp mặt khóc. Em tập thế nào ạ?',
      'Em cho con nằm sấp trên ngực mẹ trước, mỗi lần một phút.',
    ],
  ],
};

/** Practices are too many to have questions each: all of a course share these. */
const ABOUT_PRACTICES: Partial<Record<TopicName, Asked[]>> = {
  pregnancy: [
    [
      10,
      'Cho con nghe nhạc có cần áp tai nghe vào bụng không ạ?',
      'Không cần em nhé. Mở loa ngoài vừa đủ mẹ nghe là được.',
    ],
    [17, 'Mỗi ngày nên thai giáo bao lâu thì đủ ạ?', 'Mười đến mười lăm phút, vào cùng một giờ.'],
    [
      22,
      'Em đọc truyện thì con đạp nhiều, là con thích hay khó chịu ạ?',
      'Con đang thức và nghe mẹ đấy. Em cứ đọc tiếp nhé.',
    ],
    [28, 'Bố đi công tác xa, ghi âm giọng bố cho con nghe được không?', 'Rất tốt em ạ.'],
    [
      19,
      'Xoa bụng nhiều có gây gò không bác sĩ?',
      'Em chỉ đặt tay và vỗ nhẹ, đừng xoa tròn lâu, nhất là sau tuần 34.',
    ],
    [
      24,
      'Em bắt đầu từ tuần 28 thì có muộn không ạ?',
      'Không muộn đâu em, đây là lúc con nghe rõ nhất.',
    ],
    [14, 'Đêm em khó ngủ, tập bài thở lúc đó được không ạ?'],
    [21, 'Mang song thai thì có cần làm khác đi không ạ?'],
  ],
  newborn: [
    [
      2,
      'Con chơi được hai phút là chán, vậy có bình thường không ạ?',
      'Bình thường em nhé. Chơi ngắn và nhiều lần trong ngày.',
    ],
    [
      4,
      'Nên chơi với con trước hay sau cữ bú ạ?',
      'Sau cữ bú khoảng nửa giờ, lúc con tỉnh táo nhất.',
    ],
    [
      11,
      'Nhà em sinh đôi, chơi chung cả hai bạn được không?',
      'Được em, hai bạn còn học lẫn nhau nữa.',
    ],
    [25, 'Con chưa làm được như trong bài, em có cần lo không ạ?'],
    [
      14,
      'Con hay ngủ gật giữa bài, em có nên đánh thức không?',
      'Không em nhé, để dành bài cho lúc con dậy.',
    ],
    [16, 'Thẻ đen trắng nên để cách mắt con bao xa ạ?', 'Khoảng một gang rưỡi, 25 đến 30 cm.'],
    [17, 'Con đang sốt nhẹ thì có tập không ạ?', 'Em cho con nghỉ đến khi khoẻ hẳn.'],
    [18, 'Bà trông cháu thì bà tập cùng được không?', 'Được chứ em, ai con thân cũng được.'],
    [19, 'Em lỡ mất một tuần, có phải học bù không ạ?', 'Em cứ học tiếp bài của hôm nay.'],
    [
      21,
      'Có nên cho con xem video cùng mẹ không?',
      'Mẹ xem trước rồi cất máy đi và chơi với con nhé.',
    ],
    [22, 'Con sinh sớm ba tuần thì theo bài nào ạ?', 'Em lùi lại ba tuần so với tuổi của con.'],
    [23, 'Đọc mãi một truyện con có chán không?', 'Không đâu em, con thích những gì quen thuộc.'],
    [24, 'Mở nhạc cả đêm cho con ngủ được không ạ?', 'Con ngủ rồi thì em tắt nhạc đi nhé.'],
    [26, 'Đồ chơi con gặm thì rửa thế nào ạ?', 'Em rửa bằng nước rửa bình rồi để khô.'],
    [
      27,
      'Mát-xa cho con vào lúc nào thì tốt?',
      'Sau khi tắm, lúc con không đói cũng không quá no.',
    ],
    [
      28,
      'Nhà em nói hai thứ tiếng, con có bị rối không?',
      'Không em ạ, con phân biệt được từ rất sớm.',
    ],
    [
      29,
      'Con hay quay mặt đi khi em nói chuyện, vì sao ạ?',
      'Con đang xin nghỉ một chút đấy, em chờ con nhé.',
    ],
    [
      30,
      'Mỗi ngày nên cho con nằm sấp bao lâu?',
      'Vài phút mỗi lần, tăng dần, và luôn có người trông.',
    ],
    [
      9,
      'Bố chỉ rảnh buổi tối thì nên chơi gì với con?',
      'Anh hát hoặc đọc truyện, tránh trò làm con phấn khích.',
    ],
    [10, 'Có cần mua giáo cụ riêng không ạ?', 'Không cần em nhé, đồ an toàn trong nhà là đủ.'],
    [
      2,
      'Con giật mình khi nghe xúc xắc, em có nên dừng không?',
      'Em lắc nhẹ hơn và để xa tai con.',
    ],
    [
      4,
      'Anh trai ba tuổi muốn chơi cùng em bé thì sao ạ?',
      'Rất tốt, chỉ cần có người lớn ngồi bên.',
    ],
  ],
};

/**
 * The account that writes the reply, by topic. question() falls back to account 7 for a topic that
 * has no entry here, so a new topic works without one, but its replies then come from 7.
 */
const EXPERT_OF: Partial<Record<TopicName, number>> = {pregnancy: 5, newborn: 6, solids: 6};

/**
 * Questions are numbered upwards from here, the first being 590001. The articles of lessons take
 * 600000 plus the lesson's id, so the two ranges stay apart as long as there are fewer than 10,000
 * questions.
 */
const FIRST_QUESTION = 590_000;
/**
 * Shared by both kinds of question and never reset, so the numbering runs on from the lessons'
 * questions into those of practices. It grows while the module loads, which means that the order
 * of the two constants below is part of the result.
 */
let count = 0;

/**
 * Turns one table entry into a post. Everything the table doesn't say is worked out from the
 * running count, so the same tables give the same posts at each start. Calling it is not free of
 * effects: each call uses up a number, and an entry inserted in the middle shifts the id, age and
 * likes of those after it.
 */
function question(topic: TopicName, [by, text, reply]: Asked, origin?: Post['origin']): Post {
  count += 1;
  // For the first question the count is 1, which gives id 590001, 3.5 hours and 7 likes; the
  // second gets 590002, 5 hours and 14 % 12 = 2 likes. Likes stay between 0 and 11. As a higher
  // number of hours means an older post, later entries sort below earlier ones. The second
  // question alone carries a photo and the fifth alone a clip, both about lesson 901; for the
  // others the spread of false adds no property.
  return {
    id: FIRST_QUESTION + count,
    by,
    topic,
    kind: 'question',
    text,
    origin,
    isInCourse: true,
    hours: 2 + count * 1.5,
    likes: (count * 7) % 12,
    ...(count === 2 && {photos: ['man-feeding-baby-light']}),
    ...(count === 5 && {clip: 'bath' as const}),
    comments: reply ? [[EXPERT_OF[topic] ?? 7, reply]] : [],
  };
}

/**
 * Made before practiceQuestions, so these take the first numbers. Object.entries goes through
 * whole-number keys in ascending order, however the table is written, so a lesson with a lower id
 * put at the end of the table would still be numbered before the others.
 */
const lessonQuestions = Object.entries(ABOUT_LESSONS).flatMap(([lessonId, questions]) => {
  // The key arrives as a string, such as '901', and findLesson converts it to a number before
  // comparing.
  const lesson = findLesson(lessonId);
  // Lesson ids follow from the positions in the outlines, so removing a lesson there can leave
  // questions without one. Throwing here stops the module from loading, instead of letting such
  // questions disappear unnoticed.
  if (!lesson) throw new Error(`Questions about an unknown lesson: ${lessonId}`);
  const {id, title, icons, course, unitId} = lesson;
  // The courseId is what subjectOf() in questions.ts reads to gather the questions of a course.
  const inCourse = {courseId: course.id, courseVemaloId: vemaloIdOf(course), unitId};
  // The constant assertion keeps the type as the literal 'lesson' instead of widening it to
  // string. All questions about a lesson share this one object, so a change to it would show in
  // each of them.
  const origin = {type: 'lesson', id, title, desc: course.name, icons, inCourse} as const;
  return questions.map(asked => question(course.topic, asked, origin));
});

/**
 * These posts get no origin, so nothing in them tells which practice they are about. Instead,
 * isShared() in questions.ts looks for the post object itself in this array and then compares
 * topics. A copy of a post would not be found there. Object.entries widens the keys to string,
 * hence the cast back to TopicName.
 */
export const practiceQuestions = Object.entries(ABOUT_PRACTICES).flatMap(([topic, questions]) =>
  questions.map(asked => question(topic as TopicName, asked)),
);

/**
 * Each lesson also exists as a post, under the postId that the lesson holds, and is written by the
 * first expert of its course, or by account 7 when the course lists none. The likes depend on the
 * lesson's id alone and lie between 40 and 239: for 901, 33337 % 200 is 137, which gives 177. With
 * neither an origin nor a place in practiceQuestions, these posts stay out of the lists of
 * questions.
 */
const lessonPosts = lessons.map(
  ({postId, course, title, text, icons, id}): Post => ({
    id: postId,
    by: course.experts[0] ?? 7,
    topic: course.topic,
    kind: 'article',
    title,
    text,
    photos: [icons],
    isInCourse: true,
    hours: 2000,
    likes: 40 + ((id * 37) % 200),
  }),
);

/**
 * Grouped by kind and not sorted by age; allQuestions() in questions.ts does its own sorting.
 */
export const coursePosts = [...lessonPosts, ...lessonQuestions, ...practiceQuestions];
