import type {ListRenderItem} from '@shopify/flash-list';
import {memo, useRef} from 'react';
import {CreateButton} from '@/components/feed/CreateButton';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {ImageViewerModal, type ImageViewerModalHandle} from '@/components/images/ImageViewerModal';
import {useImageRatio} from '@/components/images/useImageRatio';
import {CONTENT_TYPES} from '@/config/constants/content';
import {type DisplayedRow, isPost} from './displayedRows';
import {ExpertBanner} from './ExpertBanner';
import {FeedList} from './FeedList';
import {FeedPost} from './FeedPost';
import {openEditor} from './openEditor';
import {EXPERTS} from './tabIndex';
import {useExperts} from './useExperts';
import {useImpressions} from './useImpressions';

const FEED = {tabName: 'Hỏi chuyên gia', rowsAbove: 0};

const renderItem: ListRenderItem<DisplayedRow> = ({item, index}) =>
  isPost(item) ? <FeedPost row={item} index={index} /> : null;

/** The questions to the experts. Who has no course is offered one before she may ask. */
export const FeeCourse = memo(function FeeCourse({componentId}: {componentId: string}) {
  const {pairs} = useImpressions(FEED);
  const {expertBanner, hasCourses, isLoaded, ...feed} = useExperts();
  const popup = useRef<ImageViewerModalHandle>(null);
  const aspectRatio = useImageRatio(expertBanner?.popupBanner);

  const create = usePressDebounce(() => {
    if (!hasCourses && expertBanner?.popupBanner) popup.current?.show();
    else openEditor(CONTENT_TYPES.question);
  });

  return (
    <>
      <FeedList
        componentId={componentId}
        tab={EXPERTS}
        feed={feed}
        viewabilityPairs={pairs}
        renderItem={renderItem}
        header={
          !hasCourses && expertBanner?.banner ? (
            <ExpertBanner image={expertBanner.banner} ldpUrl={expertBanner.ldpUrl} />
          ) : null
        }
      />
      {isLoaded && (
        <>
          <CreateButton onPress={create} />
          <ImageViewerModal ref={popup} data={expertBanner} dimensions={{aspectRatio}} />
        </>
      )}
    </>
  );
});
