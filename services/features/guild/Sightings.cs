namespace Korvane.Services;

/// <summary>
/// When each member of the player's guild was last about. Their sign-in may lie before what they have since said in the chat, or caught.
/// </summary>
sealed class Sightings
{
    static readonly ChatType[] Channels =
        [ChatType.guild, ChatType.guild_fixed, ChatType.world_group, ChatType.universal, ChatType.all];

    readonly Call call;
    readonly Dictionary<string, DateTimeOffset> deeds;

    public Sightings(Call call)
    {
        this.call = call;
        deeds = Channels.SelectMany(type => new ChatChannel(type, call, isListening: false).Voices)
            .Concat(new BigCatch(call.Player, call.Now).In(GuildRaidRankingPeriod.daily).Select(turn => (turn.Who, turn.At)))
            .Where(deed => deed.Who > 0)
            .GroupBy(deed => deed.Who, deed => deed.At)
            .ToDictionary(all => Townsfolk.People[all.Key - 1].Id, all => all.Max());
    }

    /// <summary>The player themselves is here now.</summary>
    public DateTimeOffset LastOf(Player member) => member == call.Player ? call.Now
        : deeds.TryGetValue(member.Id, out var at) && at > member.SignedInAt ? at : member.SignedInAt;
}
