namespace Korvane.Common.Shop;

/// <summary>Anything for sale, as the checks before a purchase read it.</summary>
public interface IConfirmArticle : IHasLimitArticle
{
    IPrice[] Prices { get; }
    bool IsRealMoney { get; }
    bool HasDiscount => DiscountRate > 0;

    /// <summary>In percent.</summary>
    int DiscountRate => 0;

    bool HasOpenPlayerRank => OpenPlayerRank > 0;
    int OpenPlayerRank => 0;
    bool HasOpenVipRank => OpenVipRank > 0;
    int OpenVipRank => 0;
    DateTimeOffset EndAt => default;
}

/// <summary>A pack or a pass, as the purchase confirmation shows it. What does not apply stays as it is here.</summary>
public interface IConfirmItemPackInfo : IConfirmArticle
{
    bool IsDisplayPackThumbnail => PackThumbnailId is not "";
    string PackThumbnailId => "";
    string PackName { get; }
    string PackDescription { get; }

    /// <summary>The store's own wording of a price in real money.</summary>
    string PackLocalizedPrice => "";

    IPrice Price { get; }
    IConfirmItem[] ContentItems { get; }
    bool HasPurchaseValidityPeriod => false;

    /// <summary>The period that it grants is running.</summary>
    bool IsValidityPeriod => false;

    /// <summary>Buying it now extends the running period.</summary>
    bool IsAdvancePurchasePeriod => false;

    int AdditionalValidityDays => 0;
    DateTimeOffset ValidityPeriodEndAt => default;
    bool IsMissionPass => false;
    DateTimeOffset MissionPassPeriodEndAt => default;
    string NoticeMessage => "";
}

/// <summary>One line of what a pack or a box holds.</summary>
public interface IConfirmItem
{
    ItemType ItemType { get; }
    int ItemId { get; }
    int Level => 0;
    bool HasLevel => Level > 0;
    string Name { get; }
    long Quantity { get; }

    /// <summary>What so many purchases bring together. The lines of a box tell of one box, as each is opened by itself.</summary>
    long QuantityFor(int purchases) => Quantity;

    /// <summary>In percent; 0 for what is certain.</summary>
    float Probability => 0;

    /// <summary>Begins a section, unless it is empty.</summary>
    string SectionHeaderTitle => "";
}
