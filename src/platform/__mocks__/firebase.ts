export * from '../firebase.web';
