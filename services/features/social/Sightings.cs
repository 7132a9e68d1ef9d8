/*
 * Works out when each townsperson was last about, from chat messages, bouts and catches. Deeds
 * gathers these once, at construction, and LastOf compares the latest with the sign-in time.
 */
namespace Korvane.Services;

/// <summary>When the townsfolk were last about. Nobody talks, calls at the pier or fishes while they are away.</summary>
sealed class Sightings(Call call)
{
    /// <summary>
    /// Deeds later than now are dropped, so nobody is seen in the future.
    /// </summary>
    readonly Dictionary<string, DateTimeOffset> latest = Deeds(call).Where(deed => deed.At <= call.Now)
        .GroupBy(deed => deed.PlayerId, deed => deed.At).ToDictionary(deeds => deeds.Key, Enumerable.Max);

    public DateTimeOffset LastOf(Player other) =>
        latest.TryGetValue(other.Id, out var at) && at > other.SignedInAt ? at : other.SignedInAt;

    static IEnumerable<(string PlayerId, DateTimeOffset At)> Deeds(Call call)
    {
        // Two days from here cover yesterday and today.
        var (player, yesterday) = (call.Player, call.Now.DayStart.AddDays(-1));
        ChatType[] channels = player.GuildId == 0 ? [ChatType.all] : [ChatType.all, ChatType.guild];
        var talk = channels.SelectMany(channel => ChatHandlers.Heard(channel, call))
            .Select(message => (message.sender.sender_id, DateTimeOffset.Parse(message.sent_at)));
        // Rival numbers start at 1, the list at 0.
        var visits = player.Duels.Bouts.Concat(player.Cup.Bouts).Where(bout => !bout.IsAway)
            .Select(bout => (Townsfolk.People[bout.RivalNumber - 1].Id, bout.At));
        var catches = new BigCatch(player, call.Now).Of(yesterday, days: 2).Where(turn => turn.Who != Catch.ThePlayer)
            .Select(turn => (Townsfolk.People[turn.Who - 1].Id, turn.At));
        return [.. talk, .. visits, .. catches];
    }
}
