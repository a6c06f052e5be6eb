// Most writers of the community: ordinary members, each with a child or one on the way.

/** Name, picture, child's name at home, the child's age in months (below 0: until the birth). */
const MEMBERS: [name: string, picture: string, child: string, months: number][] = [
  ['Phan Thuỳ Dương', 'bouquet+red-heart', 'Bống', 5],
  ['Lý Mỹ Duyên', 'cat', 'Cà Rốt', 11],
  ['Đỗ Hồng Nhung', 'cherry-blossom', 'Mít', -3.2],
  ['Nguyễn Khánh Linh', 'avocado', 'Bơ', 7],
  ['Trần Thu Trang', 'woman-office-worker-light+star', 'Nấm', 14],
  ['Võ Hoàng Anh', 'man-light+soccer-ball', 'Ken', 9],
  ['Hoàng Diệu Linh', 'bear', 'Gấu', 20],
  ['Nguyễn Minh Thư', 'pregnant-woman-light+bouquet', 'Na', -5],
  ['Lâm Ngọc Hân', 'star', 'Su Su', 3],
  ['Bùi Thanh Tâm', 'woman-light+open-book', 'Thóc', 30],
  ['Phạm Quỳnh Anh', 'tangerine', 'Quýt', 1.5],
  ['Trương Mỹ Linh', 'bouquet', 'Đậu', 8],
  ['Nguyễn Đức Huy', 'man-light+bicycle', 'Tít', 26],
  ['Đoàn Hải Anh', 'pregnant-woman-light+seedling', 'Mầm', -1],
  ['Cao Bích Phương', 'teddy-bear', 'Kẹo', 16],
  ['Tạ Thu Hiền', 'woman-cook-light+red-heart', 'Khoai', 6],
  ['Lê Hồng Ngọc', 'crescent-moon', 'Miu', 2.5],
  ['Nguyễn Hà My', 'pregnant-woman-light+star', 'Thỏ', -4],
  ['Vương Thảo Nguyên', 'mango', 'Xoài', 10],
  ['Đặng Thu Phương', 'woman-student-light+two-hearts', 'Bin', 36],
  ['Hồ Ngọc Trâm', 'sparkles', 'Ngô', 12],
  ['Phùng Thị Lệ', 'red-apple', 'Táo', 22],
  ['Nguyễn Tường Vi', 'ribbon', 'Vừng', 4],
  ['Trần Bảo Châu', 'pregnant-woman-light+two-hearts', 'Bột', -2.5],
  ['Lưu Gia Hân', 'balloon', 'Cún', 18],
  ['Mai Phương Anh', 'woman-artist-light+cherry-blossom', 'Sữa', 0.8],
  ['Nguyễn Quốc Bảo', 'man-light+star', 'Cốm', 5.5],
  ['Đinh Ngọc Diệp', 'snowflake', 'Tuyết', 28],
  ['Trịnh Kim Oanh', 'honey-pot', 'Mật', 13],
  ['Huỳnh Như Ý', 'pregnant-woman-light+cherry-blossom', 'Lúa', -6],
];

/**
 * Ids follow the order of the rows: 30 members have 15 to 44. A new row belongs at the end, as one
 * in between would shift the ids of all that follow. The doctors begin at 50.
 */
const FIRST_ID = 15;

/**
 * Months are rounded up and years down: 0.8 becomes 1 month, so that a newborn isn't "0 months"
 * old, 2.5 becomes 3 months, and 30 becomes 2 years. From 24 months on the age is told in years. A
 * child of -3.2 is still awaited, and its number isn't shown.
 */
const introduce = (child: string, months: number) => {
  if (months < 0) return `Đang chờ bé ${child} chào đời`;
  return months < 24
    ? `Bé ${child} ${Math.ceil(months)} tháng`
    : `Bé ${child} ${Math.floor(months / 12)} tuổi`;
};

/**
 * `isFather` is read from the picture: only names that begin with `man-` count, which `woman-`
 * doesn't. A father who is given a plain thing, such as a star, would be taken for a mother.
 */
export const members = MEMBERS.map(([name, picture, child, months], index) => ({
  id: FIRST_ID + index,
  name,
  picture,
  type: 0,
  introduction: introduce(child, months),
  child,
  months,
  isFather: picture.startsWith('man-'),
}));
