namespace Korvane;

public sealed class MultiPvpMapProperties : Properties
{
    public DateTimeOffset LastRefreshAt { get => Get<DateTimeOffset>("LastRefreshAt"); set => Set("LastRefreshAt", value); }
    public int SelectSiteId { get; set; }
    public bool IsViewedSituationOnce { get; set; }

    /// <summary>For a layer that is unloaded under other views.</summary>
    public (Vector2 Position, bool ShowsSite) WhenCovered { get; set; }
}
