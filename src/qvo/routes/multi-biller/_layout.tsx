export { MultiBillerLayout as default } from '@qvo/features/biller/layouts/MultiBillerLayout';
