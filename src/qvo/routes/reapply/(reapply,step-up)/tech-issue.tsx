export { default } from '@qvo/shell/error/TechIssuePage';
