import { useState } from 'react';
import { View } from 'react-native';
import type { EventRecord } from '@/model/rewards';
import { isDone } from '@/pure/replies';
import { generateApiToken } from '@/services/api/auth';
import { registerEvent } from '@/services/api/rewards';
import { useSubmit } from '@/services/hooks';
import { pop, useParams } from '@/services/navigation';
import { Button } from '@/ui/buttons/Button';
import { Html } from '@/ui/html/Html';
import { Icon, type IconName } from '@/ui/Icon';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { Pill } from '@/ui/Pill';
import { Dialog } from '@/ui/sheets/Dialog';
import { NoResultContent } from '@/ui/states/NoResultContent';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { usePerson } from './usePerson';

const register = async (event: EventRecord['data'], { email, name, phone }: ReturnType<typeof usePerson>) => {
  const grant = await generateApiToken({ email, name });
  if (!isDone(grant)) return grant;
  const token = grant.data?.data;
  if (!token) return { status: 0 };
  return registerEvent({ event_id: event.id, email, first_name: name, mobile_phone: phone, token });
};

const EventDetail = () => {
  const styles = useStyles();
  const { detail } = useParams<'eventDetail'>();
  const person = usePerson();
  const [isAsking, setAsking] = useState(false);
  const [submit, isSubmitting] = useSubmit(register, {
    successText: 'Berhasil melakukan pendaftaran event',
    flow: ['eventDetail'],
    onDone: () => pop(),
    onSettled: ({ end }) => end === 'done' && setAsking(false),
  });
  const event = detail?.data;
  if (!event)
    return (
      <Page>
        <NoResultContent image="noEvents" title="Event Tidak Ditemukan" />
      </Page>
    );

  const facts: [IconName, string][] = [
    ['map-pin', event.event_location],
    ['clock', `${event.event_time_start} - ${event.event_time_end}`],
    ['ticket', event.event_type_name],
  ];
  return (
    <>
      <Page bar={<Button label="Register Now" onPress={() => setAsking(true)} />}>
        <SvgImage fullUri={event.file_url} style={styles.banner} />
        <Label role="heading" bold size={16} color="dark1" style={styles.name}>
          {event.event_name}
        </Label>
        <Html source={event.event_description ?? ''} />
      </Page>
      <Dialog visible={isAsking} name="Daftar Event" onClose={() => setAsking(false)} style={styles.dialog}>
        <Label role="heading" bold center size={14} color="dark1" style={styles.title}>
          Daftar Event
        </Label>
        <Label bold size={13} color="dark1">
          {event.event_name}
        </Label>
        <View style={styles.line}>
          <Pill
            label={event.event_participant_type_name}
            color={detail.event_type_name === 'Online' ? 'mainColor' : 'blue1'}
          />
        </View>
        {facts.map(([icon, text]) => (
          <View key={icon} style={styles.line}>
            <Icon name={icon} size={16} />
            <Label style={styles.fact}>{text}</Label>
          </View>
        ))}
        <Label bold color="dark1">
          Detail Peserta
        </Label>
        <View style={styles.participant}>
          <Label>Name : {person.name}</Label>
          <Label>Email : {person.email}</Label>
        </View>
        <Button label="Register Now" isSubmitting={isSubmitting} onPress={() => submit(event, person)} />
      </Dialog>
    </>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  banner: { height: wp(180), marginTop: wp(20), borderRadius: wp(8), overflow: 'hidden' },
  name: { marginVertical: wp(12) },
  dialog: { alignItems: 'stretch', gap: wp(10), paddingHorizontal: wp(16), paddingVertical: wp(16) },
  title: { paddingBottom: wp(10), borderBottomWidth: 1, borderBottomColor: theme.metagroupBorder },
  line: { flexDirection: 'row', alignItems: 'center', gap: wp(8) },
  fact: { flex: 1 },
  participant: {
    padding: wp(12),
    borderWidth: 1,
    borderColor: theme.detailPesertaBorder,
    borderRadius: wp(8),
    backgroundColor: theme.detailPesertaBg,
  },
}));

export default EventDetail;
