import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {type Id, listOf} from '@/api/records';
import type {CourseBanner} from '@/api/survey/records';
import {getInfoCourseReal} from '@/api/survey/requests';
import {TapArea} from '@/components/elements/TapArea';
import {BannerCarousel} from '@/components/images/BannerCarousel';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {getDataRealCourses} from '@/store/courses/actions';
import type {RootState} from '@/store/reducer';
import {selectCourseInfo} from '@/store/survey/selectors';
import {Dimens} from '@/utils/scaling';
import {openBanner} from '../links';

const SIZE = {width: Dimens.width, height: (Dimens.width - 24) * 0.5};

/** The banners at the top of the landing. The stored ones show until the service has answered. */
export function HeroBanner({courseId}: {courseId: Id}) {
  const dispatch = useDispatch();
  const info = useSelector((state: RootState) => selectCourseInfo(state, courseId));

  useEffect(() => {
    let isWanted = true;
    getInfoCourseReal(courseId)
      .then(({data}) => isWanted && dispatch(getDataRealCourses({courseId, dataRealCourses: data})))
      .catch(() => {});
    return () => {
      isWanted = false;
    };
  }, [courseId, dispatch]);

  return (
    <BannerCarousel
      {...SIZE}
      banners={listOf(info?.heroBanner)}
      interval={5000}
      renderBanner={renderBanner}
    />
  );
}

const renderBanner = ({image, urlLandingPage}: CourseBanner, index: number) => (
  <TapArea
    role="link"
    aria-label={`Giới thiệu khóa học ${index + 1}`}
    activeOpacity={1}
    onPress={() => openBanner(urlLandingPage)}
  >
    <LinkedPicture url={image} contentFit="fill" style={SIZE} />
  </TapArea>
);
