/*
 * Shows the boxes and banners that offer a course, fed with sample offers. Every sample stands
 * inside a wrapper that requests the ad configuration first and mounts its content only once that
 * has arrived. The offer that expires is the plain one with a background picture and an end time
 * added.
 */
import {type ReactNode, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {requestCourseAdConfigs} from '@/api/feed/requests';
import {CoursePremiumAdsBanner} from '@/components/course/banners/CoursePremiumAdsBanner';
import {UpgradeCoursePremiumBanner} from '@/components/course/banners/UpgradeCoursePremiumBanner';
import {CourseStatusFreemiumRegister} from '@/components/course/enrolment/CourseStatusFreemiumRegister';
import {CourseStatusOwnAd} from '@/components/course/enrolment/CourseStatusOwnAd';
import {CourseStatusTrialRegister} from '@/components/course/enrolment/CourseStatusTrialRegister';
import {settings} from '@/platform/settings';
import type {Section} from '../section';

/**
 * In seconds, to match endTime, while Date.now() counts milliseconds and is divided by 1000 before
 * the two are added.
 */
const DAY = 24 * 60 * 60;

/**
 * One feature is open to free users and one is not, so both kinds of row appear.
 */
const offer = {
  urlLandingPage: `${settings.mainWebSite}/khoa-hoc/41/dang-ky`,
  vemaloProductId: 141,
  title: 'Giáo dục sớm 0-1 tuổi',
  textTitleButtonRegister: 'ĐĂNG KÝ NGAY',
  textDescriptionButtonRegister: 'Mở toàn bộ bài học và hỏi đáp cùng bác sĩ',
  price: 699_000,
  priceMarket: 999_000,
  productVoteTotal: 94,
  productVoteCount: 20,
  numberQna: 2160,
  feature: [
    {title: 'Bài học mỗi ngày', availableToFreeUser: true, availableToBoughtUser: true},
    {title: 'Hỏi đáp cùng bác sĩ', availableToFreeUser: false, availableToBoughtUser: true},
  ],
};

/**
 * The end is reckoned once on loading: 2.3 times 86400 is 198720 seconds ahead, so between two and
 * three days are left.
 */
const expiring = {
  ...offer,
  backgroundImage: `${settings.imageHost}/pictures/wide/wrapped-gift.webp`,
  backgroundImageRatio: 2 / 3,
  endTime: Date.now() / 1000 + 2.3 * DAY,
};

/**
 * Cancels the page's padding of 16, so the offers reach both edges.
 */
const styles = StyleSheet.create({wide: {marginHorizontal: -16}});

/** The boxes need the remote configuration, which otherwise the home feed reads. */
function Configured({children}: {children: ReactNode}) {
  // Turns true only when the request succeeds; until then the sample shows nothing but its name.
  const [isRead, setIsRead] = useState(false);
  useEffect(() => {
    // Runs once per mount. The wrappers share no state, so each of them sends its own request.
    requestCourseAdConfigs().then(() => setIsRead(true));
  }, []);
  // Holding the children back means that a box which reads the configuration while mounting
  // already finds it.
  return <View style={styles.wide}>{isRead && children}</View>;
}

export const CourseOffers: Section = {
  'In trial': () => (
    <Configured>
      <CourseStatusTrialRegister courseId={41} courseStatus={1} courseAdvertise={offer} />
    </Configured>
  ),
  'In the free edition': () => (
    <Configured>
      <CourseStatusFreemiumRegister courseId={41} courseStatus={3} courseAdvertise={expiring} />
    </Configured>
  ),
  'For an owner': () => (
    <Configured>
      <CourseStatusOwnAd courseId={41} />
    </Configured>
  ),
  Banners: () => (
    <Configured>
      <UpgradeCoursePremiumBanner data={{courseId: 41}} />
      <CoursePremiumAdsBanner data={{courseId: 41}} />
    </Configured>
  ),
};
