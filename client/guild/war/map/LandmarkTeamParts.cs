namespace Pellox.Town.Live.Gvg;

/// <summary>Who visits a site and who hosts it, with the teams in their lines.</summary>
public sealed class LandmarkTeamParts : Component
{
    public LandmarkTeamRow attackSideParts = null!;
    public LandmarkTeamRow defenseSideParts = null!;

    public void Setup(int siteId)
    {
        if (GvgUtility.War.GetSite(siteId) is not { } site)
            return;
        attackSideParts.Setup(site.IsOwnerFixed ? 0 : site.AttackGuildId, site.AttackEntriesCount);
        defenseSideParts.Setup(site.DefenseGuildId, site.DefenseEntriesCount);
    }
}

/// <summary>It holds the state "own" for the player's guild, and "empty" for nobody.</summary>
public sealed class LandmarkTeamRow : Component
{
    public Text guildNameText = null!;
    public Text entryCountText = null!;

    public void Setup(int guildId, int entryCount)
    {
        var name = GvgUtility.GuildName(guildId);
        guildNameText.Value = name ?? LocalizationText.Get("TownGvgEmptyGuildName");
        entryCountText.Set(entryCount);
        Node.SetState("own", GvgUtility.IsOwn(guildId));
        Node.SetState("empty", name is null);
    }
}
