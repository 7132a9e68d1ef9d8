namespace Korvane.Services;

static class PvpShares
{
    public static void Share(PlayerInitializeResponse response, Call call)
    {
        var (duels, cup) = (new PierDuels(call.Player, call.Now), CupHandlers.Open(call));
        // Visitors can wait until somebody looks at the ladder, but prizes cannot.
        if (call.Player.Duels.PaidOn < call.Now.GameDate)
            duels.CatchUp();
        response.pvp_challenge = duels.Tries;
        (response.pvp_ex_top_players, response.pvp_ex_earn_bonus_rate) = (CupHandlers.BestOfLastWeek(call), cup.EarnBonusRate);
        response.multi_pvp_overview = new LampRound(call.Player, call.Now).SignIn();
        response.multi_pvp_deck = LampRoundHandlers.Deck(call.Player);
    }

    public static void Share(HomeResponse response, Call call) => response.pvp_ex_challenge = CupHandlers.Open(call).Tries;

    /// <summary>Shows begin all day, whichever screen is open, so this is where the player can be warned in time.</summary>
    public static void Share(ProduceStageStartResponse response, Call call) => LampWarnings.Push(call);
}
