namespace Korvane.Services;

static class AgreementHandlers
{
    /// <summary>The title asks this before a first day, which is when somebody who has lost their game must hear of it.</summary>
    public static AgreementStatusResponse Status(AgreementStatusRequest request, Call call)
    {
        call.Services.Game.TellOfLoss();
        return new()
        {
            latest_agreement_id = Account.LatestAgreementId,
            latest_privacy_policy_id = Account.LatestPrivacyPolicyId,
            player_agreement_id = call.Account.AgreementId,
            player_privacy_policy_id = call.Account.PrivacyPolicyId,
        };
    }

    public static AgreementSignResponse Sign(AgreementSignRequest request, Call call)
    {
        call.Account.AgreementId = Math.Min(request.agreement_id, Account.LatestAgreementId);
        call.Account.PrivacyPolicyId = Math.Min(request.privacy_policy_id, Account.LatestPrivacyPolicyId);
        return new() { agreement_id = call.Account.AgreementId, privacy_policy_id = call.Account.PrivacyPolicyId };
    }
}
