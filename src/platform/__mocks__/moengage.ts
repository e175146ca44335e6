export * from '../moengage.web';
