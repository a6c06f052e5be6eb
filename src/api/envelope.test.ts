import {Refusal, refusalOf, toldReason} from './envelope';

it.each([
  ['words of the service in a callback', 'Hết lượt học thử', 'Hết lượt học thử'],
  ['a refusal with words', new Refusal('Bình luận quá dài'), 'Bình luận quá dài'],
  ['a refusal in a callback without words', refusalOf({}), 'Thất bại!'],
  ['a refusal without words', new Refusal(refusalOf({})), 'Thất bại!'],
  ['an empty text', ' ', 'Thất bại!'],
  ['the text of a status code', new Error('Internal Server Error'), 'Thất bại!'],
  ['an error of a library', {message: 'Network Error'}, 'Thất bại!'],
  ['no answer', undefined, 'Thất bại!'],
])('tells the user of %s', (_reason, reason, told) => {
  expect(toldReason(reason, 'Thất bại!')).toBe(told);
});
