namespace Korvane.Common.GlobalMenu;

/// <summary>Who the player is: rank, name, the way to the next rank and the strongest cast. It leads to the calling card.</summary>
public sealed class PlayerInfo : MenuComponent
{
    public CommonPushButton playerProfileButton = null!;
    public Text playerName = null!;
    public Text rank = null!;
    public Text totalPower = null!;
    public ProfileThumbnail profileThumbnail = null!;

    /// <summary>For those who came first in last week's Twilight Cup.</summary>
    public UITextureLoader pvpExFrame = null!;

    public Gauge experience = null!;

    protected override void OnCreated()
    {
        Opens(playerProfileButton, "TownMyProfile");
        On<UpdatePlayerEntityMessage>(UpdatePlayerStatus);
        On<UpdatedUnitMessage>(UpdatePlayerStatus);
        On<UpdatedDeckMessage>(UpdatePlayerStatus);
        UpdatePlayerStatus();
    }

    void UpdatePlayerStatus()
    {
        if (Player?.Player is not { } player)
            return;
        playerName.Value = player.name;
        rank.Set(player.rank);
        totalPower.Set(player.TotalPower);
        experience.Value = player.AmountNextRank;
        profileThumbnail.SetupMyIcon(GameMode.stage, isEnableSkinMode: true);
        profileThumbnail.SetupMyIconFrame();
        var honour = EntityRepository.GetOrNull<PvpExEntity>()?.GetMySelfRankingDisplaySetting();
        pvpExFrame.Show(honour is null ? "" : ResourcePaths.Format(PathType.GlobalMenuPvpExFrame, honour.ResourceId));
    }
}
