import {type MutationOptions, useQueryClient} from '@tanstack/react-query';
import {forThisUser} from '@/session/owner';

/**
 * Sends changes as `useMutation` does, but doesn't follow how they go. The cards of a list need that:
 * one that gets another post to show would be drawn a second time for each mutation it follows.
 * A further attempt is made only for the user who began it.
 */
export function useSend<Answer, Change, Saved>({
  mutationFn,
  ...options
}: MutationOptions<Answer, Error, Change, Saved>) {
  const client = useQueryClient();
  return (change: Change) => {
    const run = forThisUser();
    const mutation = client.getMutationCache().build(client, {
      ...options,
      mutationFn:
        mutationFn && ((...args: Parameters<typeof mutationFn>) => run(() => mutationFn(...args))),
    });
    mutation.execute(change).catch(() => {});
  };
}
