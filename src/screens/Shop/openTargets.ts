// Where the tiles and banners of the shop lead.
import {type ListTraits, setSourceEvent} from '@/analytics';
import type {Banner} from '@/api/shop/catalogueRecords';
import type {ParamsOf} from '@/navigation';
import {directAds} from '@/navigation/routing/directAds';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';

type NamedCategory = {id?: number | string | null; name?: string | null};

export function openCategory(
  {id, name}: NamedCategory,
  props?: Partial<ParamsOf<typeof Screens.ProductCateByLevel>>,
) {
  const title = name ?? '';
  openTitled(Screens.ProductCateByLevel, title, {title, cateId: id ?? 0, ...props});
}

/** What a screen is told about the menu that opened it. */
export const menuSource = (boxName: string, categoryId: number | string | null = null) => ({
  ad_id: null,
  ad_type: null,
  source_box_name: boxName,
  source_product_cate_id: categoryId,
  source_tab_name: null,
  source_position: null,
});

/** The traits of a banner's events, in which its id and its kind are texts. */
export const adTraitsOf = (banner: Banner | undefined, traits: ListTraits) => ({
  ...traits,
  ad_id: String(banner?.id ?? null),
  ad_type: String(banner?.endPointType ?? null),
});

export function openBanner(banner: Banner | undefined, traits: ListTraits) {
  if (!banner?.endPointType) return;
  directAds({
    type: banner.endPointType,
    targetId: banner.endPointId ?? 0,
    adName: banner.name ?? undefined,
    url: banner.endPointUrl ?? undefined,
    passProps: {analyticsTraits: {...setSourceEvent(traits), ad_id: banner.id ?? null}},
  });
}
