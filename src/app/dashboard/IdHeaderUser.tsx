import { LoadingPlaceholder, LoadingPlaceholderContainer } from '@/ui/states/LoadingPlaceholder';
import { createUseStyles } from '@/ui/styles';
import { gradients, theme } from '@/ui/theme';

/** The placeholder for the account number until the client has an account. */
export const IdHeaderUser = () => (
  <LoadingPlaceholderContainer duration={1500} delay={500} colorLinearGradient={gradients.labeliDUser}>
    <LoadingPlaceholder shape="RECTANGLE" style={useStyles().bar} />
  </LoadingPlaceholderContainer>
);

const useStyles = createUseStyles(({ wp }) => ({
  bar: {
    width: wp(70),
    height: wp(14),
    marginTop: 0,
    borderRadius: wp(30),
    backgroundColor: theme.bgIdUser,
  },
}));
