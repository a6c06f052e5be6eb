// A product and a course's sales information with every field that the service sends. Tests use them.
const MEDIA = 'https://media.vemalo.example';
const SITE = 'https://vemalo.example';
/**
 * Shared by the banner and the links of the course, so they agree wherever they appear.
 */
const LANDING_PAGE = `${SITE}/giao-duc-som`;

/**
 * The prices fit together: 250000 less 20 percent is 200000, which is also the best price. Change
 * them as a group. The two images are built from their ids, so id 1 has the name kem-1.jpg and an
 * address ending the same way. createdAt is a number here, while the course below has its dates as
 * text.
 */
export const fakeData = {
  alternativeGroupId: 0,
  brand: {id: 222, name: 'Sen Hồng', topicId: 367},
  buyNowButtonSubtext: '',
  category: {id: 401, name: 'Dưỡng da'},
  content: {
    desc: '<p>Kem chống nắng dịu nhẹ cho mẹ bầu.</p><p>Thoa trước khi ra ngoài 20 phút.</p>',
    hook: '',
    image: '',
    typeData: 1,
  },
  course: null,
  createdAt: 1_650_000_000,
  discountPercent: 20,
  id: 4670,
  images: [1, 2].map(id => ({id, name: `kem-${id}.jpg`, url: `${MEDIA}/kem-${id}.jpg`})),
  isLike: 0,
  name: 'Kem chống nắng Sen Hồng SPF 50',
  numberQa: 0,
  phoneSupport: '19000000',
  policies: [],
  price: 200000,
  priceImport: 162500,
  priceMarket: 250000,
  productBuy: 3868,
  productVoteCount: 1,
  productVoteTotal: 5,
  promotions: {
    infoBestPrice: {bestPrice: 200000, promotionElement: [{}]},
    infoBulk: [],
    infoBundle: [],
    infoCoupon: [],
    infoGift: [],
  },
  shortName: null,
  sku: [],
  timeSupport: '(8:15 - 21:30)',
  url: `${SITE}/san-pham/4670`,
  usp: ['Dịu nhẹ', 'Không cồn', 'Thấm nhanh', 'Dùng được cho mẹ bầu'],
  variant: null,
  video: null,
};

/**
 * Spread into the course and into each of its questions, so all of them carry equal dates.
 */
const dates = {created_at: '2020-10-24 10:44:25', updated_at: '2020-10-24 10:44:25'};
/**
 * Contains \r\n line breaks and check marks, so it also exercises code that splits or lays out
 * such text. It appears both inside the course and beside it.
 */
const desc =
  'Đồng hành cùng con trong năm đầu đời.\r\n✔ Mỗi ngày một trò chơi\r\n✔ Bác sĩ giải đáp';
/**
 * The same object stands in heroBanner and secondBanner, so a test that changes one in place
 * changes the other too.
 */
const banner = {image: `${MEDIA}/banner.jpg`, urlLandingPage: LANDING_PAGE};

/**
 * Pairs of question and answer, written without numbers. The number and the id come from the
 * position: the first becomes "1. …" with id 229, the sixth "6. …" with id 234. Reordering them
 * therefore changes both.
 */
const questions = [
  ['Tài khoản VIP có quyền lợi gì?', 'Mẹ xem được toàn bộ bài học và hỏi đáp cùng bác sĩ.'],
  ['Học viên VIP được hỗ trợ thế nào?', 'Trợ giảng trả lời mẹ trong vòng một ngày.'],
  ['Không có VIP thì dùng ứng dụng được không?', 'Được. Mỗi ngày mẹ có một bài học miễn phí.'],
  ['Mẹ muốn được tư vấn thêm?', 'Mẹ bấm "Tư vấn thêm" để nhắn tin với Vemalo.'],
  ['Thanh toán xong bao lâu thì được kích hoạt?', 'Trong vòng 30 phút.'],
  ['Ở nước ngoài thì thanh toán thế nào?', 'Mẹ chuyển khoản hoặc dùng thẻ quốc tế.'],
];

/**
 * Three parts times three days give nine keys, from notification_encourage_day_two to
 * image_encourage_day_four, each with an empty text.
 */
const encouragements = Object.fromEntries(
  ['notification', 'title', 'image'].flatMap(part =>
    ['two', 'three', 'four'].map(day => [`${part}_encourage_day_${day}`, '']),
  ),
);

/**
 * The banner and the trailer inside `course` are bare file names, while those beside it are full
 * addresses, so the two are not interchangeable. trial_data is JSON as text and has to be parsed
 * before its day can be read.
 */
export const fakeDataE = {
  course: {
    id: 41,
    type: 4,
    name: 'Giáo dục sớm 0-1 tuổi',
    desc,
    status: 1,
    banner: 'banner.jpg',
    vemalo_id: 63,
    group_id: 2,
    position: 2,
    course_trial: 1,
    trial_type: 2,
    trial_data: '{"day": 2}',
    ...dates,
    unit_formula: 'intdiv(baby(0),7)',
    lesson_formula: 'baby(0)%7+1',
    stickable: true,
    duration: 420,
    has_notification_setup: false,
    ...encouragements,
    trailer: 'trailer.mp4',
    practice_conversion_url: LANDING_PAGE,
    feed_ad_cta: null,
    feed_ad_title: null,
    brand: 'Vemalo',
    logo_brand: 'logo.png',
    ecom_product_id: 3640,
    main_cta_url: LANDING_PAGE,
    sub_cta_url: 'https://zalo.me/0900000000',
    course_questions: questions.map(([question, answer], index) => ({
      id: 229 + index,
      course_id: 41,
      question: `${index + 1}. ${question}`,
      answer,
      ...dates,
    })),
  },
  heroBanner: [banner],
  secondBanner: [banner],
  practiceConversionURL: LANDING_PAGE,
  desc,
  trailer: `${MEDIA}/trailer.mp4`,
};
