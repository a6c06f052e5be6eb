import {Deleted} from '@/components/placeholders/Deleted';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import type {LessonLoad} from './useLesson';

/** A lesson is called gone only when the service has said so. */
export const LessonMissing = ({load, onBack}: {load: LessonLoad; onBack: () => void}) =>
  load.state === 'unanswered' ? (
    <LoadFailed onRetry={load.retry} onBack={onBack} />
  ) : (
    <Deleted
      title="Không tìm thấy nội dung bài học"
      content="Bài học không tồn tại hoặc đã bị xoá!"
      onPressBack={onBack}
    />
  );
