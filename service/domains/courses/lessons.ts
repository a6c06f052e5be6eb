// The lessons and practices from which questions are asked.
import {answer, refuse} from '../../envelope';
import type {Domain} from '../../service';

type One = {Params: {id: string}};

const VIDEO = 10;
const ARTICLE = 12;
const lessons = [
  {id: 5101, post: {type: VIDEO}},
  {id: 5102, post: {type: ARTICLE}},
];

const KNOWLEDGE = 5;
const practices = [
  {id: 5201, type: KNOWLEDGE, courseStatus: 1, isCompleted: false, content: null, url: ''},
];

/** Lessons of courses that are for sale, each with the product to buy. */
const locked = new Map([[5103, 131]]);

export const addLessons: Domain = ({api}) => {
  const serve = (path: string, records: {id: number}[]) =>
    api.get<One>(path, async ({params}) => {
      const id = Number(params.id);
      const record = records.find(record => record.id === id);
      if (record) return answer(record);
      const productId = locked.get(id);
      return refuse('Bạn chưa có khoá học này', productId ? {productId} : null);
    });

  serve('/api/lessons/:id', lessons);
  serve('/api/practices/:id', practices);
};
