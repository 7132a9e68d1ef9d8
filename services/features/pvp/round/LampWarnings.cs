/*
 * Catches the game up, then pushes one message for each team on its way to a lamp of the player's
 * whose id is above the map's LastWarnedId, so that no team is announced twice.
 */
namespace Korvane.Services;

/// <summary>Tells a player who has asked for it that somebody is on the way to one of their lamps.</summary>
static class LampWarnings
{
    const PushNotificationType Kind = PushNotificationType.multi_pvp_site_entry;

    public static void Push(Call call)
    {
        var player = call.Player;
        if (player.Round.Map is not { } map || player.Notifications is not { IsEnabled: true } choices
            || !choices.Kinds.Any(choice => choice is { type: (int)Kind, is_receive: true }))
            return;
        var game = new LampGame(player, map, call.Now).CatchUp();
        var coming =
            from lamp in map.Lamps
            where lamp.Seat == LampMap.OwnSeat
            from team in lamp.Visitors
            where team.Id > map.LastWarnedId
            orderby team.Id
            select (lamp.Site, team);
        foreach (var (site, team) in coming)
        {
            // Sorting has read the whole query before the first pass, so raising the mark here
            // drops no team still to come. Ascending ids leave it at the highest.
            map.LastWarnedId = team.Id;
            var text = LocalizationText.In(
                player.Language, () => LocalizationText.Format("round.news.SiteRaid.text", site.Name, game.Who(team.Seat).Name));
            call.Services.Push(new(text, new Dictionary<string, string> { ["type"] = $"{Kind}", ["world_id"] = $"{player.WorldId}" }));
        }
    }
}
