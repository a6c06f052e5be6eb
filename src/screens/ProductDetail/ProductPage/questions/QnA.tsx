// The questions about a product, two more at a time. They are posts, and their answers comments.
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {Id} from '@/api/records';
import {productQuestionsQuery} from '@/api/shop/productQueries';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {usePagedQuery} from '@/components/lists/usePagedQuery';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {ButtonSeeMore} from '@/components/products/parts/ButtonSeeMore';
import {type Engaging, section} from '../section';
import {Form} from './Form';
import {QuestionItem} from './QuestionItem';

/**
 * Has three faces: a bar during the first load, a retry row in place of the form when nothing is
 * known, and otherwise the form above the questions. Below them stands either a progress bar or
 * the button for more, until the list has ended.
 */
export const QnA = memo(function QnA({id, logEngagementEvent}: Engaging & {id: Id}) {
  const list = usePagedQuery(productQuestionsQuery(id));
  if (list.isLoading) return <ProgressBar style={[section.box, styles.loading]} />;
  // An empty list that has ended is a real answer, no questions yet, and still offers the form.
  // Empty without an end means that loading gave no result. Questions already loaded stay visible
  // when a later page fails.
  const isUnknown = list.items.length === 0 && !list.hasEnded;

  function loadMore() {
    logEngagementEvent('Loading more QnA');
    list.loadMore();
  }

  return (
    <View style={section.box}>
      <View style={styles.content}>
        <Text role="heading" style={section.title}>
          {'Hỏi đáp - Tư vấn '}
        </Text>
        {isUnknown ? (
          <LoadFailedRow onRetry={list.retry} />
        ) : (
          <Form product={id} logEngagementEvent={logEngagementEvent} />
        )}
        {list.items.map(post => (
          <QuestionItem key={post.id} post={post} logEngagementEvent={logEngagementEvent} />
        ))}
      </View>
      {list.isLoadingMore && <ProgressBar style={styles.loadingMore} />}
      {!isUnknown && !list.isLoadingMore && !list.hasEnded && (
        <ButtonSeeMore label="Xem tất cả câu hỏi" onPressSeeMore={loadMore} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  content: {gap: 12, padding: 12},
  loading: {height: 120},
  loadingMore: {height: 44},
});
