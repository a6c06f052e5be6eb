/*
 * Builds the tabs of a class and turns a press into the action kept with that tab. The first
 * scrolls the posts through the caller, the others open titled screens, and the last exists only
 * for courses that have a plan.
 */
import type {Id} from '@/api/records';
import {EvenTabBar} from '@/components/lists/TabPages/EvenTabBar';
import {FULL_PREGNANCY_COURSE_ID, INFANCY_COURSE_IDS} from '@/config/constants/courses';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {scale} from '@/utils/scaling';

const COURSES_WITH_PLAN = [FULL_PREGNANCY_COURSE_ID, ...INFANCY_COURSE_IDS];

type ClassProfileTabBarProps = {classId: Id; courseId?: number; onPressPosts: () => void};

/** The first tab stays selected: the others open screens of their own. */
export function ClassProfileTabBar({classId, courseId = 0, onPressPosts}: ClassProfileTabBarProps) {
  // Title and action share one entry, so a tab can be added or moved without a separate table of
  // indexes.
  const tabs = [
    {title: 'Bài viết', open: onPressPosts},
    {title: 'Thành viên', open: () => openTitled(Screens.ClassMembers, 'Học viên', {classId})},
  ];
  // A class without a course is looked up as 0.
  if (COURSES_WITH_PLAN.includes(courseId)) {
    tabs.push({
      title: 'Bài học',
      open: () => openTitled(Screens.ClassPlan, 'Lộ trình', {courseId}),
    });
  }
  return (
    <EvenTabBar
      tabs={tabs}
      index={0}
      select={index => tabs[index]?.open()}
      color={Colors.ink900}
      underlineWidth={scale(78)}
    />
  );
}
