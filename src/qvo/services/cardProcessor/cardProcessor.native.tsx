import {
  CardField as SdkCardField,
  confirmSetupIntent,
  createPaymentMethod,
  createToken,
  initStripe,
  SetupIntent,
} from '@stripe/stripe-react-native';
import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { device } from '@qvo/services/device/device';
import { getLogger } from '@qvo/utils/logger';

import { cardProcessor as standIn } from './cardProcessor.web';
import type { CardFieldProps, CardProcessor } from './contract';

const logger = getLogger('cardProcessor');

const { stripePublishableKey } = device.manifest.extra;

async function answerOf<T>(call: () => Promise<T>): Promise<T | undefined> {
  try {
    return await call();
  } catch (error) {
    logger.error('the card processor did not answer', undefined, error);
    return undefined;
  }
}

/**
 * With this default, a card field outside Provider would stay an empty View, as nothing starts the
 * SDK.
 */
const SdkContext = createContext({ isReady: false, start: () => {} });

function createCardProcessor(publishableKey: string): CardProcessor {
  /** Starts the SDK with the first card field, so that it costs nothing before. */
  function Provider({ children }: { children?: ReactNode }) {
    const [isReady, setIsReady] = useState(false);
    // A ref changes at once, unlike state, so two fields that mount together start the SDK only
    // once.
    const hasStarted = useRef(false);

    const start = useCallback(async () => {
      if (hasStarted.current) return;
      hasStarted.current = true;
      // initStripe resolves to no value, so the inner function returns true to tell success from
      // the undefined of a failure.
      const isStarted = await answerOf(async () => {
        await initStripe({ publishableKey });
        return true;
      });
      // The next card field tries again.
      hasStarted.current = isStarted === true;
      setIsReady(isStarted === true);
    }, []);

    const sdk = useMemo(() => ({ isReady, start }), [isReady, start]);
    return <SdkContext value={sdk}>{children}</SdkContext>;
  }

  function CardField({ look, onFocus, ...props }: CardFieldProps) {
    const { isReady, start } = useContext(SdkContext);
    // void drops the promise, since an effect may return only a cleanup function.
    useEffect(() => void start(), [start]);

    const { height, ...cardStyle } = look;
    // Holds the field's height, so the layout does not jump when the SDK becomes ready.
    if (!isReady) return <View style={{ height }} />;
    return (
      <SdkCardField
        {...props}
        postalCodeEnabled={false}
        cardStyle={cardStyle}
        style={{ height }}
        onFocus={() => onFocus()}
      />
    );
  }

  return {
    Provider,
    CardField,
    createPaymentMethod: (billingDetails) =>
      answerOf(async () => {
        const { paymentMethod, error } = await createPaymentMethod({
          paymentMethodType: 'Card',
          paymentMethodData: { billingDetails },
        });
        // A refusal looks like a missing answer to the caller, even if a payment method came with
        // the error.
        if (error || !paymentMethod?.id) return undefined;
        // Without a Card record both values are undefined; a funding of "Prepaid" is returned as
        // "prepaid", and null as undefined.
        const { funding, country } = paymentMethod.Card ?? {};
        return {
          id: paymentMethod.id,
          funding: funding?.toLowerCase(),
          country: country ?? undefined,
        };
      }),
    createToken: ({ name, address }) =>
      answerOf(async () => {
        const { token } = await createToken({ type: 'Card', name, address, currency: 'usd' });
        return token?.id;
      }),
    confirmSetup: (clientSecret, paymentMethodId) =>
      answerOf(async () => {
        const { setupIntent, error } = await confirmSetupIntent(clientSecret, {
          paymentMethodType: 'Card',
          paymentMethodData: { paymentMethodId },
        });
        // Any other status counts as unconfirmed: RequiresAction without an error gives
        // isConfirmed false, with neither a decline code nor a message.
        return setupIntent?.status === SetupIntent.Status.Succeeded
          ? {
              isConfirmed: true,
              // Older versions of the service return the payment method's ID next to its record.
              paymentMethodId:
                setupIntent.paymentMethod?.id ?? setupIntent.paymentMethodId ?? undefined,
            }
          : { isConfirmed: false, declineCode: error?.declineCode, message: error?.message };
      }),
  };
}

/**
 * The manifest's extra values are of unknown type, so the key is checked before use.
 */
export const cardProcessor: CardProcessor =
  typeof stripePublishableKey === 'string' && stripePublishableKey
    ? createCardProcessor(stripePublishableKey)
    : standIn;
