namespace Korvane.Common.Vip;

/// <summary>The player's Patron Rank, and the way to the next.</summary>
public sealed class VipProgress : Component
{
    public Text vipRankText = null!;
    public Text nextValueText = null!;
    public Gauge vipPointSlider = null!;

    /// <summary>All the points that it takes to reach the level.</summary>
    public static int PointsFor(int level) =>
        MasterDataManager.Current.VipLevel.Where(row => row.Level <= level).Sum(row => row.PointNeededFromPrevLevel);

    public void Setup(PlayerPlayer player)
    {
        var next = MasterDataManager.Current.VipLevel.FirstWith(row => row.Level, player.VipLevel + 1);
        var progress = player.vip_point - PointsFor(player.VipLevel);
        vipRankText.Set(player.VipLevel);
        vipPointSlider.Value = next is null ? 1 : (float)progress / next.PointNeededFromPrevLevel;
        nextValueText.Value = next is null
            ? LocalizationText.Get("patron.highest")
            : LocalizationText.Format("patron.next", next.PointNeededFromPrevLevel - progress);
    }
}
