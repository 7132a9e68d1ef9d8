/*
 * Draws one entry of the guild's activities and announces a click on it. UpdateContent keeps the
 * model and sets the look from its type, the tries left today and the rank lock; the click handler
 * reads that model and either shows a toast or publishes ClickGuildContentsMessage on TownBroker.
 */
namespace Korvane.Town.Guild;

public enum GuildContentsType { ComingSoon, GuildRaid }

public sealed record GuildContentsModel(GuildContentsType ContentsType);

/// <summary>The way to something that the guild does together.</summary>
public sealed class GuildContentsCell : InfiniteGridCell
{
    const PlayerRankBonusType RaidLock = PlayerRankBonusType.unlock_guild_raid;

    public CommonPushButton button = null!;
    public CommonBadge badge = null!;
    public Node goComingSoon = null!;
    public Node goGuildRaid = null!;
    public Text guildRaidRemainingCountText = null!;

    GuildContentsModel? model;

    static string LockText => LocalizationText.Format("UnlockedPlayerRankFormat", RaidLock.GetTargetRank());

    public void UpdateContent(GuildContentsModel model)
    {
        this.model = model;
        var isRaid = model.ContentsType == GuildContentsType.GuildRaid;
        var tries = EntityRepository.Get<GuildRaidEntity>().RemainingDailyCount;
        goComingSoon.SetActive(!isRaid);
        goGuildRaid.SetActive(isRaid);
        badge.SetActive(isRaid && tries > 0);
        button.SetColor(isRaid && !RaidLock.IsLocked());
        // The lock comes first, then the tries: a locked raid names the rank needed, an open one
        // with 2 tries shows 2, and with 0 tries the text for tomorrow appears.
        guildRaidRemainingCountText.Value = RaidLock.IsLocked() ? LocalizationText.Format("guild.catch.rank", RaidLock.GetTargetRank())
            : LocalizationText.Format(tries > 0 ? "guild.catch.tries" : "guild.catch.tomorrow", tries);
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
    {
        // The lock is checked anew on each click, not taken from the last drawing. Before the
        // first UpdateContent there is no model, and a click does nothing.
        if (model?.ContentsType == GuildContentsType.GuildRaid && RaidLock.IsLocked())
            this.ShowToast(LockText);
        else if (model is not null)
            TownBroker.Current.Publish(new ClickGuildContentsMessage(model.ContentsType));
    });
}
