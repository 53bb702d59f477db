export { SmartModal, type SmartModalHandle } from './smart-modal';
