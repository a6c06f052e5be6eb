// The first minute of a new user: what she expects or has, and the page that fits it.
import {ageInDays, parseDay, weekOfPregnancy} from '../../calendar';
import {answer, refuse} from '../../envelope';
import {type Domain, originOf} from '../../service';

const LANDING_PAGES: Record<string, {courseId: number; path: string}> = {
  momAndBabyCare: {courseId: 31, path: '/cham-soc-thai-ky'},
  loseWeight: {courseId: 46, path: '/lay-lai-voc-dang'},
};

export const addOnboarding: Domain = ({api, accounts}) => {
  api.post('/api/users/finishOnboarding', async request => {
    accounts.require(request).onboardingSuccess = true;
    return answer(null);
  });

  api.get<{Querystring: {productLine?: string; skip?: string}}>('/api/apps/url', async request => {
    const landingPage = LANDING_PAGES[request.query.productLine ?? ''];
    if (!landingPage) return answer(null);
    const {courseId, path} = landingPage;
    const url = originOf(request) + path;
    return answer({url, courseId, landingPageUrl: request.query.skip ? `${url}?skip=true` : url});
  });

  api.post<{Body: {ids?: unknown}}>('/api/v1/onboarding/category/select', async ({body}) =>
    Array.isArray(body.ids) ? answer(null) : refuse('Vui lòng chọn chủ đề'),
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

  api.post<{Body: {birthday?: string; gender?: number}}>(
    '/api/users/assistance/baby/create',
    async request => {
      const user = accounts.require(request);
      const birthday = parseDay(request.body.birthday);
      if (birthday === undefined || birthday > Date.now()) return refuse('Ngày sinh không hợp lệ');
      const gender = Number(request.body.gender ?? 1);
      const baby = {id: user.id * 10 + user.babies.length, birthdate: birthday / 1000, gender};
      user.babies.push(baby);
      return answer({id: baby.id, info: {birthdate: baby.birthdate, gender}});
    },
  );

  api.post<{Params: {id: string}; Body: {date?: string}}>(
    '/api/users/:id/dueDate',
    async request => {
      const user = accounts.require(request);
      const {date = ''} = request.body;
      if (user.id !== Number(request.params.id)) return refuse('Bạn không thể sửa tài khoản này');
      if (parseDay(date) === undefined) return refuse('Ngày dự sinh không hợp lệ');
      user.dueDate = date;
      return answer({...weekOfPregnancy(date), dueDate: date});
    },
  );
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
  const age = days < 31 ? `${days} ngày` : `${Math.floor(days / 30.44)} tháng`;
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
  return {title: `Bé đã được ${age}`, description, hook};
}
