/** Where a request stands: the `status` of every request and content record. */

export const IDLE = 'idle';
export const LOADING = 'loading';
export const SUCCESS = 'success';
export const FAILURE = 'failure';
