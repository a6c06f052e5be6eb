// What users do with posts.
import {answer} from '../envelope';
import type {Domain} from '../service';

type Like = {Params: {id: string}; Body: {isLike?: number}};

export const addPosts: Domain = ({api, accounts, likes}) => {
  api.post<Like>('/api/v1/posts/:id/like', async request => {
    const user = accounts.require(request);
    // Only the number 1 counts as a like; 0, true or a missing field all pass false.
    likes.set(Number(request.params.id), user.id, request.body.isLike === 1);
    return answer(null);
  });
};
