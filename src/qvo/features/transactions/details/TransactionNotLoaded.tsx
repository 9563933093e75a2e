import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import type { Read } from '@qvo/providers/api/reads';

/** An old or incomplete link can name a payment that is not there. The list shows those that are. */
export function TransactionNotLoaded({ read }: { read: Read }) {
  const { billerAccountPublicId } = useTextParams();
  const list = <Redirect href={Screens.ACTIVITY} />;
  if (!billerAccountPublicId) return list;
  return <PageNotLoaded reads={[read]} refused={list} missing={list} />;
}
