import {type MutationOptions, useQueryClient} from '@tanstack/react-query';

/**
 * Sends changes as `useMutation` does, but doesn't follow how they go. The cards of a list need that:
 * one that gets another post to show would be drawn a second time for each mutation it follows.
 */
export function useSend<Answer, Change, Saved>(
  options: MutationOptions<Answer, Error, Change, Saved>,
) {
  const client = useQueryClient();
  return (change: Change) => {
    const mutation = client.getMutationCache().build(client, options);
    mutation.execute(change).catch(() => {});
  };
}
