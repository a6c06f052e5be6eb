import {Storage} from '@/session/Storage';
import {getUserBabyInfoByDays, getUserPregnantInfoByDays} from '@/utils/helpers/display';

/** Who the signed-in user is, for the events of courses. Ages are in days. */
export function userTraits() {
  const {id, babies, userPregnancy, isStudent} = Storage.user ?? {};
  return {
    user_id: String(id),
    has_baby: Boolean(babies?.length),
    is_pregnant: Boolean(userPregnancy),
    is_student: Boolean(isStudent),
    pregnant_info: String(getUserPregnantInfoByDays(userPregnancy)),
    baby_info: String(getUserBabyInfoByDays(babies?.[0]?.info)),
  };
}
