// What users change in their own accounts.
import {answer, refuse} from '../../envelope';
import {userRecord} from '../../records';
import {type Domain, originOf, uploadOriginOf} from '../../service';
import {isPhone} from '../auth/signIn';

/**
 * An absent field means that the present value stays.
 */
type Settings = {
  name?: string;
  phone?: string;
  birthDate?: string;
  avatar?: string;
  about?: string;
};
type Passwords = {passwordCurrent?: string; password?: string; passwordConfirm?: string};

const SHORTEST_PASSWORD = 6;

export const addUsers: Domain = service => {
  const {api, accounts} = service;

  api.put<{Params: {id: string}; Body: Settings}>('/api/users/:id/settings', async request => {
    const user = accounts.require(request);
    const {name, phone, birthDate, avatar, about} = request.body;
    // Users can change only themselves: the id in the path has to be that of the signed-in
    // account.
    if (user.id !== Number(request.params.id)) return refuse('Bạn không thể sửa tài khoản này');
    if (name !== undefined && !name.trim()) return refuse('Tên không được để trống');
    if (phone !== undefined) {
      // The number may already belong to the user herself, so a form that sends it back unchanged
      // is accepted.
      const owner = accounts.byPhone(phone);
      if (!isPhone(phone)) return refuse('Số điện thoại không hợp lệ');
      if (owner && owner !== user) return refuse('Số điện thoại đã thuộc về tài khoản khác');
    }
    // All checks come before this, so a refused request changes nothing. With ?? an empty
    // birthDate or about is stored and clears the old value, whereas an empty avatar is falsy and
    // keeps the old photo.
    Object.assign(user, {
      name: name?.trim() ?? user.name,
      phone: phone ?? user.phone,
      birthDate: birthDate ?? user.birthDate,
      introduction: about ?? user.introduction,
      // An uploaded photo is named, not addressed.
      avatar: avatar ? `${uploadOriginOf(request, service)}/files/${avatar}` : user.avatar,
    });
    return answer(userRecord(user, originOf(request)), 'Đã lưu');
  });

  api.put<{Body: Passwords}>('/api/password/update', async request => {
    const user = accounts.require(request);
    // An omitted current password becomes '', which matches an account that has none. The
    // confirmation has no default, so leaving it out fails the comparison below.
    const {passwordCurrent = '', password = '', passwordConfirm} = request.body;
    // Somebody who has always signed in with a code has no password yet.
    if (passwordCurrent !== (user.password ?? '')) return refuse('Mật khẩu cũ không đúng');
    if (password.length < SHORTEST_PASSWORD) return refuse('Mật khẩu mới quá ngắn');
    if (password !== passwordConfirm) return refuse('Hai mật khẩu mới không giống nhau');
    user.password = password;
    return answer(null);
  });

  api.post<{Body: {checkingUserId?: number}}>('/api/users/deleteAccount', async request => {
    const user = accounts.require(request);
    // The body must repeat the user's own id, as a number.
    if (user.id !== request.body.checkingUserId) return refuse('Bạn không thể xoá tài khoản này');
    // The account is marked and renamed but not removed, so the id that its posts carry still
    // leads to an account. Others stop following it here, as their sets would otherwise keep
    // counting it.
    for (const other of accounts.all()) other.followedUsers.delete(user.id);
    Object.assign(user, {
      isDeleted: true,
      name: 'Tài khoản đã xoá',
      picture: 'cloud',
      avatar: undefined,
    });
    return answer(null);
  });
};
