import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import type { Read } from '@qvo/providers/api/reads';

/** In place of a page whose bill or payment is still unread, or gone, as from an old link. */
export const BillNotLoaded = ({ reads }: { reads: Read[] }) => (
  <PageNotLoaded reads={reads} missing={<Redirect href={Screens.HOME} />} />
);
