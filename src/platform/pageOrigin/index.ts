import {Linking} from 'react-native';
import {onOpenedAgain} from '@/platform/navigation/backButton';

/** The address that served the application: a browser has one, a phone has none. */
export const pageOrigin = (): string | undefined => undefined;

/** The query of the address that opened the application. */
export const pageQuery = (): string => '';

/** The link that launched the application, unless it names nothing but the application. */
export const launchLink = async (): Promise<string | undefined> =>
  (await Linking.getInitialURL()) ?? undefined;

/** Links that are tapped elsewhere while the application runs. */
export const onLink = (listener: (link: {url: string}) => void): void => {
  Linking.addEventListener('url', listener);
  onOpenedAgain(async () => {
    const url = await launchLink().catch(() => undefined);
    if (url) listener({url});
  });
};
