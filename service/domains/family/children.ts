// What a parent changes in the record of her child.
import {answer, refuse} from '../../envelope';
import {type Domain, uploadOriginOf} from '../../service';

export const addChildren: Domain = service => {
  const {api, accounts} = service;

  api.post<{Params: {id: string}; Body: {image?: string}}>(
    '/api/users/assistance/baby/:id/edit',
    async request => {
      const {babies} = accounts.require(request);
      const baby = babies.find(({id}) => id === Number(request.params.id));
      if (!baby) return refuse('Không tìm thấy thông tin của bé');
      const {image} = request.body;
      if (image) baby.photo = `${uploadOriginOf(request, service)}/files/${image}`;
      const {id, birthdate, gender, photo} = baby;
      return answer({id, image: photo ?? '', info: {birthdate, gender}});
    },
  );
};
