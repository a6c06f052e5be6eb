// A video runs on the wall clock, which `page.clock` can't stop: on a busy machine a clip is over
// before a journey has looked at it. Held videos play and pause, but move only when they are told to.
import {expect, type Locator, type Page} from '@playwright/test';

/** Goes before the application is opened. */
export const holdVideos = (page: Page) =>
  page.addInitScript(() => {
    const hold = ({target}: Event) => {
      if (target instanceof HTMLVideoElement) target.playbackRate = target.defaultPlaybackRate = 0;
    };
    document.addEventListener('loadstart', hold, {capture: true});
  });

const stateOf = (video: Locator) =>
  video.evaluate(({paused, readyState, currentTime}: HTMLVideoElement) => ({
    isPlaying: !paused && readyState >= HTMLMediaElement.HAVE_FUTURE_DATA,
    currentTime,
  }));

export const positionOf = async (video: Locator) => (await stateOf(video)).currentTime;

/** Waits until the video plays, within a second and a half of this position. */
export const playsAt = (video: Locator, seconds: number) =>
  expect(async () => {
    const {isPlaying, currentTime} = await stateOf(video);
    expect(isPlaying, 'plays').toBe(true);
    expect(Math.abs(currentTime - seconds), `is at ${currentTime}`).toBeLessThan(1.5);
  }).toPass({intervals: [100]});

/** Which of the page's videos are not paused, in their order. */
export const playingOf = (page: Page) =>
  page.locator('video').evaluateAll((all: HTMLVideoElement[]) => all.map(({paused}) => !paused));

/** Lets a playing video run for so many seconds, or to its end. */
export const runFor = (video: Locator, seconds: number) =>
  video.evaluate(
    (element: HTMLVideoElement, seconds) =>
      new Promise<void>(resolve => {
        const goal = Math.min(element.currentTime + seconds, element.duration);
        element.ontimeupdate = () => {
          if (element.currentTime < goal) return;
          element.ontimeupdate = null;
          const hold = () => {
            element.playbackRate = 0;
          };
          // A video that is held on its last frame would never say that it has ended.
          if (goal < element.duration || element.ended) hold();
          else element.addEventListener('ended', hold, {once: true});
          resolve();
        };
        element.playbackRate = 1;
      }),
    seconds,
  );

/** Skips to the last moment of a playing video, and lets it end. */
export async function runToEnd(video: Locator) {
  await expect.poll(async () => (await stateOf(video)).isPlaying).toBe(true);
  await video.evaluate((element: HTMLVideoElement) => {
    element.currentTime = element.duration - 0.2;
  });
  await runFor(video, 1);
}
