import { useEffect } from 'react';
import { View } from 'react-native';
import type { TicketMessage } from '@/model/tickets';
import { timeText } from '@/pure/dates';
import { joinTexts } from '@/pure/texts';
import { closeTicket, viewMessageTicket, viewTicket } from '@/services/api/support';
import { useLoad, useSubmit } from '@/services/hooks';
import { getCurrentRoute, navigate, useParams } from '@/services/navigation';
import { useAppDispatch } from '@/store';
import { setZoomimageModal } from '@/store/general';
import { alertError } from '@/store/overlays';
import { Button } from '@/ui/buttons/Button';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { Page } from '@/ui/page/Page';
import { Pressable } from '@/ui/Pressable';
import { useSizes } from '@/ui/sizes';
import { LoadFailed } from '@/ui/states/LoadFailed';
import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { backToTickets, CLOSED, refreshTickets } from './tickets';

const DetailTicket = () => {
  const styles = useStyles();
  const { id } = useParams<'DetailTiket'>();
  const messages = useLoad(viewMessageTicket, id === undefined ? null : { ticket_id: id });
  const ticket = useLoad(viewTicket, id === undefined ? null : { id });
  const hasFailed = messages.state === 'failed' || ticket.state === 'failed';
  const [close, isClosing] = useSubmit(closeTicket, {
    successText: 'Berhasil menutup tiket',
    onDone: backToTickets,
    onDoneUnseen: refreshTickets,
    onError: () => alertError('Gagal Menutup Tiket'),
  });

  useEffect(() => {
    if (hasFailed && getCurrentRoute()?.name === 'DetailTiket') alertError('Maaf Terjadi Kesalahan');
  }, [hasFailed]);
  const reload = () => {
    messages.reload();
    ticket.reload();
  };

  if (id === undefined) return <LoadFailed onRetry={backToTickets} />;
  if (!hasFailed && (messages.state === 'loading' || ticket.state === 'loading'))
    return (
      <Page>
        <LoadingPlaceholderContainer>
          {[1, 2, 3, 4, 5].map((key) => (
            <LoadingPlaceholder
              key={key}
              loopingCounts={4}
              style={styles.bar}
              styleLoop={[styles.headingBar]}
            />
          ))}
        </LoadingPlaceholderContainer>
      </Page>
    );

  const shown = hasFailed ? undefined : ticket.data;
  const bar = (
    <ButtonRow>
      {Number(shown?.status_id) === CLOSED.value ? (
        <VariantButton
          noGradient
          label="Rate Tiket"
          onPress={() => navigate('reviewTiket', { tiketId: id })}
        />
      ) : (
        <Button
          noGradient
          label="Tutup Tiket"
          style={styles.close}
          isSubmitting={isClosing}
          onPress={() => void close({ ticket_id: id })}
        />
      )}
      <Button label="Balas" disabled={isClosing} onPress={() => navigate('ReplyTicket', { id })} />
    </ButtonRow>
  );
  return (
    <>
      {shown && (
        <View style={styles.heading}>
          <Label medium color="mainColor">
            {joinTexts(' ', shown.subject, shown.ticket_no && `#${shown.ticket_no}`)}
          </Label>
          <Label role="heading" bold size={16} color="dark1">
            {shown.department_name}
          </Label>
        </View>
      )}
      <Page bar={bar}>
        {hasFailed ? (
          <LoadFailed onRetry={reload} />
        ) : (
          messages.data?.map((message, index) => (
            <Entry key={message.id} entry={message} isFirst={index === 0} />
          ))
        )}
      </Page>
    </>
  );
};

const Entry = ({ entry, isFirst }: { entry: TicketMessage; isFirst: boolean }) => {
  const styles = useStyles();
  const { wp } = useSizes();
  const dispatch = useAppDispatch();
  const img = entry.attachments?.[0]?.file_url;
  const zoomImage = () =>
    dispatch(setZoomimageModal({ visible: true, img, height: wp(350), grayMode: false }));
  return (
    <View style={[styles.entry, !isFirst && styles.divided]}>
      <View>
        <Label
          bold
          color="dark1"
        >{`From : ${entry.created_by_department || entry.created_by_name || '-'}`}</Label>
        <Label size={10} color="textGrey">
          {timeText(entry.updated_date)}
        </Label>
      </View>
      {!!entry.message && (
        <Label selectable line={20}>
          {entry.message}
        </Label>
      )}
      {!!img && (
        <Pressable role="button" aria-label="Lihat lampiran" onPress={zoomImage} style={styles.thumbnail}>
          <SvgImage fullUri={img} {...styles.image} />
        </Pressable>
      )}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  heading: { gap: wp(2), paddingVertical: wp(14), paddingHorizontal: wp(20), backgroundColor: theme.white },
  entry: { gap: wp(8), paddingVertical: wp(16) },
  divided: { borderTopWidth: 1, borderTopColor: theme.lineOuter },
  thumbnail: {
    alignSelf: 'flex-start',
    overflow: 'hidden',
    borderRadius: wp(8),
    backgroundColor: theme.inactive,
  },
  image: { width: wp(90), height: wp(90) },
  close: { backgroundColor: theme.red1 },
  bar: { width: '100%', height: wp(12), marginTop: wp(10) },
  headingBar: { width: wp(160), height: wp(18), marginTop: wp(24) },
}));

export default DetailTicket;
