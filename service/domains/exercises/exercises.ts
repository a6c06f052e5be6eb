// The questions of exercises, one at a time.

import {answer, notFound} from '../../envelope';
import {type Domain, originOf} from '../../service';
import {exerciseItems} from './data/exercises';

export const addExercises: Domain = ({api}) => {
  api.get<{Params: {id: string}}>('/api/exerciseItems/:id', async request => {
    const item = exerciseItems(originOf(request)).find(({id}) => id === Number(request.params.id));
    return item ? answer(item) : notFound;
  });
};
