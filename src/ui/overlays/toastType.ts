export enum ToastType {
  SHORT,
  LONG,
}
