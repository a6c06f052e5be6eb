import {useMemo} from 'react';
import {StyleSheet} from 'react-native';
import {shownBirthday} from '@/api/family/birthdays';
import type {NewbornTopic} from '@/api/family/records';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {ScrollableTabBar} from '@/components/elements/ScrollableTabBar';
import {askForBaby} from '@/components/family/useBabyPhoto';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {LoadFailed, LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {HOME_EC_BOX_NAME} from '@/config/constants/analytics';
import {LIST_ICON_ASSISTANT} from '@/config/constants/images';
import {requireLogin} from '@/navigation';
import {Colors} from '@/theme';
import {ListPostAssistant, type PostSection} from '../Assistant/ListPostAssistant';
import {openComposer} from '../Assistant/posts';
import {LoadingCard} from '../Assistant/WeekCard';
import {WeekTab} from '../Assistant/WeekTab';
import {type TabProps, WeekTabs} from '../Assistant/WeekTabs';
import {NewBornInfo} from './NewBornInfo';
import {useAssistantCommunityPosts} from './useAssistantCommunityPosts';
import {useNewbornWeek} from './useNewbornWeek';

const PEACH = [Colors.orange200, Colors.orange300] as const;

const SHARED_IN = {
  group: {id: 2, name: 'Hội nuôi con dưới 1 tuổi', type: 1},
  topic: {id: 1022, name: 'Tâm sự sau sinh'},
};

const ItemTabNewBorn = ({item: {month, week}, isActiveTab}: TabProps<NewbornTopic>) => (
  <WeekTab
    title={month ? `${month} Tháng` : undefined}
    subtitle={`Tuần ${week ?? ''}`}
    isActiveTab={isActiveTab}
    picture={LIST_ICON_ASSISTANT.item_day}
  />
);

const share = () => requireLogin(() => openComposer(SHARED_IN));

/** Follows the youngest child through its first year, by month, week and day. */
export function NewbornAssistant() {
  const week = useNewbornWeek();
  const {knowledgePosts, clubId} = week;
  const [communityPosts, retryCommunity] = useAssistantCommunityPosts(clubId);
  const retryPosts = useLatestCallback(week.retryPosts);
  const birthday = shownBirthday(week.birthday);

  const sections = useMemo((): PostSection[] => {
    const knowledge = {
      listData: knowledgePosts,
      onRetry: retryPosts,
      boxName: HOME_EC_BOX_NAME.infancyAssistantKnowledge,
    };
    const community = {
      title: 'CHIA SẺ TỪ CỘNG ĐỒNG',
      listData: communityPosts,
      onRetry: retryCommunity,
      isShowEmpty: true,
      listName: 'Group',
      boxName: HOME_EC_BOX_NAME.infancyAssistantCommunity,
    };
    return clubId ? [knowledge, community] : [knowledge];
  }, [knowledgePosts, communityPosts, clubId, retryPosts, retryCommunity]);

  if (week.isFirstLoading) return <ProgressBar />;
  if (week.hasFailed && week.isUnknown) {
    return week.isRefreshing ? <ProgressBar /> : <LoadFailed onRetry={week.refresh} />;
  }
  return (
    <ListPostAssistant
      header={
        <>
          {week.hasFailed && <LoadFailedRow onRetry={week.refresh} />}
          <WeekTabs
            data={week.weekTopics}
            activeTabIndex={week.activeWeekIndex}
            onChangeTab={week.onChangeWeek}
            Tab={ItemTabNewBorn}
            colors={PEACH}
          />
          {week.isLoadingInfo ? (
            <LoadingCard />
          ) : week.hasWeekFailed ? (
            <LoadFailedRow onRetry={week.retryWeek} />
          ) : (
            <>
              <NewBornInfo
                dataNewBorn={week.babyInfo}
                birthday={birthday}
                onPress={birthday ? share : askForBaby}
                onPressUpdate={askForBaby}
              />
              <ScrollableTabBar
                data={week.dayTabs}
                activeTabIndex={week.activeDayIndex}
                onChangeTab={(_tab, index) => week.onChangeDay(index)}
                style={styles.days}
              />
            </>
          )}
        </>
      }
      // One row says that the week could not be read, and reads its posts again too.
      sections={
        week.hasFailed || week.hasWeekFailed ? sections.filter(({listData}) => listData) : sections
      }
      isRefreshing={week.isRefreshing}
      onRefresh={week.refresh}
    />
  );
}

const styles = StyleSheet.create({
  days: {paddingHorizontal: 4, borderBottomWidth: 1, borderBottomColor: Colors.black200},
});
