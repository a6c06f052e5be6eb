import {useMemo} from 'react';
import type {PregnancyTopic} from '@/api/family/records';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {LoadFailed, LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {HOME_EC_BOX_NAME} from '@/config/constants/analytics';
import {pushModal, requireLogin} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {ListPostAssistant, type PostSection} from '../Assistant/ListPostAssistant';
import {openComposer} from '../Assistant/posts';
import {LoadingCard} from '../Assistant/WeekCard';
import {WeekTab} from '../Assistant/WeekTab';
import {type TabProps, WeekTabs} from '../Assistant/WeekTabs';
import {PregnantInfo} from './PregnantInfo';
import {usePregnancyWeek} from './usePregnancyWeek';

const PINK = [Colors.primaryB100, Colors.primaryB200] as const;

const SHARED_IN = {
  group: {id: 1, name: 'Hội mang thai', isJoin: 1, type: 0},
  topic: {id: 1012, name: 'Tâm sự mẹ bầu', desc: 'Tâm sự mẹ bầu'},
};

/** A tab counts the weeks that are complete. */
const ItemTabPregnant = ({item: {week, day}, isActiveTab}: TabProps<PregnancyTopic>) => (
  <WeekTab
    title={`${(week ?? 1) - 1} tuần`}
    subtitle={`${day ?? 0} ngày`}
    isActiveTab={isActiveTab}
  />
);

/** Walks an expecting mother through her pregnancy, week by week. */
export function PregnantAssistant() {
  const week = usePregnancyWeek();
  const {dueDate, isLoading, hasFailed, hasTabFailed, dataKnowledge, dataGroupPost} = week;
  const retryPosts = useLatestCallback(week.retryPosts);

  const sections = useMemo(
    (): PostSection[] => [
      {
        title: 'Kiến thức thai kỳ',
        listData: dataKnowledge,
        onRetry: retryPosts,
        boxName: HOME_EC_BOX_NAME.pregnancyAssistantKnowledge,
      },
      {
        title: 'Chia sẻ từ cộng đồng',
        listData: dataGroupPost,
        onRetry: retryPosts,
        isShowEmpty: true,
        boxName: HOME_EC_BOX_NAME.pregnancyAssistantCommunity,
      },
    ],
    [dataKnowledge, dataGroupPost, retryPosts],
  );

  const onPressUpdateBirthDay = () =>
    pushModal(Screens.ModalInputDatetime, {
      onPressPickDay: week.onChangeTab,
      dueDateNow: dueDate,
    }).catch(() => {});
  const onPressShare = () =>
    requireLogin(() => (dueDate ? openComposer(SHARED_IN) : onPressUpdateBirthDay()));

  if (week.isLoadingFirstOpen) return <ProgressBar />;
  if (hasFailed && week.isUnknown) {
    return week.isRefresh ? <ProgressBar /> : <LoadFailed onRetry={week.refreshAssistant} />;
  }
  // One row says that the week could not be read, and reads its posts again too.
  const shownSections =
    hasFailed || hasTabFailed ? sections.filter(({listData}) => listData) : sections;
  return (
    <ListPostAssistant
      header={
        <>
          {hasFailed && <LoadFailedRow onRetry={week.refreshAssistant} />}
          <WeekTabs
            data={week.topics}
            activeTabIndex={week.activeTabIndex}
            onChangeTab={week.onChangeTab}
            Tab={ItemTabPregnant}
            colors={PINK}
          />
          {isLoading ? (
            <LoadingCard />
          ) : hasTabFailed ? (
            <LoadFailedRow onRetry={week.retryTab} />
          ) : (
            <PregnantInfo
              dataPregnant={week.dataPregnant}
              isOwnWeek={week.isOwnWeek}
              dueDate={dueDate}
              onPress={onPressShare}
              onPressUpdateBirthDay={onPressUpdateBirthDay}
            />
          )}
        </>
      }
      sections={isLoading ? [] : shownSections}
      isRefreshing={week.isRefresh}
      onRefresh={week.refreshAssistant}
    />
  );
}
