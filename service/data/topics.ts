/**
 * Holds the subjects that posts are filed under and groups them into four parents. Posts refer to
 * a topic by its key, while tags and other records use the numeric `id`, so both have to stay as
 * they are once used. The keys also form the type that checks the topic of each seed and the
 * entries of `shelves`. Each topic stands on exactly one shelf; the compiler catches a misspelled
 * key there, but not a topic that was left out, so a new one has to be added in both places.
 */
export const topics = {
  pregnancy: {id: 201, name: 'Mang thai', icons: 'pregnant-woman-light'},
  birth: {id: 202, name: 'Chuẩn bị sinh', icons: 'backpack+baby-light'},
  newborn: {id: 203, name: 'Bé sơ sinh', icons: 'baby-light+star'},
  breastfeeding: {id: 204, name: 'Nuôi con bằng sữa mẹ', icons: 'breast-feeding-light'},
  solids: {id: 205, name: 'Ăn dặm', icons: 'bowl-with-spoon+carrot'},
  sleep: {id: 206, name: 'Giấc ngủ của bé', icons: 'crescent-moon+star'},
  play: {id: 207, name: 'Chơi cùng con', icons: 'teddy-bear+soccer-ball'},
  health: {id: 208, name: 'Sức khoẻ', icons: 'stethoscope+red-heart'},
  family: {id: 209, name: 'Chuyện gia đình', icons: 'two-hearts'},
  reviews: {id: 210, name: 'Review đồ cho mẹ và bé', icons: 'shopping-cart+sparkles'},
  nutrition: {id: 211, name: 'Mẹ bầu ăn gì', icons: 'avocado+egg'},
  exercise: {id: 212, name: 'Vận động khi mang thai', icons: 'running-shoe+seedling'},
  recovery: {id: 213, name: 'Sau sinh', icons: 'woman-feeding-baby-light+bouquet'},
  names: {id: 214, name: 'Đặt tên cho con', icons: 'ribbon+baby-light'},
  vaccines: {id: 215, name: 'Tiêm chủng', icons: 'syringe+star'},
  toddlers: {id: 216, name: 'Bé 1 đến 3 tuổi', icons: 'boy-light+balloon'},
  books: {id: 217, name: 'Sách cho bé', icons: 'open-book+bear'},
  school: {id: 218, name: 'Đi nhà trẻ', icons: 'school+backpack'},
  fathers: {id: 219, name: 'Góc của bố', icons: 'man-feeding-baby-light'},
  travel: {id: 220, name: 'Đưa con đi chơi xa', icons: 'airplane+umbrella-with-rain-drops'},
  work: {id: 221, name: 'Đi làm lại', icons: 'briefcase+baby-bottle'},
  kitchen: {id: 222, name: 'Bếp nhà mình', icons: 'pot-of-food+broccoli'},
};

/**
 * Taken from the object itself, so a new entry extends the type at once. Annotating `topics` with
 * a general record type would widen this to any string, and a wrong topic in a seed would go
 * unnoticed.
 */
export type TopicName = keyof typeof topics;

/** The parent topics. */
export const shelves: {id: number; name: string; topics: TopicName[]}[] = [
  {
    id: 1,
    name: 'Mang thai và sinh con',
    topics: ['pregnancy', 'nutrition', 'exercise', 'birth', 'names', 'recovery'],
  },
  {
    id: 2,
    name: 'Chăm sóc bé',
    topics: ['newborn', 'breastfeeding', 'sleep', 'solids', 'vaccines', 'health'],
  },
  {id: 3, name: 'Con lớn lên', topics: ['toddlers', 'play', 'books', 'school']},
  {id: 4, name: 'Gia đình', topics: ['family', 'fathers', 'work', 'kitchen', 'travel', 'reviews']},
];
