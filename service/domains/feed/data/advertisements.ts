/*
 * Holds the fixed advertisements: posts to stand between the others in the feed, banners, and the
 * two cards of the shop. The entries name their pictures by icons joined with a plus sign and keep
 * their links as bare paths, because the origin is known only when a request comes. The feed
 * routes turn the icons of banners and cards into picture addresses and put the origin before a
 * banner's link. Those routes copy the entries as they answer, so the constants here stay as
 * written.
 */
import type {ClipName} from '../../../data/clips';

// What the feed shows between the posts. Addresses without a host are pages of this service.

export type Advertisement = {
  id: number;
  type: number;
  targetType: number;
  /**
   * Zero where no single thing is meant. Of the posts below, only the one for the bottle names a
   * target, 101.
   */
  targetId: number;
  content: string;
  action: string;
  /**
   * Empty where the target type and id alone say what to open. Below, the posts of target type 5
   * have a path, and those of types 2, 20 and 21 have none.
   */
  url: string;
};

type SponsoredPost = {
  /**
   * Compared with the offset of a page, so it counts from 0. All six positions below lie under 20
   * and fall within a first page of twenty. The list itself is not sorted by it.
   */
  position: number;
  id: number;
  title: string;
  text: string;
  photo?: string;
  /**
   * Each post below has either a photo or a clip: the bathing post has the clip, the other five a
   * photo. The type does not enforce this, so a new entry must see to it.
   */
  clip?: ClipName;
  ads: Advertisement;
};

/** By their place in the whole feed. */
export const sponsoredPosts: SponsoredPost[] = [
  {
    position: 4,
    id: 9001,
    title: 'Lớp thai giáo miễn phí tối thứ Bảy',
    text: 'Một giờ cùng bác sĩ Hương và cô Linh: hít thở, nghe nhạc và trò chuyện với bé. Cả bố cùng tham gia nhé!',
    photo: 'pregnant-woman-light+star',
    ads: {
      id: 701,
      type: 1,
      targetType: 5,
      targetId: 0,
      content: 'Còn 20 chỗ cho tối thứ Bảy này',
      action: 'Đăng ký',
      url: '/khoa-hoc/31/dang-ky',
    },
  },
  {
    position: 15,
    id: 9002,
    title: 'Bình sữa chống sặc đang giảm giá',
    text: 'Bình sữa cổ rộng được nhiều mẹ trong cộng đồng chọn, tuần này giảm còn 199.000đ.',
    photo: 'baby-bottle+wrapped-gift',
    ads: {
      id: 702,
      type: 1,
      targetType: 2,
      targetId: 101,
      content: 'Giảm 46.000đ đến hết Chủ nhật',
      action: 'Xem ngay',
      url: '',
    },
  },
  {
    position: 18,
    id: 9003,
    title: 'Gặp bác sĩ qua video, ngay tại nhà',
    text: 'Mẹ chọn bác sĩ và giờ hẹn buổi tối, rồi hỏi về thai kỳ, giấc ngủ hay chuyện ăn dặm của con.',
    photo: 'man-health-worker-light+stethoscope',
    ads: {
      id: 703,
      type: 1,
      targetType: 5,
      targetId: 0,
      content: 'Tư vấn trực tuyến từ 20 giờ',
      action: 'Đặt lịch',
      url: '/edu/tutors/bookSchedule?enableSession=1',
    },
  },
  {
    position: 10,
    id: 9004,
    title: 'Tắm bé đúng cách, xem là làm được',
    text: 'Hai phút cùng cô điều dưỡng: pha nước, đỡ cổ, gội đầu. Mẹ xem một lần là hết run tay.',
    clip: 'bath',
    ads: {
      id: 704,
      type: 1,
      targetType: 5,
      targetId: 0,
      content: 'Lớp chăm bé sơ sinh cho bố mẹ lần đầu',
      action: 'Tìm hiểu',
      url: '/khoa-hoc/9/dang-ky',
    },
  },
  {
    position: 7,
    id: 9005,
    title: 'Tuần này con lớn thế nào?',
    text: 'Trợ lý bầu đếm ngày cùng mẹ, kể chuyện con mỗi tuần và nhắc mẹ lịch khám.',
    photo: 'pregnant-woman-light+two-hearts',
    ads: {
      id: 705,
      type: 1,
      targetType: 20,
      targetId: 0,
      content: 'Trợ lý bầu, miễn phí cho mẹ',
      action: 'Mở trợ lý',
      url: '',
    },
  },
  {
    position: 12,
    id: 9006,
    title: 'Chăm con năm đầu không một mình',
    text: 'Trợ lý sơ sinh theo con từng tháng: cân nặng, giấc ngủ, bữa ăn và những điều mẹ hay lo.',
    photo: 'baby-light+teddy-bear',
    ads: {
      id: 706,
      type: 1,
      targetType: 21,
      targetId: 0,
      content: 'Trợ lý sơ sinh, miễn phí cho mẹ',
      action: 'Mở trợ lý',
      url: '',
    },
  },
];

/** `endPointType` 11 opens a page inside the application, 100 outside; others the post editor. */
export const banners = [
  {
    id: 801,
    type: 1,
    title: 'ĐẶT LỊCH TƯ VẤN',
    icons: 'woman-health-worker-light+stethoscope',
    endPointType: 11,
    endPointUrl: '/edu/tutors/bookSchedule',
    position: 2,
  },
  {
    id: 802,
    type: 1,
    title: 'TÍNH CHỈ SỐ BMI',
    icons: 'red-apple+seedling',
    endPointType: 11,
    endPointUrl: '/edu/tool/bmi',
    position: 2,
  },
  {
    id: 803,
    type: 1,
    title: '',
    icons: 'graduation-cap+open-book',
    endPointType: 0,
    endPointUrl: '',
    position: 9,
  },
];

/**
 * The shape of this object is also the parameter type of `withImage` in the feed routes, so a
 * field added here is needed in `floating` as well. Unlike a banner's link, `endPointUrl` is sent
 * on unchanged, without the origin in front.
 */
export const bubble = {
  id: 811,
  name: 'Quà chào thành viên mới',
  content: 'Quà chào thành viên mới',
  icons: 'wrapped-gift+ribbon',
  type: 1,
  endPointType: 22,
  endPointId: 0,
  endPointUrl: '',
};
/**
 * Sent in the same answer as `bubble` and through the same function, so the two must keep the same
 * fields.
 */
export const floating = {
  id: 812,
  name: 'Flash sale',
  content: 'Flash sale',
  icons: 'shopping-cart',
  type: 1,
  endPointType: 22,
  endPointId: 0,
  endPointUrl: '',
};
