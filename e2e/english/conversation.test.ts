// The dialogue in which the learner speaks her part.
import type {ConversationContent} from '@/api/english/records';
import {expect, Screens, test} from '../fixtures';
import {sentMark, speak} from './english';

test('speaks her lines, mends an earlier one, and ends with a mark', async ({
  app,
  page,
  service,
}) => {
  await app.openScreen(Screens.EnglishExercisesChatBox);
  await app.calls.sent('/clips/english/colours-0.mp3');
  await app.see('The apple is _____ (màu đỏ).');
  await speak(app, service, 40);
  await app.press('TIẾP TỤC');
  await app.see('The sun is _____ (màu vàng).');

  await app.press('Nói lại câu này');
  await app.see('The apple is _____ (màu đỏ).');
  await service.post('/dev/speech', {scores: [95]});
  await app.press('Ghi âm');
  await app.press('Dừng ghi âm');
  await app.see('The sun is _____ (màu vàng).');
  await expect(app.text('apple')).toHaveCSS('color', 'rgb(33, 150, 83)');

  for (const score of [75, 50]) {
    await speak(app, service, score);
    await app.press('TIẾP TỤC');
  }
  await expect(app.text('Em thích màu xanh dương.')).toBeInViewport();
  await app.button('Nói lại câu này').first().click();
  await speak(app, service, 30);
  await app.press('TIẾP TỤC');
  await app.button('Nói lại câu này').last().click();
  await service.post('/dev/speech', {scores: [95]});
  await app.press('Ghi âm');
  await expect(app.button('Dừng ghi âm')).toBeVisible();
  await app.press('KẾT THÚC');
  expect(await sentMark(app)).toBe('100');
  await expect(page.getByRole('img', {name: '3/3 sao'})).toBeVisible();
});

test('shows lines whose sound is missing or broken, without a word about it', async ({
  app,
  page,
}) => {
  await app.calls.change<{content: ConversationContent}>(
    'GET /api/practices/520013',
    ({content}) => ({
      content: {
        ...content,
        dialogue: [
          {messageText: 'Hello', messageAudio: 'http://localhost/100%.mp3'},
          {messageText: 'Goodbye', messageAudio: null},
        ],
      },
    }),
  );
  await app.openScreen(Screens.EnglishExercisesChatBox);
  await expect(app.button('Hello')).toBeEnabled();
  await expect(app.button('Goodbye')).toBeEnabled();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await app.press('KẾT THÚC');
  expect(await sentMark(app)).toBe('0');
});
