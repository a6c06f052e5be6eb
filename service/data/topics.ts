export const topics = {
  pregnancy: {id: 201, name: 'Mang thai'},
  birth: {id: 202, name: 'Chuẩn bị sinh'},
  newborn: {id: 203, name: 'Bé sơ sinh'},
  breastfeeding: {id: 204, name: 'Nuôi con bằng sữa mẹ'},
  solids: {id: 205, name: 'Ăn dặm'},
  sleep: {id: 206, name: 'Giấc ngủ của bé'},
  play: {id: 207, name: 'Chơi cùng con'},
  health: {id: 208, name: 'Sức khoẻ'},
  family: {id: 209, name: 'Chuyện gia đình'},
  reviews: {id: 210, name: 'Review đồ cho mẹ và bé'},
};

export type TopicName = keyof typeof topics;
