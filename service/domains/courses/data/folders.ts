// The folders into which the lectures of a daily-practice course are sorted.
import {COURSE_TYPE, type Course} from './courses';

type Folder = [name: string, description: string, icon: string];

const BY_TYPE: Record<number, Folder[]> = {
  [COURSE_TYPE.pregnancy]: [
    ['Sức khoẻ của mẹ', 'Khám, xét nghiệm và những dấu hiệu cần biết', 'stethoscope'],
    ['Dinh dưỡng', 'Ăn gì, tránh gì theo từng giai đoạn', 'avocado'],
    ['Vận động', 'Những bài tập nhẹ làm được ở nhà', 'running-shoe'],
    ['Gắn kết với con', 'Trò chuyện, âm nhạc và đọc truyện', 'two-hearts'],
  ],
  [COURSE_TYPE.earlyChildhood]: [
    ['Ăn', 'Bú, ăn dặm và bữa cơm đầu tiên', 'baby-bottle'],
    ['Ngủ', 'Nếp ngủ theo từng tháng tuổi', 'crescent-moon'],
    ['Chơi', 'Trò chơi cho giác quan và vận động', 'teddy-bear'],
    ['Sức khoẻ của con', 'Tiêm chủng, sốt và mọc răng', 'thermometer'],
  ],
};

/** Their ids count on from the course's id times 10. */
export const foldersOf = (course: Course) =>
  (BY_TYPE[course.type] ?? []).map(([name, description, icon], index) => ({
    id: course.id * 10 + index + 1,
    name,
    description,
    icon,
  }));
