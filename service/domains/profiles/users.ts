// What users change in their own accounts.
import {answer, refuse} from '../../envelope';
import {userRecord} from '../../records';
import {type Domain, originOf, uploadOriginOf} from '../../service';
import {isPhone} from '../auth/signIn';

type Settings = {name?: string; phone?: string; birthDate?: string; avatar?: string};

export const addUsers: Domain = service => {
  const {api, accounts} = service;

  api.put<{Params: {id: string}; Body: Settings}>('/api/users/:id/settings', async request => {
    const user = accounts.require(request);
    const {name, phone, birthDate, avatar} = request.body;
    if (user.id !== Number(request.params.id)) return refuse('Bạn không thể sửa tài khoản này');
    if (name !== undefined && !name.trim()) return refuse('Tên không được để trống');
    if (phone !== undefined) {
      const owner = accounts.byPhone(phone);
      if (!isPhone(phone)) return refuse('Số điện thoại không hợp lệ');
      if (owner && owner !== user) return refuse('Số điện thoại đã thuộc về tài khoản khác');
    }
    Object.assign(user, {
      name: name?.trim() ?? user.name,
      phone: phone ?? user.phone,
      birthDate: birthDate ?? user.birthDate,
      // An uploaded photo is named, not addressed.
      avatar: avatar ? `${uploadOriginOf(request, service)}/files/${avatar}` : user.avatar,
    });
    return answer(userRecord(user, originOf(request)), 'Đã lưu');
  });
};
