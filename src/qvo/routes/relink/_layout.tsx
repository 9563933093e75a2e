export { RelinkLayout as default } from '@qvo/features/relink/RelinkLayout';
