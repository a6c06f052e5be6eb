import {TextMarkDown} from '@/components/elements/TextMarkDown';
import {articleStyles} from '@/components/elements/TextMarkDown/articleStyles';
import {webPageAddress} from '@/navigation/addresses';
import {handleDeeplinkNavigation} from '@/navigation/routing';

function openWebLink(address: string) {
  if (webPageAddress(address)) handleDeeplinkNavigation(address);
}

/** Terms and guides in Markdown. Only their links to web pages lead anywhere. */
export const RewardText = ({text}: {text?: string | null}) =>
  typeof text === 'string' && text.trim() ? (
    <TextMarkDown text={text} style={articleStyles} onPressLink={openWebLink} />
  ) : null;
