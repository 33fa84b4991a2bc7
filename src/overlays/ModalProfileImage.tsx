import { useState } from 'react';
import type { UploadFile } from '@/model/api';
import { isDone } from '@/pure/replies';
import { changeProfileImage } from '@/services/api/user';
import { useSubmit } from '@/services/hooks';
import { mapUserToRedux } from '@/services/session';
import { useAppDispatch, useAppSelector } from '@/store';
import { setModalProfile } from '@/store/general';
import { alertError, showToast } from '@/store/overlays';
import { userSelector } from '@/store/selectors';
import { Button } from '@/ui/buttons/Button';
import { Dialog } from '@/ui/sheets/Dialog';
import { Attachment } from '@/ui/fields/Attachment';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';

/** Replaces the profile photo. The key drops a chosen photo when another user signs in. */
export const ModalProfileImage = () => {
  const userId = useAppSelector((state) => userSelector(state)?.personal_info?.user_id);
  return <ProfilePhoto key={userId} />;
};

const ProfilePhoto = () => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { visible } = useAppSelector(({ generalReducer }) => generalReducer.modalProfile);
  const [photo, setPhoto] = useState<UploadFile>();
  const show = () => dispatch(setModalProfile({ visible: true }));
  const hide = () => dispatch(setModalProfile({ visible: false }));

  const [upload, isSubmitting] = useSubmit(send, {
    onDone: () => {
      hide();
      showToast('Berhasil mengubah gambar profil');
    },
  });
  const submit = () => {
    if (photo) void upload(photo);
    else alertError('Tolong masukan gambar!.');
  };
  const keep = (chosen: UploadFile) => {
    setPhoto(chosen);
    show();
  };

  return (
    <Dialog visible={visible} name="Ganti Foto Profile" onClose={hide}>
      <Attachment
        single
        profile
        title="Ganti Foto Profile"
        value={photo}
        onImageChange={keep}
        handleModal={hide}
        rootStyle={styles.photo}
      />
      <Label center size={14} color="pendingTitle" style={styles.hint}>
        Unggah foto dari perangkat anda
      </Label>
      <Button label="Unggah Foto" {...(!photo && notReady)} isSubmitting={isSubmitting} onPress={submit} />
    </Dialog>
  );
};

const notReady = { noGradient: true, isLoadingButton: true, labelStyle: { color: theme.textGrey } };

/** Uploads the photo, then reloads the user, so that every avatar shows it. */
const send = async (file_upload: UploadFile) => {
  const reply = await changeProfileImage({ file_upload });
  if (isDone(reply)) await mapUserToRedux();
  return reply;
};

const useStyles = createUseStyles(({ wp }) => ({
  photo: { marginTop: 0 },
  hint: { marginVertical: wp(12) },
}));
