import type {Domain} from '../service';
import {addCollectors} from './collectors';
import {addFeed} from './feed';
import {addMedia} from './media';
import {addOnboarding} from './onboarding';
import {addPages} from './pages';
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
  addCollectors,
  addFeed,
  addMedia,
  addOnboarding,
  addPages,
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
