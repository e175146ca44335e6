export * from '../background.web';
