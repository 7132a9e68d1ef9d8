/*
 * Shows the terms dialog for one pair of document ids and sends the player's agreement. Pair ties
 * each tick box to its read button, and once both boxes are ticked the request button leads to
 * Sign. The Properties object that came in is handed back on closing, so the opener learns the
 * result from IsAgreed.
 */
namespace Pellox.Title;

/// <summary>Has the player open, tick and agree to the terms and the privacy policy.</summary>
public sealed class TitleTermsConfirmDialogLayer : ViewLayer<TermsConfirmProperties>
{
    public CommonUniqueDialog dialog = null!;
    public Text dialogBodyText = null!;
    public CommonPushButton termsButton = null!;
    public CommonPushButton policyButton = null!;
    public CommonPushButton agreeTermsRadioButton = null!;
    public CommonPushButton agreePolicyRadioButton = null!;
    public CommonPushButton requestButton = null!;

    bool AreBothTicked => agreeTermsRadioButton.IsOn && agreePolicyRadioButton.IsOn;

    protected override void InitializeOnce()
    {
        dialogBodyText.SetLocalizationKey(Properties.IsFirstAgree ? "terms.first" : "terms.changed");
        Pair(termsButton, agreeTermsRadioButton, "terms.readTerms",
            onShown => TermsUtility.OpenAgreement(this, Properties.LatestAgreementId, onShown));
        Pair(policyButton, agreePolicyRadioButton, "terms.readPolicy",
            onShown => TermsUtility.OpenPrivacyPolicy(this, Properties.LatestPrivacyPolicyId, onShown));
        requestButton.SetColor(false);
        requestButton.OnClickUp.AddListener(OnClickAgreeButton);
        dialog.OnClosed.AddListener(() => CloseView(Properties));
    }

    protected override void OnLayerAppearOnce() => dialog.Open();

    // A box can be ticked only once its text has been opened.
    void Pair(CommonPushButton readButton, CommonPushButton box, string unreadKey, Action<Action> open)
    {
        // Each call of Pair has its own flag, shared by the two listeners, so reading the terms
        // does not unlock the policy box.
        var isRead = false;
        box.SetColor(false);
        readButton.OnClickUp.AddListener(() => open(() => box.SetColor(isRead = true)));
        box.OnClickUp.AddListener(() =>
        {
            if (!isRead)
            {
                // Set back before AreBothTicked is read below, so an unread text does not count as
                // ticked.
                box.SetStateOn(false);
                this.ShowLocalizedToast(unreadKey);
            }
            requestButton.SetColor(AreBothTicked);
        });
    }

    void OnClickAgreeButton()
    {
        // The colour of the button is no guard, so the ticks are tested again before anything is
        // sent.
        if (AreBothTicked)
            Sign();
        else
            this.ShowLocalizedToast("terms.tickBoth");
    }

    void Sign() => this.Send(
        new AgreementSignRequest { agreement_id = Properties.LatestAgreementId, privacy_policy_id = Properties.LatestPrivacyPolicyId },
        _ =>
        {
            // Set before closing, since closing hands Properties back and the title goes on only
            // if this is true.
            Properties.IsAgreed = true;
            dialog.Close();
        });
}
