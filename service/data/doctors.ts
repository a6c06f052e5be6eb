// Doctors who have an expert's account and can be found and followed. They haven't written yet.
import {inTurn} from '../numbers';

/**
 * The ids run from 50 to 92. The members' ids end at 44, so the two lists don't collide among the
 * accounts.
 */
const FIRST_ID = 50;

const FAMILY_NAMES = ['Nguyễn', 'Trần', 'Lê', 'Phạm', 'Vũ', 'Đặng', 'Bùi', 'Ngô', 'Dương'];
const WOMEN = [
  'Thanh Vân',
  'Thu Hằng',
  'Ngọc Ánh',
  'Minh Nguyệt',
  'Kim Chi',
  'Hồng Hạnh',
  'Lan Anh',
];
const MEN = ['Đức Thắng', 'Quang Minh', 'Hữu Nghĩa', 'Tiến Dũng', 'Văn Khoa'];
const KEEPSAKES = ['stethoscope', 'red-heart', 'star', 'tulip', 'open-book'];
const FIELDS = [
  {type: 3, introduction: 'Bác sĩ Sản phụ khoa'},
  {type: 4, introduction: 'Bác sĩ Nhi khoa'},
  {type: 3, introduction: 'Bác sĩ chẩn đoán trước sinh'},
  {type: 4, introduction: 'Bác sĩ Dinh dưỡng'},
];

export const doctors = Array.from({length: 43}, (_, index) => {
  // Every fourth doctor is a man: 1, 5, 9 and so on.
  const isMan = index % 4 === 1;
  // The field is shifted by one after every four doctors. With the plain index, men would all get
  // the same field; so they ask for places 1, 6 and 11.
  return {
    id: FIRST_ID + index,
    name: `Bác sĩ ${inTurn(FAMILY_NAMES, index)} ${inTurn(isMan ? MEN : WOMEN, index)}`,
    picture: `${isMan ? 'man' : 'woman'}-health-worker-light+${inTurn(KEEPSAKES, index)}`,
    hasTick: true,
    ...inTurn(FIELDS, index + Math.floor(index / 4)),
  };
});
