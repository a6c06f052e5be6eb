// The rules of a video lesson.
import type {LessonPost} from '@/api/courses/records';
import type {Watched} from '@/components/video/ContextVideo/WatchClock';

const ENOUGH_PERCENT = 70;
/** A video that was left this close to its end starts from the beginning. */
const LAST_SECONDS = 5;

export function resumePosition(video: LessonPost['video']): number {
  const position = video?.position ?? 0;
  return position < (video?.duration ?? 0) - LAST_SECONDS ? position : 0;
}

export const percentWatched = ({duration, videoDuration}: Watched) =>
  Math.min(100, Math.round((duration * 100) / (videoDuration || 1)));

/** The time watched counts, not the place reached: skipping ahead completes nothing. */
export const isWatchedEnough = (watched: Watched) =>
  watched.videoDuration > 0 && percentWatched(watched) >= ENOUGH_PERCENT;

const REFUSALS = new Map([
  ['Invalid User ID', 'Tên người dùng đặt sai quy định, xin hãy sửa lại tên tài khoản của bạn!'],
  ['Invalid Video ID', 'Video bị lỗi hoặc đã bị gỡ bỏ!'],
  ['Fatal 1', 'Thông tin user hoặc video không tồn tại!'],
  [
    'Fatal 2',
    'Khoá học của bạn đã được chuyển cho user khác, hiện bạn không thể học tiếp trên tài khoản này!',
  ],
  ['Trial', 'Bạn chưa có quyền học thử video này!'],
  ['Payment code not found', 'Bạn chưa mua hoặc chưa đăng ký học thử khoá học này!'],
  ['Permission denied!', 'Bạn đã hết hạn học thử hoặc không thể học thử bài học này!'],
]);

/** Why the service gives no address to play, in the user's words. */
export const playFailureText = (code: unknown) =>
  REFUSALS.get(String(code)) ?? 'Không tải được bài học. Vui lòng thử lại sau!';
