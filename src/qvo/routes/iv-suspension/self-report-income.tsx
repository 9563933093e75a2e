export { IVSuspensionSelfReportIncomeRoute as default } from '@qvo/features/verification/suspension/submissionRoutes';
