export { listenNotification, messageSubscriber } from './listen';
export { checkPermission, syncNotifPermission } from './permission';
