// Routes a tapped tag or mention.
import type {Id} from '@/api/records';
import {TAG_TYPE_MAP} from '@/config/constants/content';
import {showAlert} from '@/platform/alert';
import {pushToProductDetail, pushToUserProfile} from '../pushes';
import {Screens} from '../Screens';
import {openBare} from './open';

/** Places, brands and links have no screen. */
export function directMentionAndTag(tagType: number, id?: Id) {
  // The first test also narrows the type for the calls below; the second stops texts such as 'abc'
  // or '-1'. With a good id but a tag type not listed here, nothing happens and no alert is shown.
  if (!id || !(Number(id) > 0)) {
    showAlert({title: 'Thông báo', message: 'Không tìm được tag này!'});
  } else if (tagType === TAG_TYPE_MAP.product) {
    pushToProductDetail(id);
  } else if (tagType === TAG_TYPE_MAP.user) {
    pushToUserProfile({id});
  } else if (tagType === TAG_TYPE_MAP.topic) {
    openBare(Screens.TopicProfile, {topicId: id});
  }
}
