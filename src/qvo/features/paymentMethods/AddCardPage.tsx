import { Form } from '@qvo/design-system/forms/Form';
import { LDAddCardScreenExperiment, useExperiment } from '@qvo/experimentation';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';

import { AddCardForm } from './AddCardForm';
import { toAddressFields } from './billingDetails';
import { AddCardContentVariant } from './contentVariants';
import type { AddCardSchema } from './useAddCardSchema';

interface AddCardPageProps {
  /** Called from the button of the result once a card has been added. */
  onNext: () => void | Promise<void>;
  addCardSchema: AddCardSchema;
  variant?: AddCardContentVariant;
  customerName?: string;
  defaultCard?: WalletCard;
  categoryType?: ProductConnectionCategoryType;
  productType?: ProductConnectionProductType;
}

type Product = Pick<AddCardPageProps, 'categoryType' | 'productType'>;

function getVariant({ categoryType, productType }: Product): AddCardContentVariant {
  if (productType === ProductConnectionProductType.MULTI_BILL) {
    return AddCardContentVariant.MULTI_BILL_ADD;
  }
  return categoryType === ProductConnectionCategoryType.MOVE_IN
    ? AddCardContentVariant.MOVE_IN_ADD
    : AddCardContentVariant.ADD_CARD;
}

/** The page of every sign-up on which a card is added. */
export function AddCardPage({
  onNext,
  addCardSchema,
  variant,
  customerName,
  defaultCard,
  categoryType,
  productType,
}: AddCardPageProps) {
  // The page is the same for everybody; the experiment only counts who has seen it.
  useExperiment(LDAddCardScreenExperiment);

  return (
    <Form
      schema={addCardSchema}
      defaultValues={{
        card: false,
        name: customerName ?? '',
        ...toAddressFields(defaultCard?.address),
        usePropertyAddress: categoryType !== ProductConnectionCategoryType.MOVE_IN,
      }}
    >
      <AddCardForm variant={variant ?? getVariant({ categoryType, productType })} onNext={onNext} />
    </Form>
  );
}
