// Sample props for the screens of the product page and its reviews.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

/**
 * Supplies product and review screens with props, several of them about one product, 103,
 * described once in `wipes`. Picture addresses come from this helper, which puts icon names into a
 * path under `square`; `{origin}` stays as text, so 'duck' gives
 * '{origin}/pictures/square/duck.webp'. The review photos are built once as well, and serve both
 * the list and the opened photo.
 */
const picture = (icons: string) => `{origin}/pictures/square/${icons}.webp`;

const wipes = {id: 103, name: 'Khăn ướt không mùi, lốc 5 gói', image: picture('wet-wipes')};

/**
 * Two photos of one review: both entries carry post 3001 and differ in `url` alone,
 * 'wet-wipes+baby-light' and then 'wet-wipes+basket'.
 */
const images = ['baby-light', 'basket'].map(beside => ({
  url: picture(`wet-wipes+${beside}`),
  review: {star: 5},
  post: {
    id: 3001,
    user: {id: 2, name: 'Trần Ngọc Lan'},
    content: 'Khăn dày, không mùi, lau cho bé không bị đỏ da.',
    createdAt: 1_790_000_000,
    numberComment: 2,
  },
}));

/**
 * `idxSelected: 1` points at the second of the two photos, so `images` needs at least two entries.
 * The rating sample passes `wipes.image` on under the name `images`, which is why it does not
 * simply spread `wipes`.
 */
export const productsSamples = {
  [Screens.ProductElementPickerModal]: {
    type: 'addToCart',
    data: {
      id: 107,
      name: 'Váy bầu hai lớp tiện cho con bú',
      price: 279000,
      images: picture('dress'),
    },
  },
  [Screens.ProductDetail]: {productId: 101},
  [Screens.ProductGifts]: {
    gifts: [
      {
        id: 5,
        name: 'Quà cho bé',
        giftPackage: [
          {
            id: 12,
            products: [
              {
                name: 'Tất sơ sinh',
                image: picture('socks'),
                numberItem: 2,
                importPrice: 0,
                originPrice: 50000,
              },
              {
                name: 'Vịt tắm',
                image: picture('duck'),
                numberItem: 1,
                importPrice: 0,
                originPrice: 30000,
              },
            ],
          },
        ],
      },
    ],
  },
  [Screens.ProductRatingReviews]: {product: {id: wipes.id, name: wipes.name, images: wipes.image}},
  [Screens.ListImageReview]: {productId: wipes.id, images},
  [Screens.DetailListImage]: {productId: wipes.id, images, idxSelected: 1},
  [Screens.WriteReview]: {productId: wipes.id, productName: wipes.name, productImage: wipes.image},
  [Screens.ModalReviewProductEc]: {data: {...wipes, orderItemId: 88}},
} satisfies SampleTable;
