export { HealthcheckScreen as default } from '@qvo/shell/screens/HealthcheckScreen';
