// The central store: what screens share and only this device knows.
import {configureStore, type Store, type ThunkDispatch, type UnknownAction} from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import {Storage} from '@/session/Storage';
import {settleWithin} from '@/utils/settleWithin';
import {notesAsks} from './askWorker';
import {familyProperties} from './family/familyProperties';
import {restore} from './persistence';
import {type RootState, rootReducer} from './reducer';
import {root} from './root';

export type {RootState} from './reducer';
export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;
export type CentralStore = Store<RootState> & {dispatch: AppDispatch};

declare module '@/session/Storage' {
  interface SessionParts {
    /** Start-up puts it there before anything else runs. */
    CentralStore: CentralStore;
  }
}

const RESTORE_LIMIT = 5000;

let created: RootState;

/** Creates the store and starts its workers. */
export function initializeStore(): CentralStore {
  const workers = createSagaMiddleware();
  const store = configureStore({
    reducer: rootReducer,
    middleware: getDefault =>
      getDefault({
        immutableCheck: false,
        serializableCheck: false,
        actionCreatorCheck: false,
      }).concat(familyProperties, notesAsks, workers),
    enhancers: getDefault => getDefault({autoBatch: false}),
  });
  created = store.getState();
  workers.run(root);
  return store;
}

/** Calls back when the saved slices are in the store, or when reading them takes too long. */
export function rehydrateStore(onRestored: () => void) {
  settleWithin(RESTORE_LIMIT, restore(Storage.CentralStore, created)).then(onRestored);
}
