/*
 * Carries a currency and the amount missing of it, under two string keys.
 */
namespace Korvane;

public sealed class CommonShortageDialogProperties : Properties
{
    public ItemType ItemType { get => Get<ItemType>("ItemType"); set => Set("ItemType", value); }
    public long ShortageCount { get => Get<long>("ShortageCountKey"); set => Set("ShortageCountKey", value); }
}
