// The shop's three levels of categories. Each kind of the lowest level is sold by every brand of its
// department in every style of its shelf, which makes the catalogue.
import type {OptionName} from './options';

/** Its name, its small picture, its usual price in thousands of đồng, and what a buyer chooses. */
export type Kind = [name: string, icon: string, price: number, ...options: OptionName[]];
/**
 * Every kind is combined with every style, so the styles have to make sense for all kinds of the
 * shelf. A style becomes the end of the product's name, after the kind and the brand. The position
 * of a kind gives the last digit of its category: the first kind of shelf 16 is 161. More than
 * nine kinds would spill over, as a tenth in shelf 16 would get 16 * 10 + 10 = 170, which by its
 * digits lies in shelf 17.
 */
type Shelf = {name: string; styles: string[]; kinds: Kind[]};
/**
 * A department's place in the list is its id, counted from 1, and the first digit of all
 * categories below it. There is room for eight: a ninth would get id 9, which the courses already
 * hold. Products are numbered from 1001 in the order of departments, shelves, kinds, brands and
 * styles, so an entry added anywhere but at the end shifts the ids of all later goods, and with
 * them the prices and promotions worked out from those ids.
 */
export type Department = {
  /**
   * The label of the department in the category tree and on its top 20 tab. No id or slug is
   * derived from it, so it can be reworded freely: the first department stays 1 and `danh_muc_1`.
   * Its products do not carry this name, because they take that of their kind.
   */
  name: string;
  /**
   * The picture of the department itself. A shelf borrows the picture of its first kind and falls
   * back on this one only when it has no kinds, so Sữa bột shows `glass-of-milk` and not
   * `baby-bottle`. It has to name a `.webp` file among the icons, which the catalogue's test
   * checks.
   */
  icon: string;
  /**
   * Four brands times the four styles of a shelf make 16 products of each kind, and the generator
   * counts on that 16 when it chooses the props beside the goods: with more, two products of a
   * kind would get the same ones. The position of a brand also matters, as the country of origin
   * is worked out from it and the category, so all goods of one brand and kind share an origin,
   * and reordering the brands can change it.
   */
  brands: string[];
  /** Small pictures that stand beside the goods. */
  props: string[];
  /** The goods come in many colours. */
  colourful?: boolean;
  /**
   * The order is part of the data, because a shelf's id is the department's digit followed by its
   * place: the sixth shelf of department 1 is 16. Other tables write such ids out by hand, among
   * them the recommended products (161), the landing pages (21, 22, 16) and the top menu (11, 61).
   * A shelf put in front of those would silently point them at other goods, so new ones belong at
   * the end, up to nine in all.
   */
  shelves: Shelf[];
};

/** Styles are parted by semicolons. */
const shelf = (name: string, styles: string, ...kinds: Kind[]): Shelf => ({
  name,
  styles: styles.split('; '),
  kinds,
});

// biome-ignore format: a table
export const departments: Department[] = [
  {
    name: 'Sữa và ăn dặm', icon: 'baby-bottle', brands: ['Mầm Xanh', 'Lúa Non', 'Nuvimo', 'Bé Măm'],
    props: ['baby-light', 'spoon', 'seedling', 'strawberry', 'star', 'carrot'],
    shelves: [
      shelf('Sữa bột', 'số 1 cho bé 0-6 tháng; số 2 cho bé 6-12 tháng; số 3 cho bé 1-3 tuổi; số 4 cho bé trên 3 tuổi',
        ['Sữa công thức', 'glass-of-milk', 420, 'tin'], ['Sữa dê', 'jar', 560, 'tin']),
      shelf('Sữa tươi, sữa chua', 'ít đường, lốc 4; vị dâu, lốc 4; vị chuối, lốc 6; nguyên vị, lốc 8',
        ['Sữa tươi', 'beverage-box', 48], ['Váng sữa', 'custard', 65], ['Phô mai', 'cheese-wedge', 85]),
      shelf('Bột, cháo ăn dặm', 'vị rau củ; vị cá hồi; vị gà và bí đỏ; hữu cơ không muối',
        ['Bột ăn dặm', 'bowl-with-spoon', 95, 'pack'], ['Cháo tươi', 'pot-of-food', 32, 'pack'], ['Mì nui cho bé', 'spaghetti', 58]),
      shelf('Bánh ăn dặm', 'vị táo; vị khoai lang; vị sữa chua; vị rong biển',
        ['Bánh gạo', 'rice-cracker', 55, 'pack'], ['Bánh quy', 'cookie', 62]),
      shelf('Dầu ăn, gia vị', 'chai 100 ml; chai 250 ml; hữu cơ 150 ml; cho bé từ 6 tháng',
        ['Dầu ô liu', 'olive', 115], ['Dầu bơ', 'avocado', 145]),
      shelf('Bình sữa', 'cổ rộng; chống đầy hơi; có tay cầm; chịu nhiệt',
        ['Bình sữa', 'baby-bottle', 230, 'colour', 'volume'], ['Bình tập uống', 'cup-with-straw', 165, 'colour']),
      shelf('Đồ dùng ăn dặm', 'silicone mềm; sợi tre; chống đổ; kèm hộp đựng',
        ['Khay ăn dặm', 'bento-box', 135, 'colour'], ['Thìa ăn dặm', 'spoon', 45]),
      shelf('Máy chế biến', 'mini 0,8 lít; hẹn giờ; giữ ấm 24 giờ; đa năng',
        ['Nồi nấu cháo', 'cooked-rice', 520], ['Bình đun nước pha sữa', 'teapot', 690]),
    ],
  },
  {
    name: 'Bỉm và vệ sinh', icon: 'briefs', brands: ['Mây Êm', 'Bông Gòn', 'Kumiso', 'Cún Con'], colourful: true,
    props: ['baby-light', 'bubbles', 'droplet', 'cloud', 'duck', 'tulip'],
    shelves: [
      shelf('Bỉm, tã', 'mỏng thoáng; ban đêm; sợi bông hữu cơ; cho da nhạy cảm',
        ['Bỉm quần', 'briefs', 285, 'diaper'], ['Bỉm dán', 'baby-symbol', 255, 'diaper'], ['Tã vải', 'safety-pin', 95, 'colour']),
      shelf('Khăn cho bé', 'không mùi; sợi tre; hương cúc dịu nhẹ; siêu mềm',
        ['Khăn ướt', 'wet-wipes', 42, 'pack'], ['Khăn tắm', 'scarf', 120, 'colour']),
      shelf('Tắm gội', 'thảo dược; không cay mắt; cho bé sơ sinh; chiết xuất yến mạch',
        ['Sữa tắm gội', 'lotion-bottle', 165], ['Xà phòng', 'soap', 48], ['Bông tắm', 'sponge', 35]),
      shelf('Chậu tắm, bô', 'gấp gọn; chống trượt; có tựa lưng; cỡ lớn',
        ['Chậu tắm', 'bathtub', 340, 'colour'], ['Bô cho bé', 'potty', 210, 'colour']),
    ],
  },
  {
    name: 'Thời trang bé', icon: 't-shirt', brands: ['Chíp Bông', 'Nắng Nhỏ', 'Lulumi', 'Sóc Nâu'], colourful: true,
    props: ['girl-light', 'boy-light', 'ribbon', 'sparkles', 'balloon', 'cherry-blossom'],
    shelves: [
      shelf('Quần áo', 'cotton mềm; vải sợi tre; in hình thú; kẻ sọc',
        ['Áo thun', 't-shirt', 89, 'colour', 'size'], ['Quần đùi', 'shorts', 69, 'colour', 'size'], ['Váy bé gái', 'dress', 185, 'colour', 'size'], ['Áo khoác', 'coat', 245, 'colour', 'size']),
      shelf('Phụ kiện', 'sơ sinh; len mỏng; tai gấu; hoa nhí',
        ['Mũ', 'billed-cap', 65, 'colour'], ['Tất', 'socks', 39, 'colour'], ['Bao tay', 'gloves', 29]),
      shelf('Giày dép', 'tập đi; đế mềm; quai dán; chống trượt',
        ['Giày', 'running-shoe', 175, 'size'], ['Dép', 'thong-sandal', 85, 'size']),
    ],
  },
  {
    name: 'Đồ chơi và sách', icon: 'teddy-bear', brands: ['Gỗ Vui', 'Đom Đóm', 'Tí Hon', 'Cánh Diều Nhỏ'], colourful: true,
    props: ['star', 'balloon', 'boy-light', 'girl-light', 'party-popper', 'sparkles'],
    shelves: [
      shelf('Thú bông', 'ôm ngủ 30 cm; lông mịn 45 cm; phát nhạc ru; giặt máy được',
        ['Gấu bông', 'teddy-bear', 175], ['Thỏ bông', 'rabbit', 155], ['Khủng long bông', 't-rex', 195]),
      shelf('Đồ chơi trí tuệ', 'bằng gỗ; cho bé 1-3 tuổi; cho bé 3-6 tuổi; nhiều màu',
        ['Bộ xếp hình', 'puzzle-piece', 190], ['Bàn tính', 'abacus', 125], ['Trống lắc', 'drum', 95], ['Đàn phím', 'musical-keyboard', 260]),
      shelf('Đồ chơi vận động', 'cỡ nhỏ; cỡ lớn; có đèn; nhựa an toàn',
        ['Tàu hoả', 'locomotive', 215], ['Ô tô đồ chơi', 'automobile', 135], ['Xe trượt', 'kick-scooter', 590, 'colour']),
      shelf('Sách cho bé', 'bìa cứng; song ngữ; lật mở; bộ 5 cuốn',
        ['Truyện tranh', 'books', 85], ['Sách vải', 'open-book', 110], ['Sách tô màu', 'crayon', 45]),
    ],
  },
  {
    name: 'Cho mẹ', icon: 'pregnant-woman-light', brands: ['An Nhiên', 'Sen Hồng', 'Mộc Lan', 'Mamivi'], colourful: true,
    props: ['pregnant-woman-light', 'bouquet', 'two-hearts', 'herb', 'woman-feeding-baby-light', 'tulip'],
    shelves: [
      shelf('Thời trang bầu', 'vải đũi; co giãn; mặc nhà; tiện cho con bú',
        ['Váy bầu', 'dress', 295, 'colour', 'size'], ['Áo bầu', 'womans-clothes', 195, 'colour', 'size'], ['Quần bầu', 'jeans', 215, 'size']),
      shelf('Chăm sóc da', 'dầu dừa; nghệ tươi; không hương liệu; hoa hồng',
        ['Kem chống rạn', 'lotion-bottle', 275], ['Son dưỡng', 'lipstick', 95]),
      shelf('Đồ đi sinh', 'nhiều ngăn; chống thấm; cỡ lớn; gọn nhẹ',
        ['Túi bỉm sữa', 'handbag', 320, 'colour'], ['Giỏ đi sinh', 'basket', 450]),
    ],
  },
  {
    name: 'Sức khoẻ', icon: 'stethoscope', brands: ['Tâm An Nhi', 'Lá Lành', 'Vitakin', 'Bé Khoẻ'],
    props: ['woman-health-worker-light', 'red-heart', 'sun', 'herb', 'tangerine', 'shield'],
    shelves: [
      shelf('Vitamin', 'dạng nhỏ giọt; dạng xịt; hộp 30 ống; vị cam',
        ['Vitamin D3', 'pill', 245], ['Men vi sinh', 'honey-pot', 310], ['DHA', 'fish', 365]),
      shelf('Thiết bị y tế', 'điện tử; màn hình lớn; có bộ nhớ; mang theo được',
        ['Nhiệt kế', 'thermometer', 380], ['Cân cho bé', 'balance-scale', 540]),
      shelf('Chăm sóc hằng ngày', 'cho bé từ 6 tháng; dịu nhẹ; hình thú; hộp đôi',
        ['Bàn chải', 'toothbrush', 45, 'colour'], ['Miếng dán hạ sốt', 'adhesive-bandage', 55]),
    ],
  },
  {
    name: 'Phòng của bé', icon: 'bed', brands: ['Tổ Ấm Nhỏ', 'Trăng Non', 'Êm Êm', 'Nhà Sóc'], colourful: true,
    props: ['crescent-moon', 'zzz', 'star', 'teddy-bear', 'cloud', 'baby-light'],
    shelves: [
      shelf('Giấc ngủ', 'gỗ sồi; gấp gọn; màu pastel; cỡ nhỏ',
        ['Giường cũi', 'bed', 1850], ['Đèn ngủ', 'light-bulb', 165, 'colour']),
      shelf('Góc chơi', 'tháo lắp dễ; cho bé 1-5 tuổi; bo tròn góc; kèm thảm',
        ['Lều chơi', 'tent', 420], ['Cầu trượt', 'playground-slide', 1250], ['Ghế cho bé', 'chair', 390, 'colour']),
    ],
  },
  {
    name: 'Ra ngoài', icon: 'backpack', brands: ['Vi Vu', 'Chim Sẻ', 'Gokimi', 'Bước Nhỏ'], colourful: true,
    props: ['sun', 'airplane', 'cloud', 'kite', 'boy-light', 'girl-light'],
    shelves: [
      shelf('Đi học, đi chơi', 'siêu nhẹ; hình gấu; chống nước; cho bé 2-5 tuổi',
        ['Ba lô', 'backpack', 185, 'colour'], ['Ô trẻ em', 'umbrella-with-rain-drops', 95, 'colour'], ['Va li kéo', 'luggage', 620]),
      shelf('Xe và ghế', 'khung nhôm; chỉnh độ cao; có đai an toàn; đệm êm',
        ['Xe thăng bằng', 'bicycle', 890, 'colour'], ['Ghế ngồi ô tô', 'seat', 2150]),
    ],
  },
];
