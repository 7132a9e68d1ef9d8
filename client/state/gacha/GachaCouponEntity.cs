namespace Korvane.Network.Entities;

/// <summary>The coupons that the player has put to use, by gacha.</summary>
public sealed class GachaCouponEntity : Entity<GachaCouponEntity>
{
    readonly Dictionary<int, int> couponIds = [];

    public int this[int menuItemId]
    {
        get => couponIds.GetValueOrDefault(menuItemId);
        set => couponIds[menuItemId] = value;
    }

    public override void Clear() => couponIds.Clear();
}
