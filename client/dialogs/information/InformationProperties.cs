/*
 * Carries what the opener of the coming-soon dialog or the medal list chooses; each layer reads
 * its values once, at initialization.
 */
namespace Korvane.Common;

public sealed class CommonComingSoonDialogProperties : Properties
{
    public string? TitleTextLocalizationKey { get => Get<string>("TitleTextLocalizeKey"); set => Set("TitleTextLocalizeKey", value); }
    public string? LabelTextLocalizationKey { get => Get<string>("LabelTextLocalizeKey"); set => Set("LabelTextLocalizeKey", value); }
    /// <summary>
    /// Null or empty hides the button to the site.
    /// </summary>
    public string? OfficialSiteUrl { get => Get<string>("OfficialSiteUrlKey"); set => Set("OfficialSiteUrlKey", value); }
}

public sealed class CommonExchangeItemsProperties : Properties
{
    /// <summary>0 is every category.</summary>
    public MedalCategoryType CategoryType { get; set; }
}
