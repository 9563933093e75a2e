export { TruthInLendingDisclosureRoute as default } from '@qvo/features/partnerEmbed/kelvo/disclosure/TruthInLendingDisclosureRoute';
