export { ForceUpgradePage as default } from '@qvo/shell/screens/ForceUpgradePage';
