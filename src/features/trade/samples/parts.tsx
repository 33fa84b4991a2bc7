import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RadioCircle } from '@/ui/fields/RadioCircle';
import { Label } from '@/ui/Label';
import { Alert, Alert3Angle } from '../shared/Alert3Angle';
import { Block, BlockTitle } from '../ticket/Block';
import { PriceHeader } from '../ticket/PriceHeader';

export const SampleQuote = () => (
  <PriceHeader bid="1.40122" low="1.40355" spread="0.9" ask="1.41083" high="1.40355" highLabel="Hight" />
);

interface SampleLevelsProps {
  /** All switches share one flag, which hides nothing. */
  flag: { isOn: boolean; onSwitch: (isOn: boolean) => void };
  basis?: string;
  onBasis?: (basis: string) => void;
  stopLoss: ReactNode;
  takeProfit: ReactNode;
}

export const SampleLevels = ({ flag, basis, onBasis, stopLoss, takeProfit }: SampleLevelsProps) => (
  <>
    <Block>
      <BlockTitle title="Stop Loss" {...flag} />
      {['Based on Price', 'Based on Equity Risk'].map((label) => (
        <View key={label} style={styles.radio}>
          <RadioCircle name={label} isChosen={label === basis} onPress={() => onBasis?.(label)} />
          <Label medium>{label}</Label>
        </View>
      ))}
      <Alert label="Automatically close this order if price hit" />
      {stopLoss}
      <Alert3Angle label="Your calculated loss is $153,If the price direction is wrong." />
    </Block>
    <Block>
      <BlockTitle title="Take Profit" {...flag} />
      <Alert label="Automatically taking profit if price hit" />
      {takeProfit}
      <Alert3Angle label="Your calculated profits is $2172, If the price expectation is correct." />
    </Block>
  </>
);

const styles = StyleSheet.create({ radio: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
