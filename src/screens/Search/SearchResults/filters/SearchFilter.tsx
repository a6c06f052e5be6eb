// The filters over the found posts, and how many there are. Every tap is reported at once.
import {StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {listOf} from '@/api/records';
import type {PostFilterSet} from '@/api/search/records';
import {useLoaded} from '@/components/hooks/useLoaded';
import {askWorker} from '@/store/askWorker';
import {getSearchPostFilter, getSearchPostFilterByTopicId} from '@/store/search/actions';
import {Colors, Typography} from '@/theme';
import {SearchSourceFilter, SearchStageFilter} from './chipFilters';
import {SearchTopicFilter} from './SearchTopicFilter';

type SearchFilterProps = {
  /** The filters are those of this topic, or else those of the text. */
  topicId?: number;
  /**
   * Empty means that there is nothing to ask for yet, unless a topic is given.
   */
  searchText: string;
  /**
   * The line with the count is left out at 0.
   */
  numberOfPosts: number;
  onPressTopicFilter: (topicIds: number[]) => void;
  /**
   * Carries the values along with the stage, so both change in one report.
   */
  onPressStageFilter: (stageId: number, valueIds: number[]) => void;
  onPressValueFilter: (valueIds: number[]) => void;
  onPressSourceFilter: (sourceId: number) => void;
};

/**
 * Loads the filters itself but keeps no choice: the four handlers gathered in `reports` pass each
 * tap up to the owner of the search.
 */
export function SearchFilter({
  topicId = 0,
  searchText,
  numberOfPosts,
  ...reports
}: SearchFilterProps) {
  const dispatch = useDispatch();
  async function load(): Promise<PostFilterSet> {
    // Without a topic or a text no request is sent, and the empty set leaves the three filters
    // without data.
    if (!(topicId > 0) && !searchText) return {};
    // A topic wins over the text: with topic 12 and the text 'ngủ', the filters of topic 12 are
    // requested and the text is not sent.
    return askWorker(callbacks =>
      dispatch(
        topicId > 0
          ? getSearchPostFilterByTopicId.request({topicId, ...callbacks})
          : getSearchPostFilter.request({search: searchText, ...callbacks}),
      ),
    );
  }
  // The key names what was loaded, such as '12 ngủ', or '0 ngủ' without a topic, so a change of
  // either part loads again. Until an answer is there, the empty object lets the three lists be
  // read without a check.
  const {topics, stages, sources} = useLoaded(load, `${topicId} ${searchText}`).data ?? {};

  return (
    <View>
      <SearchTopicFilter data={listOf(topics)} onPressFilterItem={reports.onPressTopicFilter} />
      <SearchStageFilter
        data={listOf(stages)}
        onPressStageItem={reports.onPressStageFilter}
        onPressValueItem={reports.onPressValueFilter}
      />
      <SearchSourceFilter data={listOf(sources)} onPressFilterItem={reports.onPressSourceFilter} />
      {numberOfPosts > 0 && (
        <Text style={styles.band}>
          Tìm thấy <Text style={styles.count}>{numberOfPosts} bài viết</Text>
        </Text>
      )}
    </View>
  );
}

/**
 * The count is nested in the band's text, so it inherits what its own style does not set.
 */
const styles = StyleSheet.create({
  band: {
    ...Typography['14r'],
    color: Colors.ink400,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: '#F9FAFA',
  },
  count: {...Typography['14m'], color: Colors.ink900},
});
