// Props with which each screen shows something of the local service's known account. The tests open
// every screen with them. Plain JSON: they travel in an address, where `{origin}` in a text stands
// for the service's own address.
import {authSamples} from './auth';
import {cartSamples} from './cart';
import {chatSamples} from './chat';
import {classesSamples} from './classes';
import {commonSamples} from './common';
import {composerSamples} from './composer';
import {coursesSamples} from './courses';
import {englishSamples} from './english';
import {exercisesSamples} from './exercises';
import {familySamples} from './family';
import {feedSamples} from './feed';
import {loyaltySamples} from './loyalty';
import {postsSamples} from './posts';
import {practiceSamples} from './practice';
import {productsSamples} from './products';
import {profilesSamples} from './profiles';
import {searchSamples} from './search';
import {shopSamples} from './shop';
import {surveySamples} from './survey';
import type {SampleTable} from './table';

export const SAMPLES: Required<SampleTable> = {
  ...authSamples,
  ...cartSamples,
  ...chatSamples,
  ...classesSamples,
  ...commonSamples,
  ...composerSamples,
  ...coursesSamples,
  ...englishSamples,
  ...exercisesSamples,
  ...familySamples,
  ...feedSamples,
  ...loyaltySamples,
  ...postsSamples,
  ...practiceSamples,
  ...productsSamples,
  ...profilesSamples,
  ...searchSamples,
  ...shopSamples,
  ...surveySamples,
};
