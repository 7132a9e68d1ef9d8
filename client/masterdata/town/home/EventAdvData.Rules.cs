namespace MasterData;

public sealed partial class EventAdvData
{
    /// <summary>The kind of event that the entry leads to.</summary>
    public RaidType RaidType =>
        TransitionType != BannerType.raid_event ? RaidType.regular_raid
        : Enum.TryParse<RaidType>(Param1, out var type) ? type
        : DataFault.Report<RaidType>($"global_menu > ホームADV Param1:{Param1}が不正なRaidTypeです");

    public int RaidId =>
        TransitionType != BannerType.raid_event ? 0
        : int.TryParse(Param2, out var id) ? id
        : DataFault.Report<int>($"global_menu > ホームADV Param2:{Param2}が不正なRaidIdです");

    public bool IsWithin => ServerDateTime.IsValidWith(StartAt, EndAt);

    public bool IsStandby => !ServerDateTime.IsValidStartAt(StartAt);

    public ITipsPage[] Tips =>
        field ??= [.. Tables.EventTips.AllWith(row => row.TipsId, TipsId).OrderBy(row => row.Page).Select(ToPage)];

    TipsPage ToPage(EventTipsData row) => new(row, RaidId);

    // Entries may share a series of pages, yet each shows the pictures of its own event.
    sealed record TipsPage(EventTipsData Row, int GameEventId) : ITipsPage
    {
        public string ResourcePath =>
            ResourcePaths.Format(PathType.GameEventTipsImage, GameEventId, Row.ResourceId, Row.Page, ResourcePaths.LanguageSuffix);

        public bool IsRawAssets => true;
    }
}
