import { useState } from 'react';
import type { Id } from '@/model/api';
import { numberWithCommas } from '@/pure/numbers';
import { useLoad } from '@/services/hooks';
import { useAppSelector } from '@/store';
import { openProductSlider } from '@/store/overlays';
import { activeAccountSelector } from '@/store/selectors';
import { translate } from '@/texts';
import { HelpLabel } from '@/ui/HelpLabel';
import { Label } from '@/ui/Label';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { useProduct } from '@/features/markets/shared/useProduct';
import { useGatewayPayload } from '../useGatewayPayload';
import { listTooltip, readContract } from './contract';
import { FoldingSection, LoadingSection } from './FoldingSection';
import { Halves } from './Halves';

/** The conditions under which the product is traded, with what each of them means. */
export const ProductDetailSection = ({ symbolId }: { symbolId: string }) => {
  const [isOpen, setOpen] = useState(false);
  const product = useProduct(symbolId);
  const usergroup = useAppSelector((state) => activeAccountSelector(state).usergroup);
  const payload = useGatewayPayload({ mode: 'product-detail', symbol: symbolId, usergroup });
  const { state, data = {}, reload } = useLoad(readContract, payload);
  if (state === 'loading' || state === 'idle') return <LoadingSection />;
  return (
    <FoldingSection
      header={
        <Label bold size={14}>
          {translate('product-detail')}
        </Label>
      }
      isOpen={isOpen}
      onToggle={() => setOpen(!isOpen)}
    >
      {state === 'failed' ? (
        <NotLoaded onRetry={reload} />
      ) : (
        <>
          <Halves>
            <Condition name="Kode Produk" value={product?.product_symbol} />
            <Condition name={translate('contract-size')} value={numberWithCommas(data.contract)} />
          </Halves>
          <Halves>
            <Condition name={translate('margin-calculation')} value={data.margin_calculation} />
            <Condition name={translate('swap-long')} value={data.swap_long} />
          </Halves>
          <Halves>
            <Condition name={translate('swap-short')} value={data.swap_short} />
          </Halves>
        </>
      )}
    </FoldingSection>
  );
};

const Condition = ({ name, value }: { name: string; value?: Id }) => (
  <>
    <HelpLabel size={10} onHelp={() => openProductSlider({ title: name, desc: listTooltip[name] ?? '' })}>
      {name}
    </HelpLabel>
    <Label bold color="dark1">
      {value}
    </Label>
  </>
);
