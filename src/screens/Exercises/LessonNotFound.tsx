import {Deleted} from '@/components/placeholders/Deleted';

export const LessonNotFound = ({onBack}: {onBack: () => void}) => (
  <Deleted title="Không tìm thấy thông tin bài học!" content="" onPressBack={onBack} />
);
