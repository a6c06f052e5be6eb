/*
 * Asks for a due date and stores it by one of two paths, chosen when the user saves. A user's date
 * goes to the service, and the screens are then told through the bus, the store and
 * `onPressPickDay`. A guest's date goes into the store and serves to work out the pregnancy
 * locally. Either path must finish before the sheet closes.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import {toSent} from '@/api/family/birthdays';
import {ItemPickDate} from '@/components/elements/ItemPickDate';
import {closeModal} from '@/components/modals/closeModal';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {LIST_ICON_ASSISTANT} from '@/config/constants/images';
import {isGuest, type ScreenProps} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {showWhenFree} from '@/navigation/showWhenFree';
import {host} from '@/platform/navigation';
import {PUBSUB_TOPIC, publish} from '@/session/bus';
import type {AppDispatch} from '@/store';
import {setDateOfBirthPregnant} from '@/store/family/actions';
import {getDataKnowledge, getInfoPregnant, getInfoPregnantFromLocal} from '@/store/family/reads';
import {saveDueDate} from '@/store/family/saving';
import {Colors, Typography} from '@/theme';
import {toShown, WINDOWS} from '../dates';
import {useSaving} from '../useSaving';
import {DateSheet} from './DateSheet';

const TITLE = 'Chức năng tính ngày dự sinh';
const LABEL = 'Nhập ngày dự sinh do bác sỹ cung cấp:';

/**
 * Nobody waits for the event, and its failure is swallowed here, so that logging can neither stop
 * a save nor leave an unhandled rejection.
 */
const logDate = (date: string) =>
  logUserInfo(FIREBASE_LOG_EVENT.updatePregnancyDate, {date}).catch(() => {});

/** Saves the due date of a user; a guest gets a preview of her week, which stays on the device. */
export function ModalInputDateTime({
  componentId,
  dueDateNow,
  onPressPickDay,
}: ScreenProps<typeof Screens.ModalInputDatetime>) {
  const dispatch = useDispatch<AppDispatch>();
  // `dueDateNow` only fills the first value; a later change of the prop does not replace what was
  // picked.
  const [date, setDate] = useState(toShown(dueDateNow));

  // The path of a signed-in user. If `saveDueDate` rejects, nothing below it runs: no update is
  // published, no congratulation shown, and the sheet stays open.
  async function saveAtService() {
    logDate(toSent(date));
    // Looked up before the wait, while this sheet is surely still there to have an opener.
    const opener = host.openerOf(componentId);
    const pregnancy = await saveDueDate(dispatch, date);
    publish(PUBSUB_TOPIC.PREGNANT_UPDATED);
    // Only a first due date is celebrated; one that replaces `dueDateNow` is not. The call is not
    // awaited, so the closing of the sheet does not wait for it.
    if (!dueDateNow) showWhenFree(opener, Screens.ModalPregnantFirstUpdateInfo);
    // The date can be saved and still bring no pregnancy back; then the tab and the stored date
    // are left alone. Without an assistance id the topic falls back to 1.
    if (pregnancy) {
      onPressPickDay?.(pregnancy.assistance?.id ?? 1);
      dispatch(setDateOfBirthPregnant(toShown(pregnancy.dueDate)));
    }
    // The assistant's card shows the due date of its own record.
    dispatch(getInfoPregnant());
  }

  // The path of a guest. The store gets the date first, then the pregnancy is worked out from it,
  // and the callback selects its topic and loads that topic's knowledge.
  function preview() {
    logDate(date);
    dispatch(setDateOfBirthPregnant(date));
    // Returned so that `save` can await it before closing.
    return dispatch(
      getInfoPregnantFromLocal(date, ({pregnancyInfo}) => {
        const topicId = pregnancyInfo?.assistance?.id ?? 1;
        onPressPickDay?.(topicId);
        dispatch(getDataKnowledge(topicId));
      }),
    );
  }

  // Closing comes last, so a failed save leaves the sheet and the picked date in place for another
  // try.
  const {isSaving, save} = useSaving(async () => {
    await (isGuest() ? preview() : saveAtService());
    await closeModal(componentId);
  }, 'Cập nhật thất bại!');

  // The picker is locked while saving, so the date on show remains the one being sent.
  return (
    <DateSheet
      componentId={componentId}
      label={TITLE}
      picture={LIST_ICON_ASSISTANT.avatar_assistant}
      canSave={Boolean(date)}
      isSaving={isSaving}
      onSave={save}
    >
      <Text role="heading" style={styles.title}>
        {TITLE}
      </Text>
      <Text style={styles.text}>{LABEL}</Text>
      <ItemPickDate
        aria-label={LABEL}
        value={date}
        getDate={setDate}
        datesNow={WINDOWS.dueDate}
        disabled={isSaving}
      />
      <View style={[styles.result, date ? styles.shown : null]}>
        {date ? (
          <Text style={styles.text}>
            Ngày dự sinh của mẹ <Text style={styles.date}>{date}</Text>
          </Text>
        ) : null}
      </View>
    </DateSheet>
  );
}

/**
 * `result` has a fixed height even when empty, so the sheet does not grow when a date is picked.
 */
const styles = StyleSheet.create({
  title: {...Typography['16b'], textAlign: 'center', color: Colors.ink900},
  text: {...Typography['14r'], textAlign: 'center', color: Colors.ink900},
  result: {height: 44, justifyContent: 'center', borderRadius: 8},
  shown: {backgroundColor: Colors.primaryB50},
  date: {...Typography['14b'], color: Colors.primaryB500},
});
