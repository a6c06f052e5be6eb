import type {ScrollViewProps} from 'react-native';

/** Without `scrollEnabled` a browser's list would keep the finger from the page too. */
export const leftToPage: ScrollViewProps = {scrollEnabled: true, style: {overflow: 'hidden'}};
