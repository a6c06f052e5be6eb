import {type ReactElement, type RefObject, useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {
  useHomeEcBestSelling,
  useHomeEcCategories,
  useHomeEcFlashSale,
  useHomeEcHeaderBanners,
  useHomeEcHeroBanners,
  useHomeEcSuggestProductPages,
  useHomeEcTopMenu,
  useHomeEcTopSearchesCategory,
} from '@/api/shop/homeQueries';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {scale} from '@/utils/scaling';
import {BestSelling} from './BestSelling';
import {HeaderBanners, useHeaderBannerImpressions} from './HeaderBanners';
import {HeroBanners} from './HeroBanners';
import {HomeFlashSale} from './HomeFlashSale';
import {MenuCategories} from './MenuCategories';
import {suggestedSections} from './SuggestProductsPage';
import {TopMenu} from './TopMenu';
import {TopSearches} from './TopSearches';

export type Section = {key: string; content: ReactElement};

/** How many sections stand above the advertised categories, which report their place. */
const ABOVE_SUGGESTIONS = 6;

const NONE: never[] = [];

/** The entries of a section: nothing while they load, and none after a failure. */
const entriesOf = <Entry,>({data, isLoading}: {data?: Entry[]; isLoading: boolean}) =>
  isLoading ? undefined : (data ?? NONE);

/**
 * The sections from the top of the home to its category menu, without those that have nothing to
 * show. All load at once, though the list draws one only when it comes near.
 */
export function useSections(isDisappear: RefObject<boolean>): Section[] {
  const {data: hero, isLoading: isHeroLoading} = useHomeEcHeroBanners();
  const topMenu = entriesOf(useHomeEcTopMenu());
  const {data: headerBanners, isLoading: areBannersLoading} = useHomeEcHeaderBanners();
  const {sale, isLoading: isSaleLoading} = useHomeEcFlashSale();
  const bestSellers = entriesOf(useHomeEcBestSelling());
  const topSearches = entriesOf(useHomeEcTopSearchesCategory());
  const boxes = entriesOf(useHomeEcSuggestProductPages());
  const menu = entriesOf(useHomeEcCategories());
  useHeaderBannerImpressions(headerBanners);

  return useMemo(() => {
    const background = hero?.position?.displayData;
    const theme = background?.color;
    const section = (key: string, isShown: unknown, content: ReactElement) =>
      isShown ? [{key, content}] : [];
    return [
      ...section(
        'hero',
        isHeroLoading || hero?.banners?.length,
        <HeroBanners
          banners={hero?.banners}
          backdrop={background?.image?.url}
          isDisappear={isDisappear}
        />,
      ),
      ...section('topMenu', topMenu?.length !== 0, <TopMenu entries={topMenu} theme={theme} />),
      ...section('bannersRoom', areBannersLoading, <View style={rooms.banners} />),
      ...section(
        'headerBanners',
        headerBanners,
        <HeaderBanners {...headerBanners} theme={theme} />,
      ),
      ...section('saleRoom', isSaleLoading, <ProgressBar style={rooms.sale} />),
      ...section('flashSale', sale, <HomeFlashSale sale={sale ?? {}} />),
      ...section('bestSelling', bestSellers?.length !== 0, <BestSelling products={bestSellers} />),
      ...section(
        'topSearches',
        topSearches?.length !== 0,
        <TopSearches categories={topSearches} />,
      ),
      ...suggestedSections(boxes, ABOVE_SUGGESTIONS),
      ...section('menu', menu?.length !== 0, <MenuCategories entries={menu} />),
    ];
  }, [
    hero,
    isHeroLoading,
    topMenu,
    headerBanners,
    areBannersLoading,
    sale,
    isSaleLoading,
    bestSellers,
    topSearches,
    boxes,
    menu,
    isDisappear,
  ]);
}

/** Kept free while two sections load, so that what stands under them isn't pushed away. */
const rooms = StyleSheet.create({banners: {height: scale(96) + 28}, sale: {height: 272}});
