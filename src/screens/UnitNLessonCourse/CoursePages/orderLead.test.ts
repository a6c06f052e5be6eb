import {maskSecretsInUrl} from '@/api/maskSecrets';
import {leadText} from '@/components/course/enrolment/orderLead';
import {Storage} from '@/session/Storage';

const family = {week: 20, childAge: '3 tháng tuổi'};

it.each([
  [
    {courseId: 31, source: 'product_detail'},
    'tuần thai: 20, vị trí đăng ký: trang chi tiết sản phẩm',
  ],
  [{courseId: 46, source: 'practice_detail_banner'}, 'tuổi con: 3 tháng tuổi, vị trí đăng ký: '],
  [{courseId: 9}, 'vị trí đăng ký: '],
])('tells the sales desk about %j', (offer, text) => {
  Storage.user = {id: 7};
  expect(leadText(offer, family)).toBe(`userId: 7, ${text}`);
});

it('keeps its query out of the log', () => {
  expect(maskSecretsInUrl('https://a.vn/api/order/add?sec=key&phone=09')).toBe(
    'https://a.vn/api/order/add?sec=***&phone=***',
  );
});
