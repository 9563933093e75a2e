export { WhiteLabelLoginScreen as default } from '@qvo/features/billerLogin/WhiteLabelLoginScreen';
