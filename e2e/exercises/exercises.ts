import type {App} from '../support/app';

export const SUBMISSION = 'POST /exerciseUserLogs';

/** Three choices; the right one is always "đúng". */
export const aQuiz = (type = 1, timeLimit = 0) => ({
  id: 3151,
  name: 'Ba câu hỏi',
  type,
  timeLimit,
  items: [1, 2, 3].map(id => ({
    id,
    type: 1,
    problem: `Câu ${id}`,
    formatSolution: {choices: ['đúng', 'sai'], answer: 'đúng'},
  })),
});

export const choice = ({page}: App, text: string) => page.getByRole('radio', {name: text});

/** Waits until the page with this number is the one in view. */
export const atPage = (app: App, number: number) =>
  app.tab(String(number), {selected: true}).waitFor();

export async function turnTo(app: App, number: number) {
  await app.pressTab(String(number));
  await atPage(app, number);
}

/** Hands in an attempt that lacks answers, which has to be said twice. */
export async function handInUnfinished(app: App) {
  await app.press('Nộp bài');
  await app.press('Nộp');
}

/** Answers the pages one after the other from the first, and presses the button of each. */
export async function answer(app: App, button: string, choices: string[]) {
  for (const [index, text] of choices.entries()) {
    await atPage(app, index + 1);
    await choice(app, text).click();
    await app.press(button);
  }
}
