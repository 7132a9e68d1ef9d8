namespace Pellox.Common;

/// <summary>One currency or item that a screen wants in the wallet bar.</summary>
public sealed record WalletItem
{
    /// <param name="isViewPaid">Shows the paid part of a coin beside its total.</param>
    public WalletItem(ItemType itemType, int id = 0, bool isViewPaid = false)
    {
        Id = id;
        ItemType = itemType switch
        {
            >= ItemType.oshi and <= ItemType.common_oshi when isViewPaid => ItemType.paid_oshi,
            >= ItemType.hime and <= ItemType.common_hime when isViewPaid => ItemType.paid_hime,
            _ => itemType,
        };
    }

    public ItemType ItemType { get; }
    public int Id { get; }
}
