/*
 * Shows the own guild's rise by one level with a timeline and a sound. Play takes three holds that
 * keep other notices back, and Hide must follow to release them and publish
 * HideGuildRankUpMessage.
 */
namespace Korvane.Town.Guild;

/// <summary>The guild's new level. Nothing else comes up while it is shown.</summary>
public sealed class GuildRankUpEffect : Component
{
    public Timeline rankUpTimeline = null!;
    public GuildThumbnail crest = null!;
    public Text beforeLevelText = null!;
    public Text afterLevelText = null!;
    public Text roomText = null!;

    Hold[] holds = [];

    public void Play()
    {
        // Nothing happens without a guild or while the effect is already up; a second run would
        // overwrite holds not yet released.
        if (GuildUtility.MyGuild.GuildInfo is not { } guild || Node.ActiveSelf)
            return;
        Node.SetActive(true);
        crest.Setup(guild, isButtonActive: false);
        beforeLevelText.Set(guild.level - 1);
        afterLevelText.Set(guild.level);
        roomText.Set(guild.MaxMemberNumber);
        holds = [this.SuppressStillNotice(), this.SuppressResumeResult(), this.SuppressRankUp()];
        rankUpTimeline.Play();
        SeType.GuildRankUp.Play();
    }

    public void Hide()
    {
        Node.SetActive(false);
        Array.ForEach(holds, hold => hold.Dispose());
        TownBroker.Current.Publish(new HideGuildRankUpMessage());
    }
}
