// The one scale on which every score of pronunciation is judged.
import {IPA} from '@/config/constants/practices';
import type {PhoneScore, TextScore} from '@/platform/voiceRecognizer/types';
import {getColorByScore} from '@/utils/helpers/display';

export const PASS_MARK = 70;
const FULL_MARK = 100;

/** The verdict is on a whole attempt; the advice and the likeness are on one phone. */
const BANDS = [
  {
    from: 0,
    fill: '#FFECEC',
    verdict: 'Chưa đúng! Bạn cần luyện tập nhiều hơn!',
    advice: 'Chưa đúng! ',
    likeness: 'Gần giống với',
  },
  {
    from: 60,
    fill: '#FFECEC',
    verdict: 'Gần đúng rồi! Tuy nhiên vẫn còn 1 số lỗi sai, hãy luyện tập nhiều hơn nhé!',
    advice: 'Gần đúng rồi! Tuy nhiên vẫn còn 1 số lỗi sai rõ ràng.',
    likeness: 'Gần giống với',
  },
  {
    from: 70,
    fill: '#FFF9EA',
    verdict: 'Khá tốt! Tuy nhiên bạn cần luyện tập nhiều hơn nhé!',
    advice: 'Khá tốt! Tuy nhiên bạn cần luyện tập nhiều hơn nhé!',
    likeness: 'Gần giống với',
  },
  {
    from: 80,
    fill: '#EEF9F2',
    verdict: 'Rất tốt và rõ ràng!',
    advice: 'Rất tốt và rõ ràng!',
    likeness: 'Giống với',
  },
  {
    from: 90,
    fill: '#EEF9F2',
    verdict: 'Tuyệt vời! Bạn nói rất tốt',
    advice: 'Tuyệt vời! Bạn nói rất tốt.',
    likeness: 'Rất giống với',
  },
] as const;

export const bandOf = (score: number) => BANDS.findLast(({from}) => score >= from) ?? BANDS[0];

export const isPassed = (textScore?: TextScore | null) =>
  (textScore?.qualityScore ?? 0) >= PASS_MARK;

/** A word, a syllable or a phone that the scorer says nothing about is not shown as a fault. */
export const colorOfPart = (score?: number | null) => getColorByScore(score ?? FULL_MARK);

export const symbolOf = (phone?: string | null) => `/${phone ? (IPA[phone] ?? phone) : ''}/`;

export function adviceOn({qualityScore, soundMostLike}: PhoneScore): string {
  const {advice, likeness} = bandOf(qualityScore ?? FULL_MARK);
  return `${advice}\n${qualityScore ? `${likeness} ${symbolOf(soundMostLike)}` : ''}`;
}
