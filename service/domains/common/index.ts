/*
 * Gathers the functions that register the routes which belong to no single feature, such as files,
 * web pages, push messages and aids for tests.
 */
import type {Domain} from '../../service';
import {addCollectors} from './collectors';
import {addMedia} from './media';
import {addPages} from './pages';
import {addPush} from './push';
import {addRemoteConfig} from './remoteConfig';
import {addSpeechScorer} from './speechScorer';
import {addTestAnswers} from './testAnswers';
import {addUploads} from './uploads';

export const commonDomains: Domain[] = [
  addCollectors,
  addMedia,
  addPages,
  addPush,
  addRemoteConfig,
  addSpeechScorer,
  addTestAnswers,
  addUploads,
];
