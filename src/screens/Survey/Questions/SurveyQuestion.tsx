import {type Ref, useImperativeHandle, useState} from 'react';
import {Keyboard, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {listOf} from '@/api/records';
import {CustomerServices} from '@/components/course/CustomerServices';
import {OrangeButton} from '@/components/course/exercises/OrangeButton';
import {EmptyList} from '@/components/elements/EmptyList';
import {ScrollableTabBar} from '@/components/elements/ScrollableTabBar';
import {useAndroidBackHandler} from '@/components/hooks/useAndroidBackHandler';
import {TabPages} from '@/components/lists/TabPages';
import {BUTTON_BACK_SCREEN_SURVEY_QUESTION} from '@/config/constants/navigation';
import {EXERCISE} from '@/config/constants/practices';
import {pushModal, type ScreenProps} from '@/navigation';
import {useNavigationButtonPressed} from '@/navigation/hooks';
import {Screens} from '@/navigation/Screens';
import {showWhenFree} from '@/navigation/showWhenFree';
import {host} from '@/platform/navigation';
import {Colors, Typography, theme} from '@/theme';
import type {HostedPage} from '../Host/CheckingExerciseV2';
import {submitAndLeave} from '../submission';
import {createAnswerSheet} from './answerSheet';
import {ItemListQuestion} from './ItemListQuestion';

type SurveyQuestionProps = ScreenProps<typeof Screens.SurveyQuestion> & {ref?: Ref<HostedPage>};

/** The health survey, one question on each page. */
export function SurveyQuestion({componentId, exerciseId = 0, questions, ref}: SurveyQuestionProps) {
  const {bottom} = useSafeAreaInsets();
  const [pages] = useState(() =>
    listOf(questions).map((question, index) => ({
      key: `${index}`,
      title: `${index + 1}`,
      question,
    })),
  );
  const [sheet] = useState(() => createAnswerSheet(exerciseId));
  const [page, setPage] = useState(0);
  const isLast = page === pages.length - 1;

  function turnTo(index: number) {
    Keyboard.dismiss();
    setPage(index);
    sheet.postPending();
  }

  async function complete() {
    Keyboard.dismiss();
    const opener = host.openerOf(componentId);
    const exercise = {id: exerciseId, type: EXERCISE.SurveyQuestion};
    if (await submitAndLeave(componentId, exercise, sheet.all(), sheet.settled())) {
      sheet.onTaken();
      showWhenFree(opener, Screens.ModalDoneSurveyQuestion);
    }
  }

  function onPressBack() {
    Keyboard.dismiss();
    pushModal(Screens.ModalBackSurveyQuestion, {
      componentIdParent: componentId,
      callbackSubmitOneAnswer: sheet.postPending,
    });
    return true;
  }

  useImperativeHandle(ref, () => ({onPressBack}));
  useAndroidBackHandler(onPressBack, componentId);
  useNavigationButtonPressed(({buttonId}) => {
    if (buttonId === BUTTON_BACK_SCREEN_SURVEY_QUESTION) onPressBack();
  }, componentId);

  return (
    <View style={styles.screen}>
      {pages.length === 0 ? (
        <EmptyList label="Bài khảo sát chưa có" />
      ) : (
        <>
          <TabPages
            tabs={pages}
            index={page}
            onIndexChange={turnTo}
            renderTabBar={() => (
              <ScrollableTabBar
                data={pages}
                activeTabIndex={page}
                onChangeTab={(_page, index) => turnTo(index)}
                showActiveUnderline={false}
                style={styles.tabBar}
                tabsContainerStyle={styles.tabs}
                tabStyle={styles.tab}
                activeTabStyle={[styles.tab, styles.currentTab]}
                textStyle={styles.number}
                activeTextStyle={styles.currentNumber}
              />
            )}
            renderPage={({question}, {isInView}) => (
              <ItemListQuestion
                question={question}
                initialAnswer={sheet.initialAnswerOf(question.id)}
                isInView={isInView}
                callBackAnswer={sheet.answer}
              />
            )}
          />
          <View style={[styles.footer, {paddingBottom: bottom + 10}]}>
            <OrangeButton
              label={isLast ? 'HOÀN THÀNH' : 'TIẾP TỤC'}
              onPress={isLast ? complete : () => turnTo(page + 1)}
              style={styles.next}
            />
          </View>
        </>
      )}
      <CustomerServices exerciseId={exerciseId} styleSticker={styles.sticker} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.gray6},
  tabBar: {height: 64},
  tabs: {gap: 10, paddingHorizontal: 16, alignItems: 'center'},
  tab: {width: 40, height: 40, borderRadius: 8, backgroundColor: Colors.white500},
  currentTab: {backgroundColor: theme.PRIMARY_COLOR},
  number: {...Typography['16m'], color: '#6B778C'},
  currentNumber: {...Typography['16b'], color: Colors.white500},
  footer: {paddingTop: 10, paddingHorizontal: 16, backgroundColor: Colors.white500},
  next: {height: 48},
  sticker: {bottom: 80},
});
