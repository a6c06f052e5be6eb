// Products of the shop, prices in đồng.
export type Product = {
  id: number;
  name: string;
  icon: string;
  price: number;
  bestPrice?: number;
  category: {id: number; name: string};
  stars: number;
  sold: number;
  /** The number of the same product on the web site. */
  webId: number;
};

const DIAPERS = {id: 1, name: 'Bỉm và vệ sinh'};
const FEEDING = {id: 2, name: 'Sữa và ăn dặm'};
const CLOTHES = {id: 3, name: 'Quần áo'};
const TOYS = {id: 4, name: 'Đồ chơi và sách'};
const MOTHERS = {id: 5, name: 'Cho mẹ'};

export const products: Product[] = [
  {
    id: 101,
    name: 'Bình sữa cổ rộng chống sặc 240 ml',
    icon: 'baby-bottle',
    price: 245000,
    bestPrice: 199000,
    category: FEEDING,
    stars: 4.8,
    sold: 1250,
    webId: 5101,
  },
  {
    id: 102,
    name: 'Gấu bông ôm ngủ vải cotton 35 cm',
    icon: 'teddy-bear',
    price: 189000,
    category: TOYS,
    stars: 4.9,
    sold: 860,
    webId: 5102,
  },
  {
    id: 103,
    name: 'Khăn ướt không mùi, lốc 5 gói',
    icon: 'roll-of-paper',
    price: 135000,
    bestPrice: 119000,
    category: DIAPERS,
    stars: 4.7,
    sold: 5400,
    webId: 5103,
  },
  {
    id: 104,
    name: 'Bộ 3 đôi tất sơ sinh',
    icon: 'socks',
    price: 59000,
    category: CLOTHES,
    stars: 4.6,
    sold: 2100,
    webId: 5104,
  },
  {
    id: 105,
    name: 'Bột yến mạch ăn dặm hữu cơ 250 g',
    icon: 'bowl-with-spoon',
    price: 98000,
    category: FEEDING,
    stars: 4.5,
    sold: 930,
    webId: 5105,
  },
  {
    id: 106,
    name: 'Sách tranh "Ngủ ngon, mặt trăng nhỏ"',
    icon: 'crescent-moon',
    price: 75000,
    bestPrice: 65000,
    category: TOYS,
    stars: 5,
    sold: 640,
    webId: 5106,
  },
  {
    id: 107,
    name: 'Váy bầu hai lớp tiện cho con bú',
    icon: 'dress',
    price: 320000,
    bestPrice: 279000,
    category: MOTHERS,
    stars: 4.4,
    sold: 410,
    webId: 5107,
  },
  {
    id: 108,
    name: 'Kem dưỡng da cho mẹ bầu 150 ml',
    icon: 'lotion-bottle',
    price: 265000,
    category: MOTHERS,
    stars: 4.7,
    sold: 780,
    webId: 5108,
  },
  {
    id: 109,
    name: 'Nhiệt kế điện tử đo trán',
    icon: 'thermometer',
    price: 450000,
    bestPrice: 389000,
    category: DIAPERS,
    stars: 4.6,
    sold: 520,
    webId: 5109,
  },
  {
    id: 110,
    name: 'Bộ xếp hình gỗ 36 chi tiết',
    icon: 'puzzle-piece',
    price: 210000,
    category: TOYS,
    stars: 4.8,
    sold: 350,
    webId: 5110,
  },
];
