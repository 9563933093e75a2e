import { useEffect, useEffectEvent } from 'react';

import { Page } from '@qvo/design-system/page/Page';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { router } from '@qvo/navigation/router';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useRefetchQueries } from '@qvo/providers/api/hooks/useRefetchQueries';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { BillSection } from './BillSection';
import { GeneralSection } from './GeneralSection';
import { MoveInSections } from './MoveInSections';
import { OtherSection } from './OtherSection';
import { RentSection } from './RentSection';

/** The "contact us" link opens this screen with a parameter that asks for the chat. */
function useChatOnArrival() {
  const { openChatOnMount } = useTextParams();
  const { openChatbot } = useHelpLinks();
  const isFocused = useIsFocused();

  const openChat = useEffectEvent(() => {
    router.setParams({ openChatOnMount: undefined });
    void openChatbot();
  });
  useEffect(() => {
    if (isFocused && openChatOnMount === 'true') openChat();
  }, [isFocused, openChatOnMount]);
}

/** The first screen of the settings tab. Each section decides for itself which rows it shows. */
export function Settings() {
  const { isRefetching, refetch } = useRefetchQueries();
  useChatOnArrival();

  return (
    <Page backgroundColor="lighter" refreshing={isRefetching} onRefresh={() => void refetch()}>
      <Page.Content withoutTopPadding>
        <GeneralSection />
        <RentSection />
        <MoveInSections />
        <BillSection />
        <OtherSection />
      </Page.Content>
    </Page>
  );
}
