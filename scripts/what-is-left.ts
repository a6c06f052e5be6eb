// Printed after the tests: how much of the application is still to be built.
import {screensLeft} from '../src/app/registry/screens';

console.log(`${screensLeft()} of the 178 screens are still to be built.`);
