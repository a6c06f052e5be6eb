// The fields of the form in which a learner asks to be called about a course, and their sending.
import {useEffect, useState} from 'react';
import {Keyboard} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import type {DeliveryDistrict, DeliveryProvince} from '@/api/cart/records';
import {listOf} from '@/api/records';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {closeModal} from '@/components/modals/closeModal';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {pushModal, showToast, whileBusy} from '@/navigation';
import type {ScreenProps} from '@/navigation/params';
import {Screens} from '@/navigation/Screens';
import {host} from '@/platform/navigation';
import {Storage} from '@/session/Storage';
import {replaceUnsent, seeUnsent, takeUnsent} from '@/session/unsent';
import type {RootState} from '@/store';
import {getDeliveryLocation, type Places, setDeliveryAddress} from '@/store/cart/deliveryActions';
import {perform} from '@/store/cart/operation';
import {submitCourseSaleLead} from '@/store/courses/actions';
import {isNullOrEmpty, isPhoneNumber, plainPhone} from '@/utils/validators';

/**
 * Only confirm counts from this, for the logged user_day: with 5 days left it is 7 - 5 = 2, with
 * none left it is -1.
 */
const FREE_DAYS = 7;

type Fields = {
  phone: string;
  address: string;
  province?: DeliveryProvince;
  district?: DeliveryDistrict;
};
/**
 * A field holds its message while it is at fault and false once it has passed or been changed.
 * Before the first confirm it has no entry at all.
 */
type Errors = Partial<Record<keyof Fields, string | false>>;

/** A failure closes the form. What was entered waits under this name for the next opening. */
const FORM = 'course lead';
const SHAPE = {phone: '', address: '', province: null, district: null};

/**
 * Each check gives its message or false, so confirm can stop on the first truthy value. The phone
 * is judged in its plain form, which is also the form that gets sent.
 */
const errorsOf = ({phone, address, province, district}: Fields): Errors => ({
  phone: !isPhoneNumber(plainPhone(phone)) && 'Vui lòng nhập số điện thoại hợp lệ',
  province: !province && 'Vui lòng chọn tỉnh / thành phố',
  district: !district && 'Vui lòng chọn quận / huyện',
  address: isNullOrEmpty(address) && 'Vui lòng nhập địa chỉ',
});

/**
 * Serves provinces and districts alike. The picker's callback is typed by id alone, so the entry
 * is cast back to its full type; that holds only while the picker hands back an item of data
 * itself.
 */
function pick<Entry extends {id: number; name: string}>(
  title: string,
  data: Entry[],
  selected: Entry | undefined,
  choose: (entry: Entry) => void,
) {
  Keyboard.dismiss();
  const onPressItem = (entry: {id: number}) => choose(entry as Entry);
  const props = {title, data, selectedId: selected?.id, onPressItem};
  // Nobody awaits this push, so a rejection has to be swallowed here or it would surface as an
  // unhandled one.
  pushModal(Screens.ProvincePicker, props).catch(() => {});
}

/**
 * Holds the entered values, and change is the one way to alter them. confirm checks them, keeps a
 * copy and sends them; both outcomes close the modal, and they differ in whether the copy is
 * dropped or left.
 */
export function useLeadForm(props: ScreenProps<typeof Screens.ModalSubmitLead>) {
  const {componentId, saleInfo, courseId, courseStatus, numberOfDayLeft, onSubmitLead} = props;
  const dispatch = useDispatch();
  const delivery = useSelector((state: RootState) => state.delivery);
  const provinces = listOf(delivery.provinces);
  // The initializer runs on the first render only, so a later change of the stored address can't
  // overwrite what is being typed. Kept input wins as a whole; the user's phone and the delivery
  // address fill in only when there is none.
  const [fields, setFields] = useState<Fields>(
    () =>
      seeUnsent<Fields>(FORM, SHAPE) ?? {
        phone: Storage.user?.phone ?? '',
        address: '',
        province: delivery.address?.province,
        district: delivery.address?.district,
      },
  );
  const [errors, setErrors] = useState<Errors>({});
  // Turned on when sending starts and not turned off again, because success and failure both close
  // the form.
  const [isLoading, setIsLoading] = useState(false);
  const {address, province, district} = fields;

  // Fetches only when the store has no provinces. The reply is not awaited; if the lists are still
  // missing when a picker is pressed, findPlaces asks again.
  const loadPlaces = useLatestCallback(() => {
    if (provinces.length === 0) dispatch(getDeliveryLocation.request({}));
  });
  useEffect(() => loadPlaces(), [loadPlaces]);

  function change<Name extends keyof Fields>(name: Name, value: Fields[Name]) {
    // A new province drops the district, which belonged to the old one. The value is written last,
    // and spreading false for the other names adds nothing: change('phone', x) leaves province and
    // district as they were.
    setFields(old => ({...old, ...(name === 'province' && {district: undefined}), [name]: value}));
    // Only the message of the changed field goes; the others stay until the next confirm.
    setErrors(old => ({...old, [name]: false}));
  }

  /**
   * Reads the lists again while they are missing. There are none after a failure, which is told, and
   * none to choose from while the form is being sent.
   */
  async function findPlaces(): Promise<Places | undefined> {
    if (isLoading) return;
    if (provinces.length > 0) return {provinces, districts: listOf(delivery.districts)};
    const reply = await whileBusy(() => perform(dispatch, getDeliveryLocation, {}));
    // The lists come from the reply, since provinces in this closure still holds the empty list of
    // the render in which the press happened.
    if (reply.type === 'accepted') return reply.data;
    // An empty message counts as none, so the general text is shown for it too.
    const reason = reply.type === 'failed' && reply.message;
    showToast({message: reason || 'Đã xảy ra lỗi, vui lòng thử lại sau!'});
  }

  async function pickProvince() {
    const places = await findPlaces();
    if (!places) return;
    pick('Chọn tỉnh / thành phố', places.provinces, province, chosen => change('province', chosen));
  }

  async function pickDistrict() {
    // Without a province there is nothing to filter by, so the province is asked for instead. The
    // district picker does not follow by itself; it takes another press.
    if (!province) return pickProvince();
    const places = await findPlaces();
    if (!places) return;
    // The list holds the districts of different provinces, so it is narrowed to the chosen one. An
    // empty slot in the list is skipped.
    const districts = places.districts.filter(one => one?.provinceId === province.id);
    pick('Chọn quận / huyện', districts, district, chosen => change('district', chosen));
  }

  function confirm() {
    const found = errorsOf(fields);
    setErrors(found);
    // errorsOf already reports a missing province or district; testing them again lets the
    // compiler treat both as present in the request below.
    if (!province || !district || Object.values(found).some(Boolean)) return;

    const phone = plainPhone(fields.phone);
    // Looked up while the modal is still open, because onSubmitLead is handed the opener once the
    // modal is being closed.
    const opener = host.openerOf(componentId);
    const daysLeft = numberOfDayLeft ?? 0;
    const traits = {
      user_day: String(daysLeft > 0 ? FREE_DAYS - daysLeft : -1),
      user_phone: phone,
      course_id: String(courseId),
      status: String(courseStatus),
    };
    logUserInfo(FIREBASE_LOG_EVENT.submitLeadModalButtonClick, traits);
    setIsLoading(true);
    // Stored before the request goes out, so the input is there whichever way sending ends. It is
    // kept as typed, not with the plain phone.
    replaceUnsent(FORM, fields);
    Keyboard.dismiss();
    dispatch(
      submitCourseSaleLead.request({
        phone,
        saleInfo,
        address: {
          address,
          districtId: district.id,
          districtName: district.name,
          provinceId: province.id,
          provinceName: province.name,
        },
        // The kept copy goes first, so the next opening doesn't bring back a lead that was already
        // sent. The same traits as at the press are logged again, with the container added.
        callbackSuccess() {
          takeUnsent(FORM);
          logUserInfo(FIREBASE_LOG_EVENT.courseLeadSubmit, {
            ...traits,
            item_container: 'modal_course_submit_lead',
          });
          dispatch(setDeliveryAddress.request({province, district}));
          closeModal(componentId, () => onSubmitLead?.(opener, true));
        },
        // The copy is left in place here, and the first state of the next form is read from it.
        callbackError: error => closeModal(componentId, () => onSubmitLead?.(opener, false, error)),
      }),
    );
  }

  return {fields, errors, isLoading, change, pickProvince, pickDistrict, confirm};
}
