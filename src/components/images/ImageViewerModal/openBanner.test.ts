import {pushToProductDetail, showWebview} from '@/navigation/pushes';
import {backToTabRoot} from '@/navigation/tabs';
import {Storage} from '@/session/Storage';
import {openBanner} from './openBanner';

jest.mock('@/navigation/pushes', () => ({pushToProductDetail: jest.fn(), showWebview: jest.fn()}));
jest.mock('@/navigation/tabs', () => ({backToTabRoot: jest.fn()}));

const banner = {popupBanner: 'https://a.vn/1.png', popupUrl: 'https://a.vn/'};

it.each([
  ['the page', '1.0', '1.1', undefined, {page: ['https://a.vn/', '']}],
  ['the page where no version is known', '', '', undefined, {page: ['https://a.vn/', '']}],
  ['the study tab while this version is reviewed', '1.0', '1.0', undefined, {tab: [2]}],
  ["the course's product", '1.0', '1.0', 31, {product: [77]}],
  ['nothing for a course without product', '1.0', '1.0', 5, {}],
])('opens %s', (_, version, reviewed, courseId, opened) => {
  jest.clearAllMocks();
  const onPageOpened = jest.fn();
  Object.assign(Storage, {
    deviceInfo: {version},
    configInterviewVersion: reviewed,
    configCourseProducts: [{courseId: 31, productId: 77}],
  });
  openBanner(banner, courseId, onPageOpened);
  const calls = {
    page: jest.mocked(showWebview).mock.calls[0],
    tab: jest.mocked(backToTabRoot).mock.calls[0],
    product: jest.mocked(pushToProductDetail).mock.calls[0],
  };
  expect(calls).toEqual({page: undefined, tab: undefined, product: undefined, ...opened});
  expect(onPageOpened).toHaveBeenCalledTimes('page' in opened ? 1 : 0);
});
