// One chunk for the browser to fetch; two would share a third.
export { initializeApp } from 'firebase/app';
export * from 'firebase/auth';
