export { OrvaFundsTakeoverPage as default } from '@qvo/features/funds/OrvaFundsTakeoverPage';
