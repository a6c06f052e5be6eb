// The first minute of a new user: what she expects or has, and the page that fits it.
import type {Account} from '../../accounts';
import {ageInDays, ageText, parseDay, weekOfPregnancy} from '../../calendar';
import {answer, refuse} from '../../envelope';
import {type Domain, originOf} from '../../service';

const PREGNANCY = {courseId: 31, path: '/cham-soc-thai-ky'};
const INFANCY = {courseId: 41, path: '/cham-soc-be'};
const RECOVERY = {courseId: 63, path: '/lay-lai-voc-dang'};

function offerFor(productLine?: string, user?: Account, interest?: string) {
  if (productLine === 'loseWeight') return RECOVERY;
  if (productLine !== 'momAndBabyCare') return undefined;
  if (user?.dueDate) return PREGNANCY;
  return user?.babies.length || interest === 'infancy' ? INFANCY : PREGNANCY;
}

export const addOnboarding: Domain = ({api, accounts}) => {
  /** The kind of category that each user has chosen, by her id. */
  const interests = new Map<number | undefined, string | undefined>();

  api.post('/api/users/finishOnboarding', async request => {
    accounts.require(request).onboardingSuccess = true;
    return answer(null);
  });

  // Without a `landingPageUrl`: the client would prefer it, forget the course and start no trial.
  api.get<{Querystring: {productLine?: string}}>('/api/apps/url', async request => {
    const user = accounts.signedIn(request);
    const offer = offerFor(request.query.productLine, user, interests.get(user?.id));
    return answer(offer ? {url: originOf(request) + offer.path, courseId: offer.courseId} : null);
  });

  api.post<{Body: {ids?: unknown; type?: string}}>(
    '/api/v1/onboarding/category/select',
    async request => {
      const {ids, type} = request.body;
      if (!Array.isArray(ids)) return refuse('Vui lòng chọn chủ đề');
      interests.set(accounts.signedIn(request)?.id, type);
      return answer(null);
    },
  );

  api.get<{Querystring: {type?: string; date?: string}}>(
    '/api/v1/onboarding/infoBearingStatus',
    async ({query}) => {
      const {type, date = ''} = query;
      const day = parseDay(date);
      if (day === undefined) return refuse('Ngày không hợp lệ');
      return answer(type === 'pregnancy' ? aboutPregnancy(date) : aboutChild(day));
    },
  );

  api.get<{Querystring: {phone?: string}}>('/api/onboarding/sendOtp', async request => {
    const user = accounts.require(request);
    const phone = request.query.phone || user.phone;
    if (!phone) return refuse('Vui lòng nhập số điện thoại');
    // The check names no phone, so the code belongs to the user.
    accounts.createCode(`user ${user.id}`);
    return answer({phone});
  });

  api.get<{Querystring: {token?: string}}>('/api/onboarding/verifyOtp', async request => {
    const user = accounts.require(request);
    const isRight = accounts.takeCode(`user ${user.id}`, request.query.token ?? '');
    return isRight ? answer({verified: true}) : refuse('Mã xác thực không đúng');
  });
};

function aboutPregnancy(dueDate: string) {
  const {week} = weekOfPregnancy(dueDate);
  const [description, hook] =
    week < 13
      ? [
          'Bé đang hình thành những cơ quan đầu tiên. Mẹ nghỉ ngơi nhiều, ăn từng bữa nhỏ và nhớ uống axit folic nhé!',
          'Cùng xem tuần này mẹ nên làm gì',
        ]
      : week < 28
        ? [
            'Bé đã nghe được giọng của mẹ. Đây là lúc đẹp nhất để trò chuyện, hát ru và tập những động tác nhẹ nhàng.',
            'Bắt đầu thai giáo cùng bé hôm nay',
          ]
        : [
            'Bé tăng cân nhanh và sắp sẵn sàng gặp mẹ. Mẹ theo dõi cử động của bé mỗi ngày và chuẩn bị dần giỏ đồ đi sinh.',
            'Xem danh sách đồ đi sinh',
          ];
  return {title: `Mẹ đang ở tuần thai thứ ${week}`, description, hook};
}

function aboutChild(birthday: number) {
  const days = Math.max(ageInDays(birthday), 0);
  const [description, hook] =
    days < 180
      ? [
          'Sữa mẹ là tất cả những gì bé cần lúc này. Mỗi ngày một ít thời gian nằm sấp giúp cổ và lưng bé khoẻ hơn.',
          'Xem lịch ăn ngủ của bé',
        ]
      : [
          'Bé tò mò với mọi thứ. Cùng con khám phá món ăn mới, những bài hát và các trò chơi ú oà.',
          'Chọn trò chơi hôm nay',
        ];
  return {title: `Bé đã được ${ageText(birthday)}`, description, hook};
}
