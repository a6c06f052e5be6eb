// A screen of a course that would be blank without an answer says so, and can read again.
import {Screens, test} from '../fixtures';

const READS = [
  [Screens.PracticeResults, 'exerciseUserLogs/9001/detail', 'Kết thúc'],
  [Screens.EnglishExercisesChatBox, 'practices/520013', 'What colour is the apple?'],
  [Screens.EnglishPracticeStatistic, '/practiceProgress', 'Colours'],
] as const;

for (const [screen, read, content] of READS) {
  test(`${screen} can be tried again`, async ({app}) => {
    const mend = await app.calls.cut(read);
    await app.openScreen(screen);
    await app.see('Đã xảy ra lỗi, vui lòng thử lại sau!');
    await mend();
    await app.press('Thử lại');
    await app.see(content);
  });
}
