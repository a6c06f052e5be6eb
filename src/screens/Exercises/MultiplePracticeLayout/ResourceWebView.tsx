import {PracticeWebView} from '@/components/course/exercises/PracticeWebView';
import {ButtonNextResource} from '@/components/course/exercises/questions/ButtonNextResource';

type ResourceWebViewProps = {uri?: string | null; onPressNext: () => void};

export function ResourceWebView({uri, onPressNext}: ResourceWebViewProps) {
  if (!uri) return null;
  return (
    <>
      <PracticeWebView uri={uri} />
      <ButtonNextResource changeToBtnNext onPressNext={onPressNext} />
    </>
  );
}
