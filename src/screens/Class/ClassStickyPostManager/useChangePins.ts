import {useQueryClient} from '@tanstack/react-query';
import {classKeys} from '@/api/classes/queries';
import type {PinChange} from '@/api/classes/requests';
import type {ApiResponse} from '@/api/config';
import {showToast} from '@/navigation';
import {whileBusy} from '@/navigation/whileBusy';

/**
 * Sends a change behind the busy box, and resolves with whether it was accepted. The box stays until
 * the pinned posts are read anew, so the class under this screen shows them too.
 */
export function useChangePins(send: (change: PinChange) => Promise<ApiResponse | undefined>) {
  const client = useQueryClient();
  return async (change: PinChange, onAccepted: () => void) => {
    const answer = await whileBusy(async () => {
      const reply = await send(change).catch(() => undefined);
      if (reply?.status !== 1) return reply;
      onAccepted();
      await client.refetchQueries({
        queryKey: classKeys.stickyPosts(change.classId),
        type: 'active',
      });
      return reply;
    });
    if (answer?.status === 1) return true;
    showToast({message: answer?.msg || 'Đã xảy ra lỗi, vui lòng thử lại sau!'});
    return false;
  };
}
