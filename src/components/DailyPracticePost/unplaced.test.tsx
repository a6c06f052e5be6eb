// The parts that no screen shows, and that therefore no journey reaches.

import {fireEvent, screen} from '@testing-library/react';
import {fetchRemoteValue} from '@/config/remoteConfig';
import {openOutside} from '@/navigation/routing/open';
import {renderScreen} from '@/testing/renderScreen';
import {MusicPlayer} from './Audio/MusicPlayer';
import {PracticeDetailBanners} from './Content/PracticeDetailBanners';
import {PracticePostItemContent} from './PracticePostItemContent';
import {PracticePostSuggestion} from './Suggestion/PracticePostSuggestion';

// Jest lifts these calls above the imports, so the components below already load the replaced
// modules. The factory uses require because it may not refer to an imported variable.
jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/analytics');
// The banner test checks openOutside and sets what fetchRemoteValue returns, so both modules must
// be mocked.
jest.mock('@/navigation/routing/open');
jest.mock('@/config/remoteConfig');

// Each row holds a course status and the number of lock labels expected among the two cards.
it.each([
  [1, 1],
  [3, 0],
])('suggests practices to status %i with %i locked', (courseStatus, locks) => {
  // Makes ids 1 and 2 with trial 0 and 1, so the two cards differ in what the lock depends on.
  const practices = [0, 1].map(trial => ({practiceId: trial + 1, name: `Bài ${trial}`, trial}));
  const onSelect = jest.fn();
  renderScreen(
    <PracticePostSuggestion
      suggestPracticeProgress={{position: 4, numberPracticeCompleted: 1, practices}}
      courseStatus={courseStatus}
      onSelectPractice={onSelect}
    />,
  );
  // getByText throws when nothing matches, so the line is a check by itself. Two suggestions and
  // the open practice make the 3.
  screen.getByText('Đã hoàn thành: 1/3 bài');
  // The getAll form would throw on no match, and the second row expects none.
  expect(screen.queryAllByText('Mở khoá')).toHaveLength(locks);
  fireEvent.click(screen.getByText('Bài 0'));
  expect(onSelect).toHaveBeenCalledWith(practices[0]);
});

it('teases with the first hundred characters', () => {
  // The text is matched as a whole, so a cut one character earlier or later would fail.
  renderScreen(<PracticePostItemContent type={5} shortDescription={'a'.repeat(120)} />);
  screen.getByText(`${'a'.repeat(100)}...`);
});

it("shows the course's banner, and opens a page that only names the own domain outside", async () => {
  // The own domain stands only in the query while the host is foreign, so a check that searched
  // the whole address would take the page for an internal one.
  const landingPageUrl = 'https://foreign.example/?from=localhost';
  const banner = {banner: 'https://foreign.example/a.png', landingPageUrl, courseStatus: 2};
  // The three differ only in courseIds, and the course shown is 31. The find below accepts a
  // single match, so showing two of them at once would fail.
  const banners = [banner, {...banner, courseIds: [41]}, {...banner, courseIds: [0]}];
  jest.mocked(fetchRemoteValue).mockResolvedValue({banners, bannerRatio: 3});
  renderScreen(<PracticeDetailBanners practiceId={5} courseId={31} courseStatus={2} />);
  fireEvent.click(await screen.findByLabelText('Quảng cáo'));
  expect(openOutside).toHaveBeenCalledWith(landingPageUrl);
});

// No track is given, so both times must read zero while the play button still works.
it('has a bar that starts the music', () => {
  const toggle = jest.fn();
  renderScreen(<MusicPlayer togglePlayer={toggle} />);
  screen.getByText('00:00/00:00');
  fireEvent.click(screen.getByLabelText('Phát'));
  expect(toggle).toHaveBeenCalled();
});
