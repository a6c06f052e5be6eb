import type {ProductRecord} from '@/api/shop/records';
import {Constants} from '@/theme';
import {BundleContent, GiftContent} from '../parts/hints';

/** The deal and the gifts under a wide item. iOS shows no deal with a course. */
export function Hints({product: {course, courseId, promotions}}: {product: ProductRecord}) {
  const isCourse = Boolean(course === undefined ? courseId : course?.id);
  return (
    <>
      {!(isCourse && Constants.isIOS) && <BundleContent data={promotions?.infoBundle} />}
      <GiftContent data={promotions?.infoGift} />
    </>
  );
}
