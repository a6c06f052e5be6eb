// The categories that the home advertises. Each has two sections: its banners, and its products.
import {useEffect, useEffectEvent, useMemo, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {useAnalytics} from '@/analytics';
import {logUserInfo} from '@/analytics/events';
import {listOf} from '@/api/records';
import type {Banner, CategoryAdBox} from '@/api/shop/catalogueRecords';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {BannerCarousel} from '@/components/images/BannerCarousel';
import {BoxHeader} from '@/components/products';
import {MEDIUM_CARD} from '@/components/products/cardSizes';
import {LinkedPicture} from '@/components/products/LinkedPicture';
import {ProductRow} from '@/components/products/ProductRow';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {logEvent} from '@/platform/analytics';
import {Dimens} from '@/utils/scaling';
import {adTraitsOf, openBanner, openCategory} from '../openTargets';
import {HOME_LIST_NAME} from './Panel';
import {useIsSeen} from './seenSections';
import type {Section} from './useSections';

type BoxProps = {box: CategoryAdBox; sectionKey: string};

const BANNER = {width: Dimens.width - 20, height: (Dimens.width - 20) / 3};

/** There are no boxes while they load. Their places count on from `extraPosition`. */
export function suggestedSections(
  boxes: CategoryAdBox[] | undefined,
  extraPosition = 0,
): Section[] {
  if (!boxes) return [{key: 'suggestions', content: <ProgressBar style={styles.loading} />}];
  return boxes.flatMap((box, index) => {
    if (!box.category) return [];
    const head = `box-${index}-${box.id}`;
    const row = `${head}-products`;
    return [
      {
        key: head,
        content: <BoxHead box={box} sectionKey={head} position={extraPosition + index + 1} />,
      },
      {key: row, content: <CategoryAdProductList box={box} sectionKey={row} />},
    ];
  });
}

function BoxHead({box, sectionKey, position}: BoxProps & {position: number}) {
  const {category} = box;
  const analytics = useAnalytics();
  const isSeen = useIsSeen(sectionKey);
  const isReported = useRef(false);
  const reportSighting = useEffectEvent(() => {
    isReported.current = true;
    analytics.ads(FIREBASE_LOG_EVENT.vmlAdImpression, {
      tab_name: null,
      ad_id: String(box.id),
      ad_type: String(box.banners?.[0]?.objType ?? 0),
      box_name: category?.name,
      position,
    });
  });
  useEffect(() => {
    if (isSeen && !isReported.current) reportSighting();
  }, [isSeen]);

  function openAll() {
    logUserInfo(FIREBASE_LOG_EVENT.ecHomeCateClick, {product_cate: String(category?.id ?? 0)});
    openCategory(category ?? {});
  }
  return (
    <View>
      <BoxHeader label={category?.name} onPress={openAll} />
      <AdBanners box={box} position={position} />
    </View>
  );
}

function AdBanners({box, position}: {box: CategoryAdBox; position: number}) {
  const {id, type, name, endPointUrl, category} = box;
  const press = usePressDebounce((banner: Banner) => {
    const traits = {
      ad_type: type ?? 0,
      tab_name: null,
      box_name: category?.name,
      product_cate_id: null,
      position,
    };
    logEvent(FIREBASE_LOG_EVENT.vmlAdClick, adTraitsOf(banner, traits)).catch(() => {});
    openBanner(banner, traits);
  });
  return (
    <BannerCarousel
      {...BANNER}
      banners={listOf(box.banners)}
      loop={false}
      style={styles.banners}
      renderBanner={({image, objType, objValue}) => (
        <Touchable
          role="link"
          aria-label={name || 'Quảng cáo'}
          onPress={() =>
            press({id: id ?? 0, name, endPointType: objType, endPointId: objValue, endPointUrl})
          }
        >
          <LinkedPicture url={image} contentFit="contain" style={BANNER} />
        </Touchable>
      )}
    />
  );
}

function CategoryAdProductList({box, sectionKey}: BoxProps) {
  const isSeen = useIsSeen(sectionKey);
  const row = useMemo(
    () => ({
      products: listOf(box.category?.products),
      traits: {
        ad_id: box.id,
        ad_type: box.type,
        tab_name: null,
        box_name: box.category?.name,
        product_cate_id: box.category?.id,
      },
    }),
    [box],
  );
  return <ProductRow {...row} listName={HOME_LIST_NAME} size={MEDIUM_CARD} isSeen={isSeen} />;
}

const styles = StyleSheet.create({
  loading: {height: 300},
  banners: {alignSelf: 'center', marginBottom: 10, borderRadius: 8, overflow: 'hidden'},
});
