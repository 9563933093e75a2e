import { useEffect } from 'react';

import { useAssociateEmbedToken } from '@qvo/providers/api/codegen/billers/billers';

import { useEmbed } from './EmbedProvider';

/** Tells the server which partner page the app runs in, at most once per mount. */
export function useEmbedAssociateToken(enabled = true) {
  const { isEmbed, clientId, token } = useEmbed();
  const { mutate, isIdle, isPending, isSuccess, isError } = useAssociateEmbedToken();

  const isDue = isEmbed && enabled && isIdle && Boolean(clientId && token);
  useEffect(() => {
    if (isDue) mutate({ data: { clientId, token } });
  }, [isDue, mutate, clientId, token]);

  return { isPending, isSettled: isSuccess || isError, isError };
}
