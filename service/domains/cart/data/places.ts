// The provinces of Vietnam, each with some of its districts. The five central cities come first.

const DISTRICTS: Record<string, string> = {
  'Hà Nội':
    'Hai Bà Trưng, Ba Đình, Hoàn Kiếm, Đống Đa, Cầu Giấy, Thanh Xuân, Hoàng Mai, Long Biên, Tây Hồ, Hà Đông, Nam Từ Liêm, Gia Lâm',
  'Hồ Chí Minh':
    'Quận 1, Quận 3, Quận 7, Quận 10, Bình Thạnh, Phú Nhuận, Gò Vấp, Tân Bình, Thủ Đức',
  'Đà Nẵng': 'Hải Châu, Thanh Khê, Sơn Trà, Ngũ Hành Sơn, Liên Chiểu',
  'Hải Phòng': 'Hồng Bàng, Lê Chân, Ngô Quyền, Kiến An',
  'Cần Thơ': 'Ninh Kiều, Bình Thủy, Cái Răng',
  'An Giang': 'Long Xuyên, Châu Đốc, Tân Châu',
  'Bà Rịa - Vũng Tàu': 'Vũng Tàu, Bà Rịa, Phú Mỹ',
  'Bạc Liêu': 'TP. Bạc Liêu, Giá Rai, Hồng Dân',
  'Bắc Giang': 'TP. Bắc Giang, Việt Yên, Lục Ngạn',
  'Bắc Kạn': 'TP. Bắc Kạn, Ba Bể, Chợ Đồn',
  'Bắc Ninh': 'TP. Bắc Ninh, Từ Sơn, Quế Võ',
  'Bến Tre': 'TP. Bến Tre, Ba Tri, Giồng Trôm',
  'Bình Dương': 'Thủ Dầu Một, Dĩ An, Thuận An',
  'Bình Định': 'Quy Nhơn, An Nhơn, Hoài Nhơn',
  'Bình Phước': 'Đồng Xoài, Bình Long, Phước Long',
  'Bình Thuận': 'Phan Thiết, La Gi, Tuy Phong',
  'Cà Mau': 'TP. Cà Mau, Năm Căn, U Minh',
  'Cao Bằng': 'TP. Cao Bằng, Trùng Khánh, Bảo Lạc',
  'Đắk Lắk': 'Buôn Ma Thuột, Buôn Hồ, Ea Kar',
  'Đắk Nông': 'Gia Nghĩa, Đắk Mil, Cư Jút',
  'Điện Biên': 'Điện Biên Phủ, Mường Lay, Tuần Giáo',
  'Đồng Nai': 'Biên Hòa, Long Khánh, Long Thành',
  'Đồng Tháp': 'Cao Lãnh, Sa Đéc, Hồng Ngự',
  'Gia Lai': 'Pleiku, An Khê, Chư Sê',
  'Hà Giang': 'TP. Hà Giang, Đồng Văn, Mèo Vạc',
  'Hà Nam': 'Phủ Lý, Duy Tiên, Kim Bảng',
  'Hà Tĩnh': 'TP. Hà Tĩnh, Hồng Lĩnh, Kỳ Anh',
  'Hải Dương': 'TP. Hải Dương, Chí Linh, Kinh Môn',
  'Hậu Giang': 'Vị Thanh, Ngã Bảy, Long Mỹ',
  'Hòa Bình': 'TP. Hòa Bình, Lương Sơn, Mai Châu',
  'Hưng Yên': 'TP. Hưng Yên, Mỹ Hào, Văn Giang',
  'Khánh Hòa': 'Nha Trang, Cam Ranh, Ninh Hòa',
  'Kiên Giang': 'Rạch Giá, Phú Quốc, Hà Tiên',
  'Kon Tum': 'TP. Kon Tum, Đắk Hà, Ngọc Hồi',
  'Lai Châu': 'TP. Lai Châu, Tam Đường, Than Uyên',
  'Lạng Sơn': 'TP. Lạng Sơn, Cao Lộc, Hữu Lũng',
  'Lào Cai': 'TP. Lào Cai, Sa Pa, Bắc Hà',
  'Lâm Đồng': 'Đà Lạt, Bảo Lộc, Đức Trọng',
  'Long An': 'Tân An, Bến Lức, Đức Hòa',
  'Nam Định': 'TP. Nam Định, Hải Hậu, Ý Yên',
  'Nghệ An': 'Vinh, Diễn Châu, Nam Đàn',
  'Ninh Bình': 'Hoa Lư, Tam Điệp, Kim Sơn',
  'Ninh Thuận': 'Phan Rang - Tháp Chàm, Ninh Hải, Ninh Phước',
  'Phú Thọ': 'Việt Trì, Lâm Thao, Thanh Sơn',
  'Phú Yên': 'Tuy Hòa, Sông Cầu, Đông Hòa',
  'Quảng Bình': 'Đồng Hới, Ba Đồn, Lệ Thủy',
  'Quảng Nam': 'Tam Kỳ, Hội An, Điện Bàn',
  'Quảng Ngãi': 'TP. Quảng Ngãi, Đức Phổ, Bình Sơn',
  'Quảng Ninh': 'Hạ Long, Cẩm Phả, Uông Bí, Móng Cái',
  'Quảng Trị': 'Đông Hà, Vĩnh Linh, Hướng Hóa',
  'Sóc Trăng': 'TP. Sóc Trăng, Vĩnh Châu, Ngã Năm',
  'Sơn La': 'TP. Sơn La, Mộc Châu, Mai Sơn',
  'Tây Ninh': 'TP. Tây Ninh, Trảng Bàng, Hòa Thành',
  'Thái Bình': 'TP. Thái Bình, Tiền Hải, Đông Hưng',
  'Thái Nguyên': 'TP. Thái Nguyên, Sông Công, Phổ Yên',
  'Thanh Hóa': 'TP. Thanh Hóa, Sầm Sơn, Bỉm Sơn',
  'Thừa Thiên Huế': 'Huế, Hương Thủy, Hương Trà',
  'Tiền Giang': 'Mỹ Tho, Gò Công, Cai Lậy',
  'Trà Vinh': 'TP. Trà Vinh, Duyên Hải, Cầu Kè',
  'Tuyên Quang': 'TP. Tuyên Quang, Sơn Dương, Chiêm Hóa',
  'Vĩnh Long': 'TP. Vĩnh Long, Bình Minh, Long Hồ',
  'Vĩnh Phúc': 'Vĩnh Yên, Phúc Yên, Tam Đảo',
  'Yên Bái': 'TP. Yên Bái, Nghĩa Lộ, Mù Cang Chải',
};

/**
 * The ids are positions, counted from 1 in the order of the keys above: Hà Nội is 1, Hồ Chí Minh 2
 * and An Giang, the sixth key, 6. Putting a province in between or sorting the table renumbers all
 * that follow. Addresses and orders keep only the numbers, so they would then name another place,
 * and `shippingTo` would give its lower fee to whichever provinces became 1 and 2. A new province
 * belongs at the end.
 */
export const provinces = Object.keys(DISTRICTS).map((name, index) => ({id: index + 1, name}));

/**
 * A district's id is its province's id times 100 plus its position from 1: Ba Đình, the second of
 * Hà Nội, is 1 * 100 + 2 = 102, and Quận 1 is 201. A province has room for 100 districts before
 * its ids run into those of the next. The split needs a comma with exactly one space, and a new
 * name goes last in its list, or the ids after it shift.
 */
export const districts = provinces.flatMap(province =>
  (DISTRICTS[province.name] ?? '')
    .split(', ')
    .map((name, index) => ({id: province.id * 100 + index + 1, name, provinceId: province.id})),
);

/** Nothing when the district isn't one of that province. */
export function findPlace(provinceId?: number, districtId?: number) {
  // The comparison is strict, so the ids must be numbers already. A missing id matches nothing.
  const province = provinces.find(({id}) => id === provinceId);
  // Both ids have to fit: district 201 with province 1 finds nothing, although each exists by
  // itself.
  const district = districts.find(one => one.id === districtId && one.provinceId === provinceId);
  // Gives undefined if either is missing, never half a place. The records spread this result, and
  // spreading undefined simply adds no fields.
  return province && district && {province, district};
}

/** The shop has a store in each of the two largest cities. */
export const shippingTo = (provinceId = 0) =>
  provinceId === 1 || provinceId === 2 ? {fee: 20000, days: 2} : {fee: 30000, days: 4};
