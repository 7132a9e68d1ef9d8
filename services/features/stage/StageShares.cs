namespace Korvane.Services;

static class StageShares
{
    public static void Share(PlayerInitializeResponse response, Call call)
    {
        var player = call.Player;
        response.bulk_battle_status = MarathonHandlers.Status(player);
        response.player_earn_produce_sub_units = [.. player.Troupe.Select(UnitHandlers.BuskingOf)];
        response.earn_receive_limit_seconds = CommonSettingType.earn_exchange_interval_seconds.ToValue();
    }
}
