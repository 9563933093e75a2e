export { NeedMoreTimePage as default } from '@qvo/features/resolveIssue/moreTime/NeedMoreTimePage';
