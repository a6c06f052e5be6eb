// The codes and names that the application shares with the service, one file a subject. Values are
// the service's own, misspellings included.
export * from './ads';
export * from './analytics';
export * from './content';
export * from './courses';
export * from './display';
export * from './events';
export * from './images';
export * from './menus';
export * from './navigation';
export * from './notifications';
export * from './practices';
export * from './shop';
export * from './storedKeys';
export * from './support';
export * from './uploads';
export * from './users';
export * from './web';
export * from './window';
