// The questions of exercises, one at a time.
import {exerciseItems} from '../data/exercises';
import {answer, notFound} from '../envelope';
import {type Domain, originOf} from '../service';

export const addExercises: Domain = ({api}) => {
  api.get<{Params: {id: string}}>('/api/exerciseItems/:id', async request => {
    // The items are asked for anew on each request because they depend on its origin. An id that
    // is no number becomes NaN, which equals nothing, and ends in `notFound`.
    const item = exerciseItems(originOf(request)).find(({id}) => id === Number(request.params.id));
    return item ? answer(item) : notFound;
  });
};
