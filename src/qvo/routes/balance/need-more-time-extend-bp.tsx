export { NeedMoreTimeExtendBP as default } from '@qvo/features/resolveIssue/moreTime/NeedMoreTimePage';
