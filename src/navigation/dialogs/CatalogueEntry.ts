import type { AppTools } from '@/components/appTools';
import type { DialogName } from '@/shared/dialogNames';
import type { PopupModalData } from '@/shared/overlays';

type DialogAction = (tools: AppTools) => void;

/** A dialog that code anywhere opens by its name, as data. */
export type CatalogueEntry = Omit<
  PopupModalData,
  'yesButtonAction' | 'noButtonAction' | 'onDismiss' | 'withCustomData'
> & {
  readonly name: DialogName;
  readonly yesButtonAction?: DialogAction;
  readonly noButtonAction?: DialogAction;
  readonly onDismiss?: DialogAction;
  /** Handed what the dialog was raised with. */
  readonly withCustomData?: (
    tools: AppTools,
    props: unknown,
  ) => Omit<Partial<CatalogueEntry>, 'name' | 'withCustomData'>;
};
