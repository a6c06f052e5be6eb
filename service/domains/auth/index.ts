import type {Domain} from '../../service';
import {addOnboarding} from './onboarding';
import {addRecaptcha} from './recaptcha';
import {addSignIn} from './signIn';
import {addWebSession} from './webSession';

export const authDomains: Domain[] = [addOnboarding, addRecaptcha, addSignIn, addWebSession];
