export * from '../mixpanel.web';
