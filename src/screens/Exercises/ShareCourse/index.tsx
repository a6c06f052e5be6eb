/*
 * Wraps the card for a result in the form that posts it. The course id from the container info
 * leads to the topic, product and group that the form needs, and the share type selects the card.
 */
import {logUserInfo} from '@/analytics/events';
import {ShareForm} from '@/components/course/ShareForm';
import {useCourseInUse} from '@/components/course/useCourseInUse';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import type {ScreenProps} from '@/navigation/params';
import {popScreen} from '@/navigation/popScreen';
import type {Screens} from '@/navigation/Screens';
import {renderShareComponent} from './cards';

/** Shares a result in the group of its course. */
export function ShareCourse(props: ScreenProps<typeof Screens.ShareCourse>) {
  const {componentId, shareType, shareData, exerciseContainerInfo} = props;
  const {topic, productId, groupId} = useCourseInUse(exerciseContainerInfo?.courseId);

  // Logged before the screen is popped, so a share counts even if the user is no longer here.
  function onShared() {
    logUserInfo(FIREBASE_LOG_EVENT.statsShareSubmit, {
      share_type: shareType,
      ...exerciseContainerInfo,
    });
    // It fails when the user has left during the upload.
    popScreen(componentId);
  }

  // Missing data becomes an empty object; the cards have a fallback for the fields they read, so
  // they show zeros.
  return (
    <ShareForm topic={topic} productId={productId} groupId={groupId} onShared={onShared}>
      {renderShareComponent(shareType, shareData ?? {})}
    </ShareForm>
  );
}
