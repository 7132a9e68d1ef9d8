namespace Korvane.Network.Apis;

/// <summary>Drains in a straight line from the server's last calculation to its end, and stands still while nothing grows.</summary>
public partial class BackstageGauge
{
    public bool IsIndefiniteTime => EndAt.IsDefault();
    public bool IsMaxExtendCount => MasterDataManager.Current.BackstageExtendGauge.All(row => extended_gauge_count >= row.ToExtendCount);

    DateTimeOffset EndAt => ServerDateTime.ParseOrDefault(gauge_end_at);
    DateTimeOffset CalculatedAt => ServerDateTime.ParseOrDefault(calculated_at);

    /// <summary>The moment at which the gauge is read.</summary>
    public DateTimeOffset GetGaugeAt(bool isPaused)
    {
        if (isPaused)
            return CalculatedAt;
        var now = ServerDateTime.Now;
        return EndAt <= CalculatedAt || EndAt <= now ? EndAt : now;
    }

    public TimeSpan GetRemainingTime(bool isPaused) => EndAt - GetGaugeAt(isPaused);

    public bool IsOutOfTime(bool isPaused) => !IsIndefiniteTime && GetRemainingTime(isPaused) == TimeSpan.Zero;

    public float GetGaugeRate(bool isPaused)
    {
        if (remaining_gauge_point < 1 || max_gauge_point < 1 || IsOutOfTime(isPaused))
            return 0;
        var rate = (float)remaining_gauge_point / max_gauge_point;
        if (isPaused || IsIndefiniteTime)
            return rate;
        var slope = -rate / (EndAt - CalculatedAt).TotalSeconds;
        return Math.Clamp(rate + (float)(slope * (ServerDateTime.Now - CalculatedAt).TotalSeconds), 0, 1);
    }

    public int GetRemainingPoint(bool isPaused) =>
        IsIndefiniteTime ? remaining_gauge_point : (int)MathF.Round(GetGaugeRate(isPaused) * max_gauge_point);

    /// <summary>By how much these points would pass the maximum; they fit at 0 and below.</summary>
    public int GetOverflowPoint(bool isPaused, int point) => point + GetRemainingPoint(isPaused) - max_gauge_point;
}
