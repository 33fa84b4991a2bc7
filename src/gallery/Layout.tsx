import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AccountProgress } from '@/ui/AccountProgress';
import { Button } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { Card } from '@/ui/Card';
import { Collapse } from '@/ui/Collapse';
import { EaUploaderInfo } from '@/ui/EaUploaderInfo';
import { Fact } from '@/ui/Fact';
import { Label } from '@/ui/Label';
import { NotLoaded } from '@/ui/states/NotLoaded';
import { Page } from '@/ui/page/Page';
import { Pill } from '@/ui/Pill';
import { Section } from '@/ui/page/Section';
import { VariantButton } from '@/ui/buttons/VariantButton';

const Whole = ({ children }: { children: ReactNode }) => (
  <View style={{ flex: 1, margin: -20 }}>{children}</View>
);
const pass = () => {};

const facts = (
  <Card style={{ marginTop: 12, padding: 16 }}>
    <Fact label="Nomor Akun">700201</Fact>
    <Fact label="Nama Bank">Bank Central Asia, Kantor Cabang Utama Jakarta Pusat</Fact>
    <Fact label="Status">
      <Pill label="Berhasil" color="mainColor" />
    </Fact>
  </Card>
);

export const examples = {
  'page with a bar': () => (
    <Whole>
      <Page
        bar={
          <ButtonRow>
            <VariantButton noGradient label="Kembali" />
            <Button label="Lanjut" />
          </ButtonRow>
        }
      >
        {Array.from({ length: 8 }, (_, index) => (
          <View key={index}>{facts}</View>
        ))}
      </Page>
    </Whole>
  ),
  'dark page with a section': () => (
    <Whole>
      <Page dark wide>
        <Section title="Top Mover" link={{ label: 'Lihat Semua', onPress: pass }}>
          <Label>Produk yang harganya paling banyak bergerak hari ini.</Label>
        </Section>
      </Page>
    </Whole>
  ),
  'shares and what is missing': () => (
    <>
      <Section title="Open Position Ratio" onHelp={pass}>
        <AccountProgress value={0.62} color1="red1" color2="blue1" />
      </Section>
      <Section title="Sentiment Score" onHelp={pass}>
        <NotLoaded onRetry={pass} />
      </Section>
    </>
  ),
  collapse: () => (
    <View>
      <Collapse title="Transfer lewat ATM" />
      <Collapse isCollapse title="Transfer lewat aplikasi bank yang namanya sangat panjang">
        <Label style={{ paddingBottom: 16 }}>Pilih menu Transfer, lalu masukkan nomor Virtual Account.</Label>
      </Collapse>
    </View>
  ),
  'EA marks and notices': () => (
    <>
      <EaUploaderInfo small />
      <EaUploaderInfo small bgColorSmall="profit" />
      <EaUploaderInfo small bgColorSmall="loss" />
      <EaUploaderInfo small panding />
      <EaUploaderInfo text="Order ini dibuka oleh EA. Apakah Anda yakin ingin menutupnya?" />
      <EaUploaderInfo
        theme="dark"
        text="Order ini dibuka oleh EA."
        styleContainer={{ backgroundColor: '#25303c' }}
      />
    </>
  ),
};
