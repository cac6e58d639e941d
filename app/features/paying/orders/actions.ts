export * from './state/loadingActions';
export * from './state/extraActions';
export * from './state/paymentActions';
export * from './state/lendingActions';
export * from './state/changeActions';
export * from './state/hintActions';
export * from './state/navigationActions';
