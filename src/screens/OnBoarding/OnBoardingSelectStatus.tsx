/*
 * Asks for a due date or a birthday, saves it and leads to a landing page or to the end of the
 * onboarding. Picking a date also asks for a few words about that stage, which appear below the
 * field. Both ways on, explore and skip, fetch a link and meet in end, but only explore saves
 * anything. The chosen index, the date and the stage's words belong together, so select resets the
 * latter two whenever a choice is pressed.
 */
import {useEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';
import {shownBirthday, toSent} from '@/api/family/birthdays';
import {ActionButton, Button} from '@/components/elements';
import {ItemPickDate} from '@/components/elements/ItemPickDate';
import {NineMoons} from '@/components/feed/NineMoons';
import {PREGNANT_TIME, USER_BEARING_STATUS} from '@/config/constants/users';
import {showToast, whileBusy} from '@/navigation';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {host} from '@/platform/navigation';
import type {RootState} from '@/store';
import {saveDueDate, saveNewChild} from '@/store/family/saving';
import {selectChildren} from '@/store/family/slices';
import {Colors, Typography} from '@/theme';
import {askForLandingLink, finishOnBoarding, openLandingPage} from './ending';
import {StatusChoices} from './StatusChoices';
import {useBearingStatus} from './useBearingStatus';

/**
 * These are positions in STAGES and in the CHOICES of StatusChoices; all three must keep the same
 * order.
 */
const PREGNANT = 0;
const RAISING = 1;
/** The onboarding doesn't ask for the child's sex; the family pages do. */
const BOY = 1;
/**
 * Typed with undefined so that a missing focus can be looked up too; it isn't found, and the index
 * is -1.
 */
const STAGES: (number | undefined)[] = [USER_BEARING_STATUS.pregnancy, USER_BEARING_STATUS.infancy];

/**
 * Functions, so that "today" is the day on which the limits are asked for. A due date lies between
 * now and one pregnancy period ahead, a birthday not after now.
 */
const dueDates = () => ({
  minimumDate: new Date(),
  maximumDate: new Date(Date.now() + PREGNANT_TIME.timeOfPregnancyPeriod),
});
const birthdays = () => ({maximumDate: new Date()});

/** Asks when the child is due or was born, and says a word about that stage. */
export function OnBoardingSelectStatus({
  componentId,
  focus,
}: ScreenProps<typeof Screens.OnBoardingSelectStatusV1>) {
  const dispatch = useDispatch();
  const {version, selectedCategory} = useSelector((state: RootState) => state.onBoarding);
  const children = useSelector(selectChildren);
  // The focus is read on the first render only; after that the user's own choice counts. With -1
  // neither card is marked.
  const [selected, setSelected] = useState(() => STAGES.indexOf(focus));
  const [date, setDate] = useState('');
  const {status, ask, forget} = useBearingStatus();
  const column = useRef<ScrollView>(null);
  const {top, bottom} = useSafeAreaInsets();

  useEffect(() => {
    // The words appear under the date field and may be out of sight, so they are scrolled into
    // view.
    if (status) column.current?.scrollToEnd({animated: true});
  }, [status]);

  const isPregnant = selected === PREGNANT;
  const question = isPregnant ? 'Ngày dự sinh:' : 'Ngày sinh của con:';

  // A due date makes no sense as a birthday, and the words fit only the old stage. Clearing the
  // date also disables the main button until a new one is picked.
  function select(index: number) {
    setDate('');
    forget();
    setSelected(index);
  }

  // The picked text is kept as it is, because saveAndAsk compares it with birthdays in the shown
  // form; only the question about the stage gets the converted date.
  function pickDate(picked: string) {
    const type = isPregnant ? 'pregnancy' : 'infancy';
    logEvent('onboarding_change_status', {version: String(version), type, date: picked});
    setDate(picked);
    ask(type, toSent(picked));
  }

  async function saveAndAsk() {
    // The question comes again after a restart at the page that follows it.
    const isSaved = children.some(({info}) => shownBirthday(info?.birthdate) === date);
    // Saving is awaited before the link is asked for, so a rejected save ends this function here
    // and explore shows its toast. A due date is saved each time, a child only if no birthday in
    // the store reads the same, such as "22/01/2026".
    if (isPregnant) await saveDueDate(dispatch, date);
    else if (selected === RAISING && !isSaved) await saveNewChild(dispatch, date, BOY);
    // There may be no chosen category in the store; then this event is left out.
    if (selectedCategory) {
      const {type} = selectedCategory;
      logEvent('onboarding_select_status', {version: String(version), type});
    }
    // The link becomes the result of whileBusy, which explore passes on to end.
    return askForLandingLink(dispatch, {productLine: 'momAndBabyCare'});
  }

  /** What wasn't saved stays here: the page at the end would fit somebody else. */
  const explore = () =>
    whileBusy(saveAndAsk).then(end, () => showToast({message: 'Cập nhật thất bại!'}));

  // Goes on without saving a date, even if one has been picked; the question for the link carries
  // the skip flag.
  async function skip() {
    logEvent('onboarding_skip_category');
    const question = {productLine: 'momAndBabyCare', skip: true} as const;
    end(await whileBusy(() => askForLandingLink(dispatch, question)));
  }

  // Runs after the busy phase is over. With a link it opens that page; without one it logs the
  // success and finishes the onboarding.
  async function end(link: Awaited<ReturnType<typeof askForLandingLink>>) {
    // An earlier answer may have led her on.
    if (!(await host.whenFree(componentId))) return;
    // The landing page goes first. Otherwise the plain url is used along with its course; if there
    // is no link at all, uri is undefined and the onboarding ends.
    const page = link?.landingPageUrl
      ? {uri: link.landingPageUrl}
      : {uri: link?.url, courseId: link?.courseId};
    if (page.uri) return openLandingPage(componentId, page);
    logEvent('onboarding_success', {version: String(version), type: selectedCategory?.type});
    finishOnBoarding(dispatch);
  }

  // The buttons stand outside the scrolled column, so they stay in view however long the words
  // are.
  return (
    <NineMoons>
      <ScrollView
        ref={column}
        bounces={false}
        style={styles.column}
        contentContainerStyle={[styles.content, {paddingTop: 32 + top}]}
      >
        <Text role="heading" style={styles.title}>
          Bạn đang:
        </Text>
        <StatusChoices selected={selected} onSelect={select} />
        <Text style={styles.question}>{question}</Text>
        <ItemPickDate
          aria-label={question.replace(':', '')}
          value={date}
          getDate={pickDate}
          datesNow={isPregnant ? dueDates : birthdays}
        />
        {status && (
          <View aria-live="polite" style={styles.result}>
            <Text style={styles.resultTitle}>{status.title}</Text>
            <Text style={styles.resultText}>{status.description}</Text>
            <Text style={styles.resultText}>{status.hook}</Text>
          </View>
        )}
      </ScrollView>
      <View style={[styles.footer, {paddingBottom: 16 + bottom}]}>
        <ActionButton
          title="KHÁM PHÁ NGAY"
          disabled={!date}
          onPress={explore}
          style={styles.explore}
        />
        <Button
          aria-label="Chưa có ngày dự sinh"
          icon="ic-chevron-right"
          iconSize={16}
          onPress={skip}
          style={styles.skip}
        >
          <Text style={styles.skipText}>Chưa có ngày dự sinh</Text>
        </Button>
      </View>
    </NineMoons>
  );
}

const styles = StyleSheet.create({
  column: {flex: 1},
  content: {paddingHorizontal: 16, paddingBottom: 16},
  title: {...Typography['24b'], color: Colors.ink900},
  question: {...Typography['16m'], color: Colors.ink900, marginTop: 24, marginBottom: 8},
  result: {marginTop: 24, gap: 8},
  resultTitle: {...Typography['16b'], color: Colors.ink900, textAlign: 'center'},
  resultText: {...Typography['14r'], color: Colors.primaryA500, textAlign: 'center'},
  footer: {paddingHorizontal: 16, paddingTop: 8},
  explore: {marginTop: 0},
  skip: {marginTop: 12, minHeight: 32},
  skipText: {...Typography['14m'], color: Colors.ink900},
});
