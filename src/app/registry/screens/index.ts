// The screens that are built, one line each in the file of their area. An id without a line shows a
// page that says so. No import but of plain data: scripts outside the application load these files.
import {WRAPPER_SETS} from '../wrapperSets';
import {authScreens} from './auth';
import {cartScreens} from './cart';
import {chatScreens} from './chat';
import {classesScreens} from './classes';
import {commonScreens} from './common';
import {composerScreens} from './composer';
import {coursesScreens} from './courses';
import {englishScreens} from './english';
import {exercisesScreens} from './exercises';
import {familyScreens} from './family';
import {feedScreens} from './feed';
import {loyaltyScreens} from './loyalty';
import {postsScreens} from './posts';
import {practiceScreens} from './practice';
import {productsScreens} from './products';
import {profilesScreens} from './profiles';
import {searchScreens} from './search';
import {shopScreens} from './shop';
import {surveyScreens} from './survey';
import type {ScreenTable} from './table';

export const SCREENS: ScreenTable = {
  ...authScreens,
  ...cartScreens,
  ...chatScreens,
  ...classesScreens,
  ...commonScreens,
  ...composerScreens,
  ...coursesScreens,
  ...englishScreens,
  ...exercisesScreens,
  ...familyScreens,
  ...feedScreens,
  ...loyaltyScreens,
  ...postsScreens,
  ...practiceScreens,
  ...productsScreens,
  ...profilesScreens,
  ...searchScreens,
  ...shopScreens,
  ...surveyScreens,
};

/** How many of the registered screens are still to be built. */
export function screensLeft(): number {
  const all = WRAPPER_SETS.flatMap(({screens}) => screens);
  return all.filter(id => !SCREENS[id]).length;
}
