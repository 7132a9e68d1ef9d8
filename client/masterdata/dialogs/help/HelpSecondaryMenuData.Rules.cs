namespace MasterData;

public sealed partial class HelpSecondaryMenuData
{
    /// <summary>
    /// Zero and negative ids both count as no tertiary page.
    /// </summary>
    public bool IsContainsTertiaryMenu => TertiaryMenuId > 0;

    /// <summary>
    /// LastAt expressed in the server's time zone.
    /// </summary>
    public DateTimeOffset LastUpdateAt => LastAt.MoveOffset(ServerDateTime.ServerTimeZone);
}
