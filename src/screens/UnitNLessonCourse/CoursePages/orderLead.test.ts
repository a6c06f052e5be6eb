import {maskSecretsInUrl} from '@/api/maskSecrets';
import {request} from '@/api/request';
import {leadText, sendOrderLead} from '@/components/course/enrolment/orderLead';
import {Storage} from '@/session/Storage';

jest.mock('@/api/request');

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

it.each([
  ['the product of its offer', {courseId: 31, vemaloProductId: 5}, '5'],
  ["the course's product", {courseId: 31}, '12'],
  ['nothing that no product sells', {courseId: 9}, undefined],
])('orders %s', async (_case, offer, product) => {
  jest.mocked(request).mockReset();
  Storage.configCourseProducts = [{courseId: 31, productId: 12}];
  await sendOrderLead(offer, family, {}).catch(() => {});
  const [address] = jest.mocked(request).mock.calls[0] ?? [];
  expect(address && new URL(address).searchParams.get('product_id')).toBe(product);
});
