import type {Domain} from '../service';
import {addChildren} from './children';
import {addCollectors} from './collectors';
import {addComments} from './comments';
import {addCourses} from './courses';
import {addExercises} from './exercises';
import {addFeed} from './feed';
import {addFeedCourse} from './feedCourse';
import {addLessons} from './lessons';
import {addMedia} from './media';
import {addOnboarding} from './onboarding';
import {addPages} from './pages';
import {addPosts} from './posts';
import {addPracticeDays} from './practiceDays';
import {addProducts} from './products';
import {addPush} from './push';
import {addRecaptcha} from './recaptcha';
import {addRelations} from './relations';
import {addReminders} from './reminders';
import {addRemoteConfig} from './remoteConfig';
import {addSignIn} from './signIn';
import {addTestAnswers} from './testAnswers';
import {addTopics} from './topics';
import {addUploads} from './uploads';
import {addUsers} from './users';
import {addWebSession} from './webSession';

/** Every domain of the service. A new one is a file and a line. */
export const domains: Domain[] = [
  addChildren,
  addCollectors,
  addComments,
  addCourses,
  addExercises,
  addFeed,
  addFeedCourse,
  addLessons,
  addMedia,
  addOnboarding,
  addPages,
  addPosts,
  addPracticeDays,
  addProducts,
  addPush,
  addRecaptcha,
  addRelations,
  addReminders,
  addRemoteConfig,
  addSignIn,
  addTestAnswers,
  addTopics,
  addUploads,
  addUsers,
  addWebSession,
];
