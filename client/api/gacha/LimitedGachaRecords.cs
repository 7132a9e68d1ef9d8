/*
 * Gives the limited gacha records typed dates and enums in place of their raw strings and ints.
 * Nothing is cached, so each read parses or casts the current raw field again.
 */
namespace Korvane.Network.Apis;

public partial class LimitedGachaDetail
{
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
    /// <summary>
    /// False when end_at parsed to the default date, so check it before showing EndAt.
    /// </summary>
    public bool HasEndAt => !EndAt.IsDefault();
    public ResetConditionType ResetConditionType => (ResetConditionType)reset_condition_type;
}

public partial class LimitedGachaLotItem
{
    public ItemType ItemType => (ItemType)item_type;
}

public partial class LimitedGachaRedeemingItem
{
    public ItemType ItemType => (ItemType)item_type;
}

public partial class LimitedGachaHistory
{
    public DateTimeOffset ExecutedAt => ServerDateTime.ParseOrDefault(executed_at);
}

public partial class LimitedGachaBadgeInfo
{
    public DateTimeOffset StartAt => ServerDateTime.ParseOrDefault(start_at);
    public DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(end_at);
}
