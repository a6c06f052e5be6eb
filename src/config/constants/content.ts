// Codes of posts and what they carry, as the service's records hold them.

/** The `type` of a post. */
export const POST_TYPE = {
  question: 1,
  article: 2,
  advertise: 3,
  productReview: 4,
  status: 6,
  knowledge: 8,
  productQnA: 9,
  lessonVideo: 10,
  shareCourse: 11,
  lessonPost: 12,
  longStatus: -6,
} as const;

/** The `contentType` of a post, chosen in the composer. */
export const CONTENT_TYPES = {
  article: 1,
  question: 2,
  confide: 3,
  review: 4,
} as const;

/** The composer's choices, in the order shown. */
export const CREATE_POST_CONTENT_TYPES = [
  {id: CONTENT_TYPES.question, name: 'Hỏi đáp'},
  {id: CONTENT_TYPES.article, name: 'Chia sẻ'},
  {id: CONTENT_TYPES.confide, name: 'Tâm sự'},
  {id: CONTENT_TYPES.review, name: 'Đánh giá'},
] as const;

/** The composer's cards. Callers take the article card by its position, 1. */
export const POST_CONTENT_TYPES = [
  {
    type: CONTENT_TYPES.question,
    title: 'Hỏi đáp',
    description: 'Cộng đồng, Chuyên gia sẽ giúp bạn trả lời.',
    icon: 'ic-question-circle',
    color: '#EB5757',
    backgroundColor: '#FEEDED',
    graph: null,
  },
  {
    type: CONTENT_TYPES.article,
    title: 'Chia sẻ kinh nghiệm',
    description: 'Lan tỏa giá trị, kinh nghiệm thực tế của bạn tới cộng đồng.',
    icon: 'ic-topic',
    color: '#219653',
    backgroundColor: '#E8FFF1',
    graph: null,
  },
  {
    type: CONTENT_TYPES.confide,
    title: 'Tâm sự',
    description: 'Sẻ chia câu chuyện chưa biết nói cùng ai.',
    icon: 'ic-edit',
    color: '#F2994A',
    backgroundColor: '#FFF5EC',
    graph: null,
  },
] as const;

/** How the text of a post is stored. */
export const POST_EDIT_MODE = {
  text: 1,
  textMarkDown: 2,
} as const;

/** What a tag on a photo or a post points to. */
export const TAG_TYPE_MAP = {
  product: 1,
  location: 2,
  brand: 3,
  user: 4,
  topic: 5,
  link: 6,
} as const;

export const QA_TOPIC_TYPE = {
  normal: 0,
  brand: 1,
  course: 2,
  challenge: 3,
} as const;
