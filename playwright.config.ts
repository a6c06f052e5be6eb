// How the journeys of e2e/ run. One area: `npx playwright test e2e/feed`, after `npm start` has built
// the application. WEB_FOLDER names another build.
import {defineConfig} from '@playwright/test';
import {phone} from './e2e/support/phone';
import {lightestBrowser} from './scripts/lib/prepare.mjs';

// Each run has a folder of its own, since a run empties it. The workers inherit the name.
process.env.JOURNEYS_FOLDER ??= `build/journeys/${process.pid}`;

// The phones and their service share a time zone in which the run begins at about noon. So they
// agree on the date at any hour, and midnight never falls into a journey.
const hoursPastNoon = new Date().getUTCHours() - 12;
process.env.JOURNEYS_ZONE ??= `Etc/GMT${hoursPastNoon < 0 ? '' : '+'}${hoursPastNoon}`;
process.env.TZ = process.env.JOURNEYS_ZONE;

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.test.ts',
  outputDir: process.env.JOURNEYS_FOLDER,
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  retries: 1,
  reporter: 'list',
  // These limits only end a journey that is stuck. A busy machine must not reach them.
  timeout: 120_000,
  expect: {timeout: 20_000, toPass: {timeout: 20_000}},
  use: {
    ...phone,
    timezoneId: process.env.JOURNEYS_ZONE,
    // A quarter of the pixels, which a machine without a graphics card has to draw itself.
    deviceScaleFactor: 1,
    actionTimeout: 20_000,
    navigationTimeout: 40_000,
    screenshot: 'only-on-failure',
    trace: {mode: 'retain-on-first-failure', screenshots: false, sources: false},
    launchOptions: {
      executablePath: lightestBrowser(),
      args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
    },
  },
});
