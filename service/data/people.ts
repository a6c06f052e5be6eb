// The people of the community. Ids below 100 are theirs; whoever signs up comes after 1000.
import {randomBytes} from 'node:crypto';
import {members} from './members';

export type Person = {
  id: number;
  name: string;
  /** Drawn from the small pictures in media/icons. */
  picture: string;
  /** An uploaded photo, once there is one. */
  avatar?: string;
  /** 0 member, 1 well-known member, 2 shop, 3 pregnancy helper, 4 newborn helper, 6 teacher, 9 experienced mother. */
  type: number;
  hasTick?: boolean;
  introduction: string;
};

export const people: Person[] = [
  {
    id: 1,
    name: 'Nguyễn Thu Hà',
    picture: 'woman-light',
    type: 0,
    introduction: 'Mẹ bầu lần hai ở Hà Nội',
  },
  {
    id: 2,
    name: 'Trần Ngọc Lan',
    picture: 'woman-artist-light',
    type: 0,
    introduction: 'Mẹ bé Bắp 8 tháng',
  },
  {
    id: 3,
    name: 'Phạm Minh Châu',
    picture: 'woman-cook-light',
    type: 9,
    introduction: 'Mẹ hai con, thích nấu ăn dặm',
  },
  {
    id: 4,
    name: 'Lê Thị Mai',
    picture: 'woman-feeding-baby-light',
    type: 0,
    introduction: 'Mẹ bé Sóc 2 tuổi, Đà Nẵng',
  },
  {
    id: 5,
    name: 'Bác sĩ Đỗ Thanh Hương',
    picture: 'woman-health-worker-light',
    type: 3,
    hasTick: true,
    introduction: 'Bác sĩ Sản phụ khoa, 15 năm kinh nghiệm',
  },
  {
    id: 6,
    name: 'Bác sĩ Hoàng Quốc Việt',
    picture: 'man-health-worker-light',
    type: 4,
    hasTick: true,
    introduction: 'Bác sĩ Nhi khoa',
  },
  {
    id: 7,
    name: 'Cô Vũ Thuỳ Linh',
    picture: 'woman-teacher-light',
    type: 6,
    hasTick: true,
    introduction: 'Giáo viên mầm non, yêu sách tranh',
  },
  {
    id: 8,
    name: 'Đặng Hải Yến',
    picture: 'woman-technologist-light',
    type: 1,
    hasTick: true,
    introduction: 'Chuyện nhà có ba bạn nhỏ',
  },
  {
    id: 9,
    name: 'Bùi Anh Tuấn',
    picture: 'man-light',
    type: 0,
    introduction: 'Bố bé Gạo, tập thay tã',
  },
  {
    id: 10,
    name: 'Ngô Phương Thảo',
    picture: 'pregnant-woman-light',
    type: 0,
    introduction: 'Bầu 32 tuần, Sài Gòn',
  },
  {
    id: 11,
    name: 'Hồ Khánh Vy',
    picture: 'woman-student-light',
    type: 0,
    introduction: 'Mẹ sinh đôi Tôm và Tép',
  },
  {
    id: 12,
    name: 'Vemalo',
    picture: 'baby-bottle',
    type: 2,
    hasTick: true,
    introduction: 'Đồng hành cùng mẹ và bé',
  },
  {
    id: 13,
    name: 'Đinh Thị Hoa',
    picture: 'old-woman-light',
    type: 9,
    introduction: 'Bà ngoại của bốn cháu',
  },
  {
    id: 14,
    name: 'Trịnh Bảo Ngọc',
    picture: 'woman-office-worker-light',
    type: 0,
    introduction: 'Vừa đi làm lại sau sinh',
  },
  ...members.map(({id, name, picture, type, introduction}) => ({
    id,
    name,
    picture,
    type,
    introduction,
  })),
];

/** An account to try the password with. The password is a new one at each start. */
export const demoAccount = {
  id: 1,
  phone: '0900000001',
  password: randomBytes(4).toString('hex'),
  hasWaitingOrders: false,
};

/** How a post or comment names somebody in its text. */
export const mention = (id: number) =>
  `@[${people.find(person => person.id === id)?.name}]:user(${id})`;
