/**
 * Messages go up as plain text; parsing is left to `onMessage`.
 */
export type ChallengePageProps = {address: string; onMessage: (text: string) => void};
