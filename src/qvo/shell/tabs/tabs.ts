import {
  ActivityIcon,
  ActivitySelectedIcon,
  BillsIcon,
  BillsSelectedIcon,
  HomeIcon,
  HomeSelectedIcon,
  SettingsIcon,
  SettingsSelectedIcon,
  type Drawing,
} from '@qvo/assets/icons';

export interface Tab {
  /** The tab's route, which can also be opened while the tab is hidden. */
  name: 'index' | 'bills' | 'activity' | 'settings';
  isShown: boolean;
  testID: string;
  icon: Drawing;
  selectedIcon: Drawing;
  labelKey: 'home' | 'rent' | 'bills' | 'activity' | 'settings';
}

interface AccountState {
  /** Whether the account splits household bills, and whether its rent portal is among them. */
  hasMultiBill: boolean;
  hasOrvaVozezareBill: boolean;
  isControlCenterOn: boolean;
}

const home = { icon: HomeIcon, selectedIcon: HomeSelectedIcon, labelKey: 'home' } as const;
const bills = { icon: BillsIcon, selectedIcon: BillsSelectedIcon, labelKey: 'bills' } as const;

/** Household bills users start on the bills tab, everyone else on home. */
export function getTabs(account: AccountState): Tab[] {
  const { hasMultiBill, hasOrvaVozezareBill, isControlCenterOn } = account;
  const tabs: Tab[] = [
    {
      name: 'index',
      isShown: !hasMultiBill,
      testID: 'tab-home',
      ...home,
      labelKey: isControlCenterOn ? 'rent' : 'home',
    },
    {
      name: 'bills',
      isShown: hasMultiBill,
      testID: 'tab-bills',
      ...(hasOrvaVozezareBill ? home : bills),
    },
    {
      name: 'activity',
      isShown: true,
      testID: 'tab-activity',
      icon: ActivityIcon,
      selectedIcon: ActivitySelectedIcon,
      labelKey: 'activity',
    },
    {
      name: 'settings',
      isShown: true,
      testID: 'tab-settings',
      icon: SettingsIcon,
      selectedIcon: SettingsSelectedIcon,
      labelKey: 'settings',
    },
  ];
  // Hardware Back goes to the first tab, so that must be one the user can see.
  return [...tabs.filter((tab) => tab.isShown), ...tabs.filter((tab) => !tab.isShown)];
}
