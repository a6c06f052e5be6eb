// What a search for posts can be narrowed by.
import type {TopicName} from '../../../data/topics';

/** Up to this many weeks of a pregnancy, or months of a child. */
type Value = {id: number; name: string; upTo: number};

/**
 * The unit is looked for in the text of posts, right after a number, so it must be spelled as
 * people write it. The values have to be in ascending order of upTo, because the first one that
 * reaches the number is taken.
 */
export type Stage = {
  id: number;
  name: string;
  label: string;
  topics: TopicName[];
  unit: 'tuần' | 'tháng';
  values: Value[];
};

/**
 * The last value of a stage has no upper limit, so that no number falls outside: 20 weeks gives id
 * 12, and 40 weeks gives 13. The third stage has no values, so age never narrows it.
 */
export const stages: Stage[] = [
  {
    id: 1,
    name: 'Mang thai',
    label: 'Tuổi thai',
    topics: ['pregnancy', 'nutrition', 'exercise', 'birth', 'names'],
    unit: 'tuần',
    values: [
      {id: 11, name: '3 tháng đầu', upTo: 13},
      {id: 12, name: '3 tháng giữa', upTo: 27},
      {id: 13, name: '3 tháng cuối', upTo: Number.POSITIVE_INFINITY},
    ],
  },
  {
    id: 2,
    name: 'Nuôi con',
    label: 'Tuổi của bé',
    topics: [
      'newborn',
      'breastfeeding',
      'solids',
      'sleep',
      'vaccines',
      'health',
      'toddlers',
      'play',
      'books',
      'school',
    ],
    unit: 'tháng',
    values: [
      {id: 21, name: '0-6 tháng', upTo: 6},
      {id: 22, name: '7-12 tháng', upTo: 12},
      {id: 23, name: '1-2 tuổi', upTo: 24},
      {id: 24, name: 'Trên 2 tuổi', upTo: Number.POSITIVE_INFINITY},
    ],
  },
  {
    id: 3,
    name: 'Cả nhà',
    label: '',
    topics: ['family', 'fathers', 'work', 'kitchen', 'travel', 'reviews', 'recovery'],
    unit: 'tháng',
    values: [],
  },
];

/**
 * The first entry has no kind, and so lets posts of every kind through.
 */
export const sources = [
  {id: 0, source: 'Tất cả'},
  {id: 1, source: 'Bài viết', kind: 'article'},
  {id: 2, source: 'Hỏi đáp', kind: 'question'},
  {id: 3, source: 'Tâm sự', kind: 'confide'},
  {id: 4, source: 'Review', kind: 'review'},
];
