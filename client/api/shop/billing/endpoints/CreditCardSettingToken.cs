/*
 * Gets a token for the credit card settings in the given language. It comes back as
 * purchase_token, the same field name as when starting a purchase.
 */
namespace Korvane.Network.Apis.Pas;

public sealed partial class CreditCardSettingTokenRequest : ApiRequest<CreditCardSettingTokenRequest, CreditCardSettingTokenResponse>
{
    public string language = "";

    public override string GetPath => "/pas/gmopgcreditcard/v1/setting_token";
}

public sealed partial class CreditCardSettingTokenResponse : ApiResponse<CreditCardSettingTokenRequest, CreditCardSettingTokenResponse>
{
    public string purchase_token = "";
}
