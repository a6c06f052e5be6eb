import type {Domain} from '../service';
import {addChildren} from './children';
import {addCollectors} from './collectors';
import {addCourses} from './courses';
import {addFeed} from './feed';
import {addFeedCourse} from './feedCourse';
import {addLessons} from './lessons';
import {addMedia} from './media';
import {addOnboarding} from './onboarding';
import {addPages} from './pages';
import {addPosts} from './posts';
import {addProducts} from './products';
import {addPush} from './push';
import {addRecaptcha} from './recaptcha';
import {addRemoteConfig} from './remoteConfig';
import {addSignIn} from './signIn';
import {addTestAnswers} from './testAnswers';
import {addUploads} from './uploads';
import {addUsers} from './users';
import {addWebSession} from './webSession';

/** Every domain of the service. A new one is a file and a line. */
export const domains: Domain[] = [
  addChildren,
  addCollectors,
  addCourses,
  addFeed,
  addFeedCourse,
  addLessons,
  addMedia,
  addOnboarding,
  addPages,
  addPosts,
  addProducts,
  addPush,
  addRecaptcha,
  addRemoteConfig,
  addSignIn,
  addTestAnswers,
  addUploads,
  addUsers,
  addWebSession,
];
