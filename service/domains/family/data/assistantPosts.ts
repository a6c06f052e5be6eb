// The articles that the two assistants have written for each week and day.
import type {Post} from '../../../data/posts';
import {DAILY_ADVICE, newbornWeeks} from './newbornWeeks';
import {pregnancyWeeks} from './pregnancyWeeks';

const PREGNANCY_HELPER = 5;
const NEWBORN_HELPER = 6;
const A_YEAR_AGO = 365 * 24;

export const pregnancyPostId = (week: number) => 7000 + week;
/**
 * Starts from the same 7000 as the pregnancy weeks, so the ids of newborn weeks must not repeat a
 * week number used there.
 */
export const newbornPostId = (weekId: number) => 7000 + weekId;
/**
 * Stage 2 and day 3 give 7223. Days start at 1 and must stay below 10: day 11 of stage 0 would be
 * 7211, the same as day 1 of stage 1.
 */
export const advicePostId = (stage: number, day: number) => 7200 + stage * 10 + day;

/**
 * Age and likes are worked out from the id, so they stay the same after a restart. Post 7012 is
 * 8760 + 12 = 8772 hours old and has 8 + 20 = 28 likes.
 */
const article = (post: Pick<Post, 'id' | 'by' | 'topic' | 'title' | 'text' | 'photos'>): Post => ({
  ...post,
  kind: 'article',
  hours: A_YEAR_AGO + (post.id % 1000),
  likes: 8 + (post.id % 23),
});

/**
 * A pregnancy title names the completed weeks, one fewer than the week itself: week 12 is called
 * "Thai 11 tuần". For the daily advice the place in the list gives the day, and the place among
 * its texts the stage, so reordering either moves an article to another id.
 */
export const assistantPosts: Post[] = [
  ...pregnancyWeeks.map(({week, icon, baby, mother}) =>
    article({
      id: pregnancyPostId(week),
      by: PREGNANCY_HELPER,
      topic: 'pregnancy',
      title: week > 1 ? `Thai ${week - 1} tuần: mẹ nên làm gì?` : 'Chuẩn bị mang thai',
      text: `${mother} ${baby}`,
      photos: [`pregnant-woman-light+${icon}`],
    }),
  ),
  ...newbornWeeks.map(({id, name, icon, news, weight, height}) =>
    article({
      id: newbornPostId(id),
      by: NEWBORN_HELPER,
      topic: 'newborn',
      title: `${name} có gì mới?`,
      text: `${news} Ở tuổi này các bé nặng khoảng ${weight.toLocaleString('vi-VN')} kg và dài khoảng ${height} cm. Mỗi bé lớn theo nhịp của riêng mình, mẹ hỏi bác sĩ nếu còn băn khoăn nhé.`,
      photos: [`baby-light+${icon}`],
    }),
  ),
  ...DAILY_ADVICE.flatMap(([title, icon, byStage], index) =>
    byStage.map((text, stage) =>
      article({
        id: advicePostId(stage, index + 1),
        by: NEWBORN_HELPER,
        topic: 'newborn',
        title,
        text,
        photos: [`${icon}+baby-light`],
      }),
    ),
  ),
];
