export * from './firebaseRecorder';
