/*
 * Carries a dialog flag on the join request and applies the answer: own guild entity first, then
 * the proposal list, then the messages.
 */
namespace Korvane.Network.Apis;

public partial class GuildJoinRequest
{
    public GuildJoinRequest() { }

    public GuildJoinRequest(bool isDisableResponseDialog) => IsDisableResponseDialog = isDisableResponseDialog;

    /// <summary>The chat has sent it and tells the outcome itself.</summary>
    public bool IsDisableResponseDialog { get; }
}

public partial class GuildJoinResponse
{
    public override void OnFinishResponse()
    {
        EntityRepository.Get<GuildEntity>()?.Update(this);
        var proposed = EntityRepository.GetOrNull<GuildListEntity>()?.Guilds;
        // Skipped when no list is held or the guild is not in it.
        proposed?.FirstWith(row => row.guild_info.guild_id, guild_id_selected)?.is_requested = true;
        TownBroker.Current.Publish(new GuildJoinResponseMessage(this));
        // A mere request leaves the units alone.
        if (is_join_guild)
            Broker.Default.Publish(new UpdateUnitMessage(IsBlockTap: false));
    }
}
