/** The accounts that the support buttons write to. The application knows their ids. */
export const SUPPORT = {
  courses: {
    id: 3025,
    name: 'Chăm sóc Khách hàng Vemalo',
    picture: 'woman-technologist-light+red-heart',
    type: 7,
    hasTick: true,
    introduction: 'Hỗ trợ khoá học từ 8h15 đến 21h30 mỗi ngày',
  },
  shop: {
    id: 879,
    name: 'Vemalo Shop',
    picture: 'shopping-bags',
    type: 2,
    hasTick: true,
    introduction: 'Đồ chính hãng cho mẹ và bé, giao hàng toàn quốc',
  },
};
