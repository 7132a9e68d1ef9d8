/*
 * Reports and records which agreement and privacy policy versions an account has accepted. Both
 * are kept on the account, not on a player.
 */
namespace Korvane.Services;

static class AgreementHandlers
{
    public static AgreementStatusResponse Status(AgreementStatusRequest request, Call call) => new()
    {
        latest_agreement_id = Account.LatestAgreementId,
        latest_privacy_policy_id = Account.LatestPrivacyPolicyId,
        player_agreement_id = call.Game.AccountOf(call.AccountId).AgreementId,
        player_privacy_policy_id = call.Game.AccountOf(call.AccountId).PrivacyPolicyId,
    };

    public static AgreementSignResponse Sign(AgreementSignRequest request, Call call)
    {
        // Min caps the number at the latest version: with 1 as the latest, a request for 5 stores
        // 1. The answer returns the stored numbers, not the requested ones.
        call.Game.AccountOf(call.AccountId).AgreementId = Math.Min(request.agreement_id, Account.LatestAgreementId);
        call.Game.AccountOf(call.AccountId).PrivacyPolicyId = Math.Min(request.privacy_policy_id, Account.LatestPrivacyPolicyId);
        return new() { agreement_id = call.Game.AccountOf(call.AccountId).AgreementId, privacy_policy_id = call.Game.AccountOf(call.AccountId).PrivacyPolicyId };
    }
}
