// One file for the browser to fetch, where two would share a third.
export { initializeApp } from 'firebase/app';
export * from 'firebase/auth';
