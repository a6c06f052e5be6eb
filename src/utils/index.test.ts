/*
 * Guards what the index module offers: the names that callers may expect, and the effects of
 * merely loading it. Names are checked in groups, so a lost export shows up in its own row. The
 * date test relies on the index importing the locale setup, and the icon test must wait for the
 * loader before it reads the map.
 */
import dayjs from 'dayjs';
import * as utils from '.';

it.each([
  'isLogin requireLogin pushSingleScreen showLogin showEcCart',
  'directAds directCoursePractice directMentionAndTag directNormalCourseLesson directToCourseExercise directToCourseListing handleDeeplinkNavigation',
  'checkOrderStatus checkShouldComponentUpdate composeFakeCommentaryPost composeNewComment division getUserBabyInfoByDays getUserIndicator getUserLabel getUserPregnantInfoByDays removeOldComment shareContent shuffleArray sumElement',
  'requestConfigFeedCourseButton requestConfigSignUpPhoto requestConfigUpgradePremiumCourse requestSpeechConfigs',
  'formatNumber formatNumberInSingleLetterNotation scale verticalScale moderateScale',
  'logUserInfo logPostEvent logTargetUserEvent',
  'isNullOrEmpty isLink isPhoneNumber isImageAsset pareUrl getUrlObjectId getUrlWithoutQueryParams',
])('offers %s', names => {
  // `Reflect.get` looks a name up at run time, so a missing export lands in the list by name
  // instead of stopping compilation.
  const missing = names.split(' ').filter(name => typeof Reflect.get(utils, name) !== 'function');
  expect(missing).toEqual([]);
});

it('makes dates speak Vietnamese', () => {
  expect(dayjs('2024-06-20').format('D MMMM')).toBe('20 tháng 6');
  expect(dayjs().subtract(2, 'day').fromNow()).toBe('2 ngày trước');
});

it('has a glyph for every icon of the top bar', async () => {
  await expect(utils.iconsLoader).resolves.toBe(true);
  const icons = Object.values(utils.iconsMap);
  expect(icons).toHaveLength(11);
  expect(icons.filter(icon => icon.glyph === '')).toEqual([]);
});
