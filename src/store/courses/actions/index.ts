// Action creators of courses. The older ones carry their fields beside the type, not in a payload.
export * from './enrolment';
export * from './exercises';
export * from './lessons';
export * from './practices';
export * from './questions';
