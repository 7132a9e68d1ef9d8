namespace Pellox.Title;

public sealed class TitleProperties : Properties
{
    /// <summary>The list of worlds has been closed over this title.</summary>
    public bool IsViewedServerChange { get => Get<bool>("IsViewedServerChange"); set => Set("IsViewedServerChange", value); }
}

public sealed class PopServerChangeProperties : Properties
{
    /// <summary>Another world is the current one now.</summary>
    public bool IsChange { get => Get<bool>("IsChangeKey"); set => Set("IsChangeKey", value); }
}

/// <summary>The versions that the player is to agree to. It is also the dialog's answer.</summary>
public sealed class TermsConfirmProperties : Properties
{
    public bool IsAgreed { get => Get<bool>("KeyIsAgreed"); set => Set("KeyIsAgreed", value); }
    public bool IsFirstAgree { get => Get<bool>("KeyIsFirstAgree"); set => Set("KeyIsFirstAgree", value); }
    public int LatestAgreementId { get => Get<int>("KeyLatestAgreementId"); set => Set("KeyLatestAgreementId", value); }
    public int LatestPrivacyPolicyId { get => Get<int>("KeyLatestPrivacyPolicyId"); set => Set("KeyLatestPrivacyPolicyId", value); }
}
