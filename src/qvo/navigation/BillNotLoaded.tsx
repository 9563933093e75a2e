import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import type { Read } from '@qvo/providers/api/reads';

import { Redirect } from './Redirect';
import { Screens } from './types';
import { useTextParams } from './useTextParams';

/** In place of a page whose bill or payment is still unread, or gone, as from an old link. */
export function BillNotLoaded({ reads }: { reads: Read[] }) {
  const { billerAccountPublicId } = useTextParams();
  const home = <Redirect href={Screens.HOME} />;
  // Nothing is read for a link without the bill's id.
  return billerAccountPublicId ? <PageNotLoaded reads={reads} missing={home} /> : home;
}
