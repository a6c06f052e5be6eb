import {act} from '@testing-library/react';
import {logUserInfo} from '@/analytics/events';
import type {getPracticeLesson} from '@/store/practice/actions';
import {renderScreen} from '@/testing/renderScreen';
import {Knowledge} from './Knowledge';

jest.mock('@/analytics/events', () => ({logUserInfo: jest.fn(async () => {})}));
jest.mock('@/navigation/guards', () => ({isLogin: () => true}));
jest.mock('@/components/video/ContextVideo', () => ({
  ContextVideo: class extends require('react').Component {
    state = {currentTime: 30, duration: 90};
    watched = 20;
    componentDidMount() {
      this.props.clock.length = 90;
      this.props.clock.start();
    }
    getPlayableParams = () => ({duration: this.watched, videoDuration: 90, lastPosition: 30});
    resetPlayableTimer = () => (this.watched = 0);
    render = () => null;
  },
}));

const lesson = {id: 4, unitId: 0, post: {id: 9, video: {id: 1}}, course: {id: 71, vemaloId: 7100}};

it('loads when it comes into view, reports each watched second once, and completes nothing', async () => {
  const page = {practice: {id: 7}, courseId: 71, onPressNext() {}};
  const clock = jest.spyOn(Date, 'now').mockReturnValue(0);
  const {dispatched, rerender} = renderScreen(<Knowledge {...page} active={false} />, {
    state: {courses: {watched: {9: {duration: 50, videoDuration: 90}}}},
  });
  const sent = (name: string) => dispatched.filter(({type}) => type.endsWith(name));
  expect(dispatched).toEqual([]);

  rerender(<Knowledge {...page} active />);
  const [asked] = sent('PRACTICE_LESSON') as ReturnType<typeof getPracticeLesson<object>>[];
  await act(async () => asked?.payload.callback?.(lesson));
  expect(sent('UPDATE_WATCHING_VIDEO_TIME')).toEqual([]);
  clock.mockReturnValue(20_000);
  for (const active of [false, true, false]) rerender(<Knowledge {...page} active={active} />);

  expect(sent('UPDATE_WATCHING_VIDEO_TIME').map(({params}) => params)).toEqual([
    {courseId: 71, postId: 9, duration: 20, videoDuration: 90, lastPosition: 30},
  ]);
  expect(logUserInfo).toHaveBeenCalledWith('practice_knowledge_video_update_time', {
    course_id: '71',
    lesson_id: '4',
    unit_id: '',
    percent_complete: '33',
  });
  expect(sent('SET_COMPLETE_PRACTICE')).toEqual([]);
});
