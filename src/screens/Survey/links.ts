// The links of the trial come from the service. Only web addresses and the doctor's chat are opened.
import {webPageAddress} from '@/navigation/addresses';
import {handleDeeplinkNavigation} from '@/navigation/routing/handleDeeplinkNavigation';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';

type Link = string | null | undefined;

export function openBanner(link: Link) {
  const uri = webPageAddress(link ?? '');
  if (uri) openTitled(Screens.WebViewScreen, '', {uri});
}

export function followLink(link: Link) {
  if (link && webPageAddress(link)) handleDeeplinkNavigation(link);
}

export function openDoctorChat(link: Link) {
  if (link && /^zalo:/i.test(link)) handleDeeplinkNavigation(link);
  else followLink(link);
}
