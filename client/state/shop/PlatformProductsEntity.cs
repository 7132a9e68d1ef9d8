namespace Korvane.Network.Entities;

/// <summary>What is sold for real money, and what the last such purchase gave.</summary>
public sealed class PlatformProductsEntity(string[] productIds) : Entity<PlatformProductsEntity>
{
    string[] productIdsAll = productIds;
    ChargeProductBonusResponse lastBonus = new();

    public IReadOnlyList<string> ProductIdsAll => productIdsAll;

    /// <summary>A charge reward waits to be received.</summary>
    public bool HasBadge { get; private set; }

    public void AddProductIdIfNone(IEnumerable<string> ids) => productIdsAll = [.. productIdsAll.Union(ids)];

    public void UpdateChargeBadge(bool hasBadge)
    {
        HasBadge = hasBadge;
        Broker.Default.Publish(new UpdateHomeEntity());
    }

    public void UpdateCachedProductBonus(ChargeProductBonusResponse response) => lastBonus = response;

    /// <summary>A pass is the product itself, and so not among its contents.</summary>
    public (string ProductName, CommonItemListContent[] Contents, bool HasBonusItems) GetPurchasedContents()
    {
        var contents = lastBonus.updated_items
            .Where(item => item.ItemType is not (ItemType.mission_pass or ItemType.stage_up_pass))
            .Select(item => new CommonItemListContent(item.ItemType, item.id, item.after_quantity - item.before_quantity));
        return (LocalizationText.FromServer(lastBonus.product_name), [.. contents], lastBonus.has_bonus_items);
    }
}
