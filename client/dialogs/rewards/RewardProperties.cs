/*
 * Wraps entries of the inherited Properties store in typed accessors: each setter writes under a
 * string key and its getter reads the same key back. Nothing is checked or computed on the way.
 * The two keys of a pair must stay equal, or a value that was set would not be found again. Some
 * getters name a fallback, so a caller may leave those out; the nullable texts have none, and a
 * reader has to be ready for null.
 */
namespace Korvane.Common;

/// <summary>Without keys the dialog has its own words.</summary>
public sealed class CommonGetRewardDialogProperties : Properties
{
    /// <summary>
    /// The empty list as fallback lets a reader loop over it without a null check when nobody has
    /// set it.
    /// </summary>
    public IReadOnlyList<CommonItemListContent> Contents
    {
        get => Get<IReadOnlyList<CommonItemListContent>>("KeyContents", []);
        set => Set("KeyContents", value);
    }

    public string? TitleLocalization { get => Get<string>("KeyTitleLocalization"); set => Set("KeyTitleLocalization", value); }
    public string? HeaderLocalization { get => Get<string>("KeyHeaderLocalization"); set => Set("KeyHeaderLocalization", value); }
    public bool IsHideContentsText { get => Get<bool>("KeyIsHideContentsText"); set => Set("KeyIsHideContentsText", value); }
    public bool IsShowWalletBar { get => Get<bool>("KeyIsShowWalletBar"); set => Set("KeyIsShowWalletBar", value); }
}

public sealed class PointRewardProperties : Properties
{
    public long TotalPoint { get => Get<long>("KeyTotalPoint"); set => Set("KeyTotalPoint", value); }
    public string? TitleLocalizationKey { get => Get<string>("KeyTitleLocalizationKey"); set => Set("KeyTitleLocalizationKey", value); }

    /// <summary>
    /// Left unset, it reads as the key "AcquiredPoints", so a caller sets it only to word the label
    /// differently.
    /// </summary>
    public string PointLabelLocalizationKey
    {
        get => Get<string>("KeyPointLabelLocalizationKey", "AcquiredPoints");
        set => Set("KeyPointLabelLocalizationKey", value);
    }

    public string PointValueLocalizationKey
    {
        get => Get<string>("KeyPointValueLocalizationKey", "format_separator");
        set => Set("KeyPointValueLocalizationKey", value);
    }

    public string? OverrideRequiredPointValueLocalization
    {
        get => Get<string>("KeyOverrideRequiredPointValueLocalization");
        set => Set("KeyOverrideRequiredPointValueLocalization", value);
    }

    public string? CommentLocalizationKey
    {
        get => Get<string>("KeyCommentLocalizationKey");
        set => Set("KeyCommentLocalizationKey", value);
    }

    /// <summary>
    /// Its key carries the name of the type, not of the property, which matters to code that reads
    /// by key.
    /// </summary>
    public PointRewardIconDisplayType IconDisplayType
    {
        get => Get<PointRewardIconDisplayType>("KeyPointRewardIconDisplayType");
        set => Set("KeyPointRewardIconDisplayType", value);
    }

    /// <summary>The highest first.</summary>
    public IPointRewardCellModel[] Models { get => Get<IPointRewardCellModel[]>("KeyModels", []); set => Set("KeyModels", value); }
}

public sealed class CampaignWinnerProperties : Properties
{
    public string? CampaignUniqueId { get => Get<string>("CampaignUniqueIdKey"); set => Set("CampaignUniqueIdKey", value); }
}
