/*
 * Lookups and sums that the Galley's layers share. FillThePot feeds the free points, the unlocked
 * suppers and the player's stock into Fill, which works on its arguments alone.
 */
namespace Pellox.Town.Backstage;

public static class BackstageUtility
{
    public static BackstageEntity Galley => EntityRepository.Get<BackstageEntity>();

    public static IEnumerable<BackstageBoxLunchData> Menu =>
        MasterDataManager.Current.BackstageBoxLunch.OrderByDescending(row => row.ManagementPriority);

    /// <summary>What still fits into the pot.</summary>
    public static int FreePoints => -(Galley.Gauge?.GetOverflowPoint(Galley.IsPaused(), 0) ?? 0);

    public static long Possession(this BackstageBoxLunchData lunch) => ItemType.consumable_item.ToPossession(lunch.ConsumableItemId);

    public static bool IsLocked(this BackstageBoxLunchData lunch) =>
        EntityRepository.Get<PlayerEntity>().Player.VipLevel < lunch.OpenVipLevel;

    /// <summary>The largest first, as many of each as fit without spilling. Those of which none fit are named with a count of 0.</summary>
    public static List<(BackstageBoxLunchData Lunch, long Count)> Fill(
        long freePoints, IEnumerable<BackstageBoxLunchData> lunches, Func<BackstageBoxLunchData, long> held)
    {
        List<(BackstageBoxLunchData, long)> chosen = [];
        // Leaves out suppers worth no points, which would divide by zero below, and those the
        // player has none of.
        var usable = lunches.Where(one => one.RecoveryGaugePoint > 0 && held(one) > 0);
        foreach (var lunch in usable.OrderByDescending(one => one.RecoveryGaugePoint))
        {
            // Division rounds down, so a part of a supper isn't used. With 250 free, one supper of
            // 100 and ten of 30: min(2, 1) = 1 leaves 150, then min(5, 10) = 5 leaves 0.
            var count = Math.Min(freePoints / lunch.RecoveryGaugePoint, held(lunch));
            chosen.Add((lunch, count));
            freePoints -= count * lunch.RecoveryGaugePoint;
        }
        return chosen;
    }

    public static List<(BackstageBoxLunchData Lunch, long Count)> FillThePot() =>
        Fill(FreePoints, Menu.Where(lunch => !lunch.IsLocked()), Possession);

    /// <summary>
    /// TotalHours counts days as hours: 1 day 2:05:09 gives 26, 5 and 9. From the limit on, only
    /// the limit is written.
    /// </summary>
    public static ReadOnlySpan<char> TimeText(TimeSpan left, int maxDisplayHours) => left.TotalHours >= maxDisplayHours
        ? LiveFormat.Write(LocalizationText.Get("galley.time.long"), maxDisplayHours)
        : LiveFormat.Write(LocalizationText.Get("galley.time"), (int)left.TotalHours, left.Minutes, left.Seconds);
}
