import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import type { AccountReview, StoredDocument } from '@/model/registration';
import { sameId } from '@/pure/ids';
import { isInFront, usePage } from '@/services/hooks/front';
import { push } from '@/services/navigation';
import { VariantButton } from '@/ui/buttons/VariantButton';
import { Collapse } from '@/ui/Collapse';
import { SvgImage } from '@/ui/images/SvgImage';
import { Label } from '@/ui/Label';
import { createUseStyles } from '@/ui/styles';
import { theme } from '@/ui/theme';
import { PhotoTaken } from '../shared/DocumentCard';
import { dataCards, type ReviewCard } from './dataCards';

interface ReviewCardsProps {
  review: AccountReview;
  mode: string;
  /** The data are those of an earlier account. */
  isEarlier?: boolean;
  under21Check?: boolean;
}

/** The photos and the data of an application, each with a button that opens its form. */
export const ReviewCards = ({ review, mode, isEarlier = false, under21Check }: ReviewCardsProps) => {
  const identityType = review.data_identity?.identity_type_id;
  const applicant = { nationality_type_id: sameId(identityType, 1) ? 1 : 2, under21Check };
  const documents = review.document ?? {};
  const cards = dataCards(review, isEarlier).filter(
    ({ step }) => mode !== 'simple' || !step || step === 'InformasiBank',
  );

  const editPhotos = () =>
    push('DocumentListing', {
      liveAccountType: `edit_${mode}`,
      nationality_type_id: identityType,
      under21Check,
      documentEditData: Object.keys(documents),
    });
  const edit = ({ step, title }: ReviewCard) =>
    step
      ? push('CreateLiveAccountFullCdd', {
          screen: step,
          typeAccount: `edit ${title}`,
          ...(!isEarlier && applicant),
        })
      : push('IdentityData', { liveAccountType: `edit_${mode}_cdd`, ...applicant });

  return (
    <>
      <FoldedCard title="Foto Dokumen" onEdit={editPhotos}>
        {Object.entries(documents).map(([name, document]) => (
          <DocumentTile key={name} document={document} />
        ))}
      </FoldedCard>
      {cards.map((card) => (
        <FoldedCard key={card.title} title={card.title} onEdit={() => edit(card)}>
          {card.rows.map(({ title, value }) => (
            <View key={title}>
              <Label size={11} color="textGrey">
                {title}
              </Label>
              {typeof value === 'string' ? (
                <Label medium size={13} color="dark1">
                  {value}
                </Label>
              ) : (
                <DocumentTile document={value} />
              )}
            </View>
          ))}
        </FoldedCard>
      ))}
    </>
  );
};

interface FoldedCardProps {
  title: string;
  onEdit?: () => void;
  children: ReactNode;
}

export const FoldedCard = ({ title, onEdit, children }: FoldedCardProps) => {
  const styles = useStyles();
  const page = usePage();
  const [isOpen, setOpen] = useState(false);
  return (
    <Collapse title={title} isCollapse={isOpen} onPress={() => setOpen(!isOpen)} styleBody={styles.body}>
      {children}
      {onEdit && (
        <VariantButton
          noGradient
          label="Edit"
          accessibilityLabel={`Edit ${title}`}
          rootStyle={styles.edit}
          onPress={() => isInFront(page) && onEdit()}
        />
      )}
    </Collapse>
  );
};

const DocumentTile = ({ document: { icon_png, label, file_url } }: { document: StoredDocument }) => {
  const styles = useStyles();
  return (
    <View style={styles.tile}>
      <SvgImage fullUri={icon_png} {...styles.logo} />
      <Label medium style={styles.tileLabel}>
        {label}
      </Label>
      {file_url !== '' && <PhotoTaken />}
    </View>
  );
};

const useStyles = createUseStyles(({ wp }) => ({
  body: { gap: wp(12), paddingVertical: wp(15), borderTopWidth: 1, borderColor: theme.borderLine },
  edit: { height: wp(40) },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    padding: wp(10),
    borderRadius: wp(8),
    backgroundColor: theme.lightGrey1,
  },
  logo: { width: wp(32), height: wp(32) },
  tileLabel: { flex: 1 },
}));
