// Every screen, by one line in the file of its area. No import but of plain data: scripts outside
// the application load these files.
import type {RegisteredId} from '@/navigation/Screens';
import type {LoadScreen} from '../deferScreen';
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

/**
 * The record type demands a loader for each registered id: leaving one out of its table is a
 * compile error here, not a screen missing at run time. The check works because the tables keep
 * their exact keys. Two tables with the same id would not be caught, since a later spread silently
 * replaces the earlier value. Building the record calls no loader.
 */
export const SCREENS: Record<RegisteredId, LoadScreen> = {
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
