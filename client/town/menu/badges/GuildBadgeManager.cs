namespace Korvane.Common.GlobalMenu;

/// <summary>The Guild door has a badge while something waits there, or the Big Catch has tries left.</summary>
public sealed class GuildBadgeManager : MenuComponent
{
    public void UpdateGlobalMenuBadge() => Publish(new ShowBadgeForGuild(
        EntityRepository.GetOrNull<GuildEntity>() is { IsGuildJoined: true } guild
        && (guild.IsGlobalBadge || EntityRepository.GetOrNull<GuildRaidEntity>() is { RemainingDailyCount: > 0 })));

    protected override void OnCreated()
    {
        On<UpdateGuildEntityMessage>(UpdateGlobalMenuBadge);
        On<UpdateGuildRaidEntity>(UpdateGlobalMenuBadge);
    }
}
