/*
 * Ties each button of a dialog to the legal text that it opens. Terms and privacy policy go
 * through TermsUtility with the ids from the player entity, the other three through TownDirector.
 * The actions are lambdas, so the player and the director are looked up at the click and not when
 * the view is initialised.
 */
namespace Pellox.Town.Home;

/// <summary>The ways to the legal texts.</summary>
public sealed class TownHomeMenuNoteDialogLayer : ViewLayer
{
    public CommonUniqueDialog dialog = null!;
    public CommonPushButton termsOfServiceButton = null!;
    public CommonPushButton privacyPolicyButton = null!;
    public CommonPushButton rightNoticeButton = null!;
    public CommonPushButton specialCommercialCodeButton = null!;
    public CommonPushButton actOnSettlementButton = null!;

    static PlayerEntity? Player => EntityRepository.Get<PlayerEntity>();
    static TownDirector Town => ComponentLocator.Get<TownDirector>();

    protected override void InitializeOnce()
    {
        // Without a player entity the id passed is 0, here and for the privacy policy.
        On(termsOfServiceButton, () => TermsUtility.OpenAgreement(this, Player?.AgreementId ?? 0));
        On(privacyPolicyButton, () => TermsUtility.OpenPrivacyPolicy(this, Player?.PrivacyPolicyId ?? 0));
        On(rightNoticeButton, () => Town.OpenRightNotice());
        On(specialCommercialCodeButton, () => Town.OpenSpecialCommercialTransaction(isFrontTopCanvas: false, isHideWalletBar: false));
        On(actOnSettlementButton, () => Town.OpenActOnSettlement(isFrontTopCanvas: false));
        dialog.OnClosed.Subscribe(_ => CloseView()).AddTo(this);
    }

    protected override void OnLayerAppearOnce() => dialog.Open();

    void On(CommonPushButton button, Action open) => button.OnClickUp.Subscribe(_ => open()).AddTo(this);
}
