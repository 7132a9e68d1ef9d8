namespace Korvane.Services;

static class GachaShares
{
    const int TombolaId = 6;

    public static void Share(PlayerInitializeResponse response, Call call) => response.limited_gacha_badge_infos = call.Player.SeesEvents
        ? [new() { limited_gacha_id = TombolaId, start_at = call.Now.MonthStart.ToISOString(), end_at = call.Now.EndOfMonth.ToISOString() }]
        : [];

    public static void Share(HomeResponse response, Call call) =>
        response.gacha = new() { has_free_playable = true };
}
