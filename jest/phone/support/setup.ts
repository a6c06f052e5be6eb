// Runs before each test file: makes the sandbox a phone, and fails every test that leaves a fault.
import '../standIns';
import './nativeViews';
import {network} from '../standIns/network';
import {letPass} from './clock';
import {reportFault, takeFaults} from './faults';
import {outside} from './outside';

// React and the store's workers write every error here that they catch, a boundary's too.
console.error = reportFault;
console.warn = reportFault;
// Where React sends what no boundary has caught.
Object.assign(globalThis, {reportError: reportFault});
outside.onUnhandledRejection(reason => reportFault('Unhandled rejection:', reason));

afterEach(() => {
  // The preset's stand-ins remember every call, and with it every screen that was ever drawn.
  jest.clearAllMocks();
  const faults = takeFaults();
  if (faults.length > 0) throw new Error(`On a phone:\n\n${faults.join('\n\n')}`);
});

// Nothing may still be on its way when Jest takes the sandbox down.
afterAll(async () => {
  network.switchOff();
  await letPass(0);
});
