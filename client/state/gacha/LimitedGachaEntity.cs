namespace Korvane.Network.Entities;

/// <summary>Decides whether the button of the limited gacha shows, and with a badge.</summary>
public sealed class LimitedGachaEntity(LimitedGachaBadgeInfo[] infos) : Entity<LimitedGachaEntity>
{
    public static bool IsOpenLimitedGacha(LimitedGachaBadgeInfo info) => ServerDateTime.IsValidWith(info.StartAt, info.EndAt);

    public bool HasLimitedGacha() => infos.Any(IsOpenLimitedGacha);

    public bool HasBadge() => infos.Any(info =>
        IsOpenLimitedGacha(info) && !info.is_completed && info.redeeming_items.Any(item => item.ItemType.ToPossession(item.item_id) > 0));

    /// <summary>The open one that ends first.</summary>
    public LimitedGachaBadgeInfo? GetNearLimitedGachaBadgeInfo() =>
        infos.Where(IsOpenLimitedGacha).MinBy(info => info.EndAt.IsDefault() ? DateTimeOffset.MaxValue : info.EndAt);

    public void UpdateCompleted(int limitedGachaId) => infos.FirstWith(info => info.limited_gacha_id, limitedGachaId)?.is_completed = true;
}
