/*
 * Fetches an advertisement configuration once on mount, keeps the banners that suit the practice's
 * course and enrolment, and turns them through a carousel. The state has three stages: undefined
 * while the answer is awaited, an empty banner list when nothing suits, and otherwise the shuffled
 * banners with their ratio. A failed fetch takes the same path with the built-in configuration.
 * Both the impression and the click event carry the same traits, so they can be matched later.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {type Id, listOf} from '@/api/records';
import {practiceTraits} from '@/components/course/coursePractice/rules';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {TapArea} from '@/components/elements/TapArea';
import {BannerCarousel} from '@/components/images/BannerCarousel';
import {Image} from '@/components/images/Image';
import {REGISTER_TRIAL_COURSE_SOURCE} from '@/config/constants/courses';
import {fetchRemoteValue} from '@/config/remoteConfig';
import {isOwnLink} from '@/navigation/addresses';
import {isOutsideLink} from '@/navigation/outsideLinks';
import {openOutside, openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {settings} from '@/platform/settings';
import {shuffleArray} from '@/utils/helpers/display';
import {Dimens} from '@/utils/scaling';

type PracticeAdBanner = {
  banner: string;
  landingPageUrl: string;
  courseStatus: number;
  /** 0 stands for every course. A banner without this list shows nowhere. */
  courseIds?: number[];
};
type AdConfig = {banners: PracticeAdBanner[]; bannerRatio: number};
type Place = {practiceId: Id; courseId: Id; courseStatus: number};

const builtIn = (site: string): PracticeAdBanner => ({
  banner: `${settings.imageHost}/pictures/banner/wrapped-gift.webp`,
  landingPageUrl: site,
  courseStatus: 2,
});

const BUILT_IN: AdConfig = {
  banners: [settings.pregnancyCourseWebSite, settings.childrenCourseWebSite].map(builtIn),
  bannerRatio: 4.5,
};
const source = REGISTER_TRIAL_COURSE_SOURCE.practiceDetailBanner;

/**
 * Both tests must pass: the enrolment is equal, and the list holds 0 or this course. With
 * courseIds [0, 7] an ad suits every course of its status; with [7] only course 7, also when the
 * id arrives as the text '7', since Number converts it. A null entry fails the first test, so its
 * courseIds is never read.
 */
const isFor = ({courseId, courseStatus}: Place, ad: PracticeAdBanner | null) =>
  ad?.courseStatus === courseStatus &&
  listOf(ad.courseIds).some(id => id === 0 || id === Number(courseId));

/** The advertisements that the remote configuration has for a course and an enrolment, in turn. */
export function PracticeDetailBanners(place: Place) {
  const [config, setConfig] = useState<AdConfig>();
  const traits = {...practiceTraits(place.practiceId, place.courseId, place.courseStatus), source};

  // An effect event sees the place and traits of the latest render, so the effect below can keep
  // an empty dependency list. The impression names only the first banner after shuffling, the one
  // at the head of the carousel's list. A ratio that is missing or 0 becomes 4.5, which keeps the
  // division for the height valid.
  const show = useEffectEvent((found: Partial<AdConfig> | null) => {
    const banners = shuffleArray(listOf(found?.banners).filter(ad => isFor(place, ad)));
    if (banners[0]) logEvent('course_ad_impression', {...traits, banner: banners[0].banner});
    setConfig({banners, bannerRatio: found?.bannerRatio || BUILT_IN.bannerRatio});
  });
  useEffect(() => {
    fetchRemoteValue({key: 'practiceDetailAdConfig', fallback: BUILT_IN})
      .catch(() => BUILT_IN)
      .then(found => show(found));
  }, []);

  // The click is logged before the address is judged, so it counts even when nothing opens.
  // Addresses of our own go to the registration web view together with the place and source; other
  // outside links leave through openOutside.
  function onPressBanner(banner: string, uri: string) {
    logEvent('course_ad_click', {...traits, banner, landing_page_url: uri});
    if (!isOutsideLink(uri)) return;
    if (!isOwnLink(uri)) return openOutside(uri);
    openTitled(Screens.WebViewRegisterTrialCourse, 'Đăng ký khoá học', {...place, uri, source});
  }

  // Before the configuration arrives the built-in ratio reserves the room: a width of 360 gives
  // 360 / 4.5 = 80. The progress bar takes that height, so the content below moves little when the
  // banners come.
  const size = {width: Dimens.width, height: Dimens.width / (config ?? BUILT_IN).bannerRatio};
  if (!config) return <ProgressBar style={{minHeight: size.height}} />;
  if (config.banners.length === 0) return null;
  return (
    <BannerCarousel
      {...size}
      banners={config.banners}
      interval={3000}
      renderBanner={ad => (
        <BannerItem {...ad} bannerRatio={config.bannerRatio} onPressBanner={onPressBanner} />
      )}
    />
  );
}

type BannerItemProps = Pick<PracticeAdBanner, 'banner' | 'landingPageUrl'> & {
  bannerRatio: number;
  onPressBanner: (banner: string, landingPageUrl: string) => void;
};

const BannerItem = ({banner, landingPageUrl, bannerRatio, onPressBanner}: BannerItemProps) => (
  <TapArea aria-label="Quảng cáo" onPress={() => onPressBanner(banner, landingPageUrl)}>
    <Image source={banner} style={{width: Dimens.width, aspectRatio: bannerRatio}} />
  </TapArea>
);
