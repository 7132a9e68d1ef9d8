namespace Korvane.Services;

static class PvpShares
{
    const int DuelsADay = 5;

    public static void Share(PlayerInitializeResponse response, Call call)
    {
        var player = call.Player;
        response.pvp_challenge = new() { remaining_challenge_count = DuelsADay };
        response.pvp_ex_top_players = DuelHandlers.BestOfLastWeek(player);
        (response.multi_pvp_overview, response.multi_pvp_deck) = (LampRoundHandlers.Overview(call), LampRoundHandlers.Deck(player));
    }

    public static void Share(HomeResponse response, Call call) =>
        response.pvp_ex_challenge = DuelHandlers.CupChallenge(call);
}
