// What the journeys through the English practices share.
import {expect} from '@playwright/test';
import type {App} from '../support/app';
import type {LocalService} from '../support/service';

/** A phone that has been through the coach marks. */
export const guided = {
  slices: {toolTip: {firstOpenVocabulary: false, firstOpenListenAndRepeat: false}},
};

export const COMPLETE = /POST .*practices\/\d+\/complete/;

export const sentMark = async (app: App) => (await app.calls.sent(COMPLETE)).query.mark;

/** Records through the browser's made-up microphone, and has the scorer give this score. */
export async function speak(app: App, service: LocalService, score: number) {
  await service.post('/dev/speech', {scores: [score]});
  await app.press('Ghi âm');
  await app.press('Dừng ghi âm');
  await expect(app.page.getByRole('progressbar').filter({hasText: String(score)})).toBeVisible();
}

/** Taps beside the controls of each step. */
export async function tapThroughCoachMarks({page}: App, firstHint: string) {
  const guide = page.getByRole('dialog', {name: 'Hướng dẫn'});
  for (const hint of [firstHint, 'Bấm lần 1 để thu âm', 'Bấm để nộp bài']) {
    await expect(guide).toContainText(hint);
    await guide.tap({position: {x: 200, y: 300}});
  }
  await expect(guide).toBeHidden();
}
