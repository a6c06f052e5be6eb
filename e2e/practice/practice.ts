// What the journeys of daily practice share. The known account is on day 87 of course 31.
import type {PracticeDetailRecord} from '@/api/practice/records';
import {type App, expect, Screens} from '../fixtures';

export const TODAY = '12 tuần 3 ngày';
export const LECTURE = 310870;
export const MUSIC = 310871;
export const STORY = 310872;
export const COMPLETE = /^POST \/api\/practices\/\d+\/complete/;

export const rowOf = (app: App, name: string) => app.button(new RegExp(name));

export async function openCourse(app: App) {
  await app.openScreen(Screens.DailyPracticeCourse, {courseId: 31, courseType: 2});
  await expect(app.tab(TODAY, {selected: true})).toBeInViewport();
}

/** Changes what the service says about any practice. */
export const changePractices = (app: App, fields: PracticeDetailRecord) =>
  app.calls.change<object>(/^GET \/api\/practices\/\d+\?/, practice => ({...practice, ...fields}));

export async function takePoints(app: App) {
  await app.see('+10 điểm thưởng');
  await app.press('OK');
  await expect(app.text('+10 điểm thưởng')).toHaveCount(0);
}
